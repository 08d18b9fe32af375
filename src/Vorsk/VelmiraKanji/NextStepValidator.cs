using Tools;

namespace VelmiraKanji;

/// <summary>
/// Goes to the next step when every word is one stack and every intruder is in the bin. In the scene it must follow the score and combo
/// components.
/// </summary>
public sealed class NextStepValidator : Component
{
    [Authored] private IntReactiveVariable _stepVariable = null!;

    public int SuccessNeeded { get; private set; }

    public int CurrentSuccess { get; private set; }

    public void GoToNextStep() => _stepVariable.SetValue(_stepVariable.Value + 1);

    protected override void OnStarted()
    {
        this.ListenAbove<IKanjiNote[]>().WhereNotNull().Subscribe(Begin).AddTo(this);
        VelmiraKanjiEvents.Instance.OnSuccess.Where(_ => ++CurrentSuccess == SuccessNeeded).Subscribe(_ => GoToNextStep()).AddTo(this);
    }

    private void Begin(IKanjiNote[] notes)
    {
        CurrentSuccess = 0;
        SuccessNeeded = notes.GroupBy(static note => note.Key).Sum(static same => same.First().IsIntruder() ? same.Count() : Math.Max(same.Count() - 1, 1));
    }
}
