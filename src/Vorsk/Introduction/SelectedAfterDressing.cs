using CharacterSkins;

/// <summary>Takes the keyboard and gamepad focus once the player's skin is saved.</summary>
public sealed class SelectedAfterDressing : Component
{
    [Authored] private SkinSavedDataHolder _saveData = null!;

    protected override void OnEnabled() => _saveData.OnSkinSavedObservable()
        .Where(static _ => Focus.IsByKeys)
        .Subscribe(_ => Focus.Select(Object))
        .AddToEnabled(this);
}
