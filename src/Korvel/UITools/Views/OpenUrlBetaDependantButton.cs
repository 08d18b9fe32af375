using Tools;

namespace UITools;

// Buttons that do one fixed thing.

/// <summary>Leads testers of a beta to another page than everybody else.</summary>
public sealed class OpenUrlBetaDependantButton : BasicButton
{
    [Authored] private string _url = "";
    [Authored] private string _betaUrl = "";

    public override void ClickAction() => OpenURL();

    public void OpenURL() => Links.Open(GetUrl());

    public string GetUrl() => Utils.IsBeta() ? _betaUrl : _url;
}
