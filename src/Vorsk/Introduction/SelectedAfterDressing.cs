using CharacterSkins;
using UIFlow;

/// <summary>Takes the keyboard and gamepad focus once the player's skin is saved.</summary>
public sealed class SelectedAfterDressing : Component
{
    [Authored] private SkinSavedDataHolder _saveData = null!;
    /// <summary>The focus is left alone while this screen is open.</summary>
    [Authored] private UIScreen _wardrobe = null!;

    protected override void OnEnabled() => _saveData.OnSkinSavedObservable()
        .Where(_ => Focus.IsByKeys && !_wardrobe.IsInStack.Value)
        .Subscribe(_ => Focus.Select(Object))
        .AddToEnabled(this);
}
