namespace Stores;

/// <summary>Hides its object while the game has no page in the store.</summary>
public sealed class StorePageOnlyObject : Component
{
    [Authored] private GameAppData _gameApp = null!;

    protected override void OnCreated() => Object.SetActive(_gameApp.HasStorePageInCurrentPlatform());
}
