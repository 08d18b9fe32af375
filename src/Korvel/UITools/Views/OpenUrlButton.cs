using Tools;

namespace UITools;

// Buttons that do one fixed thing.

public sealed class OpenUrlButton : BasicButton
{
    [Authored] private string _url = "";

    public override void ClickAction() => OpenURL();

    public void OpenURL() => Links.Open(_url);
}
