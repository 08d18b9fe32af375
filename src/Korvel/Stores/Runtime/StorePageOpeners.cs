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

/// <summary>Hides its object while the game has no page in the store.</summary>
public sealed class StorePageOnlyObject : Component
{
    [Authored] private GameAppData _gameApp = null!;

    protected override void OnCreated() => Object.SetActive(_gameApp.HasStorePageInCurrentPlatform());
}
