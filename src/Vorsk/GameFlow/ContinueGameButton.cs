using SaveSystem;
using UITools;

/// <summary>Goes on with the game that was played last.</summary>
public sealed class ContinueGameButton : BasicButton
{
    public override void ClickAction() => SaveManager.Instance.Load();
}
