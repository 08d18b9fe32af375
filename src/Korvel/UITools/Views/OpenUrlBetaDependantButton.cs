/*
 * Opens one of two authored addresses on a click. Utils.IsBeta is asked on each call, so nothing
 * is cached.
 */
using Tools;

namespace UITools;

/// <summary>Opens a different URL in beta builds.</summary>
public sealed class OpenUrlBetaDependantButton : BasicButton
{
    [Authored] private string _url = "";
    [Authored] private string _betaUrl = "";

    public override void ClickAction() => OpenURL();

    public void OpenURL() => Links.Open(GetUrl());

    public string GetUrl() => Utils.IsBeta() ? _betaUrl : _url;
}
