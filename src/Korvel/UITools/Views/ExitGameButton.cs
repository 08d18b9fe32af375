using Tools;

namespace UITools;

public sealed class ExitGameButton : BasicButton
{
    /// <summary>True to only announce the exit request, so that subscribers can finish their work first.</summary>
    [Authored] private bool _onlyNotify;

    public override void ClickAction() => Utils.ExitGame(_onlyNotify);
}
