/*
 * Follows the typer below it: the start of typing hides the control, and the end of the full text
 * shows it after a short delay.
 */
using TextTools;
using UITools;

namespace Dialogue.Views;

/// <summary>Shows the continue control once a text is fully typed, unless answers are shown instead.</summary>
public sealed class DialogueExiterView : WidgetWithContent
{
    /// <summary>
    /// In seconds of unscaled time, so the game's time scale does not affect it.
    /// </summary>
    private const double DelayToAllowExit = 0.3;

    private readonly SerialDisposable _pending = new();
    private DialogueDataContainer _dialogueData = null!;

    protected override void OnCreated()
    {
        _pending.AddTo(this);
        _dialogueData = this.GetAbove<DialogueDataContainer>()!;
        var typer = this.GetBelow<TextTyper>(includeInactive: true)!;
        typer.OnStartTyping.Subscribe(_ => Hide()).AddTo(this);
        typer.OnFullTextTyped.Subscribe(_ => ShowSoon()).AddTo(this);
    }

    private void Hide()
    {
        // Drops a delay left from the previous text, which would otherwise show the control during
        // typing.
        _pending.Disposable = null;
        Show(false);
    }

    private void ShowSoon() => _pending.Disposable = After.Seconds(DelayToAllowExit, Time.UnscaledClock).Subscribe(_ => Refresh());

    /// <summary>
    /// Evaluated after the delay, so a dialogue that has ended meanwhile stays without the control.
    /// In a question with three texts, the first two get it and the third does not.
    /// </summary>
    private void Refresh() =>
        Show(_dialogueData.CurrentDialogue.Value is { } node && !(node.IsQuestion && _dialogueData.IsCurrentTextLastForThisDialogue));
}
