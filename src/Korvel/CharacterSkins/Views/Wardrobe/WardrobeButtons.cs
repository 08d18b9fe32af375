using UIFlow;
using UITools;

namespace CharacterSkins;

/// <summary>Opens the list of elements for its row.</summary>
public sealed class OpenSkinElementWindowButton : BasicButton
{
    [Authored] private UIScreen _skinSelectionPanel = null!;

    public override void ClickAction()
    {
        this.GetAbove<SkinSelectionDataContainer>()!.OpenSkinSelection(this.GetAbove<SkinSelectionElementDataContainer>()!);
        _skinSelectionPanel.OpenWithReplace();
    }
}

/// <summary>Opens the colour picker for its row, or closes it when it is open for that row.</summary>
public sealed class SkinElementColorPickerButton : BasicButton
{
    [Authored] private UIScreen _colorPickingPanel = null!;

    public override void ClickAction()
    {
        var (wardrobe, row) = (this.GetAbove<SkinSelectionDataContainer>()!, this.GetAbove<SkinSelectionElementDataContainer>()!);
        if (wardrobe.IsColorPickerActive && wardrobe.CurrentElement.Value == row)
        {
            if (!PointerEvents.IsDoubleClick)
                _colorPickingPanel.Close();
            return;
        }

        _colorPickingPanel.OpenWithReplace();
        wardrobe.OpenColorPickerWindow(row);
    }
}

/// <summary>Equips the element of its list item.</summary>
public sealed class SkinElementSelectionButton : BasicButton
{
    public override void ClickAction() => this.GetAbove<SkinSelectionDataContainer>()!.SetSkin(this.GetAbove<SkinElementDataContainer>()!.Value!);
}

/// <summary>Picks the colour of a graphic.</summary>
public sealed class SkinColorSwatchButton : BasicButton
{
    [Authored] private Graphic _swatch = null!;

    public override void ClickAction() => this.GetAbove<SkinSelectionDataContainer>()!.SetColorPickerColor(_swatch.Color);
}

public sealed class SkinRandomButton : BasicButton
{
    [Authored] private SkinSavedDataHolder _skinSavedData = null!;
    [Authored] private bool _save;

    public override void ClickAction() => _skinSavedData.SetRandomSkin(_save);
}

/// <summary>Restores the skin that was worn when the wardrobe opened, or before the random one with which the player left it last time.</summary>
public sealed class SkinSelectionResetButton : BasicButton
{
    [Authored] private SkinSavedDataHolder _skinSavedData = null!;

    private CharacterSkin _previousSkin = new();

    public override void ClickAction() => _skinSavedData.SetSkin(_previousSkin, save: true);

    protected override void OnEnabled() => _previousSkin = _skinSavedData.SkinBeforeRandom ?? _skinSavedData.Skin.Clone();
}

public sealed class SkinSelectionRollbackButton : BasicButton
{
    [Authored] private SkinSelectionHistoryHandler _history = null!;
    [Authored] private bool _save;

    public override void ClickAction() => _history.RollbackToPreviousState(_save);

    protected override void OnEnabled() => _history.HistoryCountProperty.Subscribe(count => Enable(count > 1)).AddToEnabled(this);
}
