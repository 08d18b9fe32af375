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

    private readonly SerialDisposable _found = new();

    public string Key => _key.Value;

    private bool IsAwaited => TutorialManager.Instance?.CurrentTutorialStep.Value?.ButtonKey == Key;

    protected override void OnEnabled()
    {
        this.GetAbove<WordListDataContainer>()!.WordList
            .Subscribe(words => _found.Disposable = IsAwaited && IsFound(words) ? After.Seconds(SecondsToSeeTheWord).Subscribe(_ => GoOn()) : null)
            .AddToEnabled(this);
        this.Get<TextField>()!.Submitted.Where(static text => text.Length > 0).Subscribe(_ => GoOn()).AddToEnabled(this);

        // The step's text stands there at once, because until then no typed letter would reach the field.
        After.Frames(3).Where(_ => IsAwaited).Subscribe(static _ => Scenes.Find<TutorialStepTextView>()?.Get<TextTyper>()!.FinishType()).AddToEnabled(this);
    }

    protected override void OnDisabled()
    {
        _found.Disposable = null;
        GoOn();
    }

    private bool IsFound(DictionaryEntry[]? words) => this.Get<TextField>()!.Text.Length > 0 && words is [var first, ..] && first.Key == _word;

    private void GoOn()
    {
        if (IsAwaited)
            TutorialManager.Instance!.GoToNextStep();
    }
}
