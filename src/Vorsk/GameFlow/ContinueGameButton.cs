using SaveSystem;
using UITools;

/// <summary>Loads the most recently played slot.</summary>
public sealed class ContinueGameButton : BasicButton
{
    public override void ClickAction() => SaveManager.Instance.Load();
}
