/*
 * Two triggers that open a store page of the game, on the current platform or on Steam; each
 * reports no effect while the id that its page needs is empty.
 */
using Tools;

namespace Stores;

public sealed class GameStorePageOpenerAccordingToCurrentPlatform : Component, ITriggerable
{
    [Authored] private GameAppData _gameApp = null!;

    public void Trigger(SceneObject? source = null) => _gameApp.OpenCurrentPlatformStorePage();

    public bool HasNoEffect() => !_gameApp.HasStorePageInCurrentPlatform();
}

public sealed class SteamPageOpener : Component, ITriggerable
{
    [Authored] private GameAppData _appData = null!;

    public void Trigger(SceneObject? source = null) => _appData.OpenSteamPage();

    public bool HasNoEffect() => _appData.GetSteamId().Length == 0;
}
