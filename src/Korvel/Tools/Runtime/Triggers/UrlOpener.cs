/*
 * Passes the authored address to Links.Open on each Trigger call, ignoring the source.
 */
namespace Tools;

public sealed class UrlOpener : Component, ITriggerable
{
    [Authored] private string _url = "";

    public void Trigger(SceneObject? source = null) => Links.Open(_url);
}
