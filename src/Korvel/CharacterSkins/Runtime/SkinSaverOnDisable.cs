namespace CharacterSkins;

/// <summary>Saves the skin when this component is disabled.</summary>
public sealed class SkinSaverOnDisable : Component
{
    [Authored] private SkinSavedDataHolder _saveData = null!;

    protected override void OnDisabled() => _saveData.SaveSkinIfNeeded();
}
