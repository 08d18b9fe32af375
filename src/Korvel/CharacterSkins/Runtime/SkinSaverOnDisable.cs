namespace CharacterSkins;

/// <summary>Saves the changed look when its screen goes away.</summary>
public sealed class SkinSaverOnDisable : Component
{
    [Authored] private SkinSavedDataHolder _saveData = null!;

    protected override void OnDisabled() => _saveData.SaveSkinIfNeeded();
}
