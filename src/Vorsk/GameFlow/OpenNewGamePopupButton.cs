using Popups;
using SaveSystem;
using Tools;
using UITools;

/// <summary>Starts a new game after confirmation, if a slot is free.</summary>
public sealed class OpenNewGamePopupButton : BasicButton
{
    [Authored] private PopupBlueprint _blueprint = null!;
    [Authored] private IntDataHolder _maxSaveSlots = null!;
    /// <summary>Shown when there is no slot left.</summary>
    [Authored] private Sprite? _warningImage;

    public override void ClickAction()
    {
        if (SaveManager.Instance.GetSaveSlotNumber() < _maxSaveSlots)
            NewGamePopup.Show(_blueprint);
        else
            NewGamePopup.ShowLimitSaveSlotReachedPopup(_blueprint, _maxSaveSlots, _warningImage);
    }
}
