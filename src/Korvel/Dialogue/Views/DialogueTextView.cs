using TextTools;
using Tools;

namespace Dialogue.Views;

/// <summary>Types the current dialogue text. A text that the player went back to is shown at once.</summary>
public sealed class DialogueTextView : Component
{
    /// <summary>Gives the screen time to open.</summary>
    [Authored] private float _delaySecForFirstText;

    private TextTyper _typer = null!;
    private DialogueDataContainer _data = null!;

    protected override void OnCreated()
    {
        _typer = this.Get<TextTyper>()!;
        _data = this.GetAbove<DialogueDataContainer>()!;
    }

    protected override void OnStarted() => this.ListenAbove<GameText>().Subscribe(Show).AddTo(this);

    private void Show(GameText? text)
    {
        _typer.ResetContent();
        if (text == null)
            return;

        var delaySec = _data.IsFirstTextFromDialoguesSerie ? _delaySecForFirstText : 0;
        _typer.Type(text, skipAnimation: _data.IsPreviousText, startFromLastPage: _data.IsPreviousText, delaySec: delaySec);
    }
}
