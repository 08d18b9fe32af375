using Badges;
using TextTools;
using Tools;
using UIFlow;
using UITools;

namespace CharacterSkins;

// The views of a row of the wardrobe.

/// <summary>Marks a row that has a new element.</summary>
public sealed class SkinCategoryBadgeView : WidgetWithContent
{
    [Authored] private BadgeData _skinBadge = null!;
    [Authored] private SkinBadgesSavedDataHolder _badgesSaveData = null!;
    [Authored] private AvailableSkinsRuntimeData _availableSkinData = null!;

    protected override void OnEnabled()
    {
        var elements = _availableSkinData.GetAllSkins(this.GetAbove<SkinSelectionElementDataContainer>()!.Category);
        _skinBadge.VisibleCount.Subscribe(count => Show(count > 0 && elements.Any(_badgesSaveData.HasBadge))).AddToEnabled(this);
    }
}

/// <summary>Tints its image with the row's worn colour.</summary>
public sealed class SkinElementColorImageView : BasicImage
{
    protected override void OnEnabled() =>
        this.GetAbove<SkinSelectionElementDataContainer>()!.WornColor.Prepend(ColorUtils.Invisible).Subscribe(SetColor).AddToEnabled(this);
}

/// <summary>Shows what is worn in the row, in its colour.</summary>
public sealed class SkinSelectionPreviewImage : BasicImage
{
    protected override void OnEnabled()
    {
        var row = this.GetAbove<SkinSelectionElementDataContainer>()!;
        row.WornElement.CombineLatest(row.WornColor, static (element, color) => SkinColors.Paint(element?.GetPreviewSprite(), color)).Subscribe(Show).AddToEnabled(this);
    }

    private void Show(Sprite? sprite)
    {
        SetSprite(sprite);
        SetEnable(sprite != null);
    }
}

public sealed class SkinSelectionTextView : BasicText
{
    protected override void OnEnabled() => SetText(this.GetAbove<SkinSelectionElementDataContainer>()!.CategoryName);
}

/// <summary>Hides the button on its object if the row offers no choice.</summary>
public sealed class SkinSelectionChoicesRelatedButtonEnabler : Component
{
    protected override void OnEnabled()
    {
        var hasChoice = this.GetAbove<SkinSelectionElementDataContainer>()!.NChoices > 1;
        this.Get<Button>()!.Interactable = hasChoice;
        this.Get<Image>()!.Enabled = hasChoice;
    }
}

/// <summary>Shows its content while its row is being changed in a panel.</summary>
public sealed class SkinSelectionCurrentRowDisplayer : WidgetWithContent
{
    [Authored] private UIScreen _panel = null!;

    protected override void OnEnabled()
    {
        var row = this.GetAbove<SkinSelectionElementDataContainer>()!;
        this.GetAbove<SkinSelectionDataContainer>()!.CurrentElement
            .CombineLatest(_panel.IsVisible, (current, isOpen) => isOpen && current == row)
            .Subscribe(Show)
            .AddToEnabled(this);
    }
}
