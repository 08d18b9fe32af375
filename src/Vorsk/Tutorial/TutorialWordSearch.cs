using InputSystemTools;
using TextTools;
using Tools;
using Tutorial;

/// <summary>
/// Lets the player look a word up in the field on its object, while a tutorial asks for it. The tutorial goes on when the word is
/// found, or when the player confirms another text or leaves the field.
/// </summary>
public sealed class TutorialWordSearch : Component, ITutorialNextStep
{
    private const double SecondsToSeeTheWord = 1.2;

    [Authored] private StringDataHolder _key = null!;
    [Authored] private string _word = "";

    private TextField _field = null!;
    private string _searched = "";
    private double _searchedSince;

    public string Key => _key.Value;

    private bool IsAwaited => TutorialManager.Instance?.CurrentTutorialStep.Value?.ButtonKey == Key;

    private bool IsWordFound => _searched.Length > 0 && this.GetAbove<WordListDataContainer>()!.WordList.Value is [var first, ..] && first.Key == _word;

    protected override void OnCreated() => _field = this.Get<TextField>()!;

    protected override void OnEnabled()
    {
        _field.Submitted.Where(static text => text.Length > 0).Subscribe(_ => GoOn()).AddToEnabled(this);

        // Who confirms the empty field, as every text before it, can still type.
        _field.Submitted
            .Where(text => text.Length == 0 && IsAwaited)
            .DelayFrames(1)
            .Where(static _ => !InputUtils.IsOnScreenKeyboardActive())
            .Subscribe(_ => _field.Activate())
            .AddToEnabled(this);

        // The step's text stands there at once, because until then no typed letter would reach the field.
        After.Frames(3).Where(_ => IsAwaited).Subscribe(static _ => Scenes.Find<TutorialStepTextView>()?.Get<TextTyper>()!.FinishType()).AddToEnabled(this);
    }

    /// <summary>Waits until the player has stopped typing.</summary>
    protected override void OnUpdate()
    {
        if (!IsAwaited)
            return;

        if (_searched != _field.Text || InputUtils.IsOnScreenKeyboardActive())
            (_searched, _searchedSince) = (_field.Text, Time.Now);
        else if (Time.Now - _searchedSince >= SecondsToSeeTheWord && IsWordFound)
            GoOn();
    }

    protected override void OnDisabled() => GoOn();

    private void GoOn()
    {
        if (IsAwaited)
            TutorialManager.Instance!.GoToNextStep();
    }
}
