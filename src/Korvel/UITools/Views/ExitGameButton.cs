using Tools;

namespace UITools;

// Buttons that do one fixed thing.

public sealed class ExitGameButton : BasicButton
{
    /// <summary>True to announce the end only, so that others may finish their work first.</summary>
    [Authored] private bool _onlyNotify;

    public override void ClickAction() => Utils.ExitGame(_onlyNotify);
}
