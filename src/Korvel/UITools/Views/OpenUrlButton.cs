/*
 * Opens a single authored address on a click, whatever the build.
 */
namespace UITools;

public sealed class OpenUrlButton : BasicButton
{
    [Authored] private string _url = "";

    public override void ClickAction() => OpenURL();

    public void OpenURL() => Links.Open(_url);
}
