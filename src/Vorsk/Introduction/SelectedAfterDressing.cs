using CharacterSkins;

/// <summary>
/// Takes the keyboard and gamepad focus once the player's skin is saved. From then on keys no longer begin at the ready-made looks, where
/// the confirm key would replace it.
/// </summary>
public sealed class SelectedAfterDressing : Component
{
    [Authored] private SkinSavedDataHolder _saveData = null!;
    [Authored] private Button _firstLook = null!;

    protected override void OnEnabled() => _saveData.OnSkinSavedObservable().Subscribe(_ => GoOnHere()).AddToEnabled(this);

    private void GoOnHere()
    {
        _firstLook.KeyReach = KeyReach.Full;
        Focus.Select(Focus.IsByKeys ? Object : null);
    }
}
