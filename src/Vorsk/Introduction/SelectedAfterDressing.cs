using CharacterSkins;
using Localization;
using SaveSystem;
using UIFlow;
using UITools;

// Who the player is: a name and a look.

/// <summary>Is the next choice of keys and gamepad as soon as the player has dressed.</summary>
public sealed class SelectedAfterDressing : Component
{
    [Authored] private SkinSavedDataHolder _saveData = null!;
    /// <summary>Keeps the focus while it is open.</summary>
    [Authored] private UIScreen _wardrobe = null!;

    protected override void OnEnabled() => _saveData.OnSkinSavedObservable()
        .Where(_ => Focus.IsByKeys && !_wardrobe.IsInStack.Value)
        .Subscribe(_ => Focus.Select(Object))
        .AddToEnabled(this);
}
