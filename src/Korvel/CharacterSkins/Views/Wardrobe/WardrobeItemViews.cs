using Badges;
using TextTools;
using Tools;
using UITools;

namespace CharacterSkins;

// The list of what can be worn in the current row, and the views of its items.

/// <summary>Shows an item for each element of the current row, from the pool on its object.</summary>
public sealed class SkinElementItemsInstancier : Component
{
    [Authored] private AvailableSkinsRuntimeData _availableSkinData = null!;

    protected override void OnEnabled() =>
        this.GetAbove<SkinSelectionDataContainer>()!.CurrentElement.WhereNotNull().Subscribe(Refresh).AddToEnabled(this);

    private void Refresh(SkinSelectionElementDataContainer row)
    {
        var pool = this.Get<PrefabBasedPoolHandler>()!;
        pool.ReleaseActiveElements();
        foreach (var (index, element) in _availableSkinData.GetAllSkins(row.Category).Index())
        {
            var item = pool.Get();
            item.SiblingIndex = index;
            item.Get<SkinElementDataContainer>()!.SetValue(element);
        }
    }
}

/// <summary>Shows a lock in place of an element that is not earned yet.</summary>
public sealed class SkinElementLockDisplayer : Component
{
    [Authored] private SkinsUnlockedSavedDataHolder _skinUnlocked = null!;
    [Authored] private SceneObject _lockContent = null!;
    [Authored] private SceneObject _notLockedContent = null!;
    [Authored] private Button _button = null!;

    protected override void OnEnabled() => this.ListenAbove<SkinElementData>().WhereNotNull().Subscribe(Show).AddToEnabled(this);

    private void Show(SkinElementData element)
    {
        var isOwned = _skinUnlocked.IsUnlocked(element) || _skinUnlocked.IsDefaultSkin(element);
        _button.Interactable = isOwned;
        _lockContent.SetActive(!isOwned);
        _notLockedContent.SetActive(isOwned);
    }
}

/// <summary>Shows the item's element in the colour of the row.</summary>
public sealed class SkinSelectionItemImageView : BasicImage
{
    /// <summary>Shown for the element that stands for wearing nothing.</summary>
    [Authored] private SceneObject? _nothing;

    protected override void OnEnabled() => this.ListenAbove<SkinElementData>()
        .CombineLatest(this.GetAbove<SkinSelectionDataContainer>()!.CurrentColor, static (element, color) => SkinColors.Paint(element?.GetPreviewSprite(), color))
        .Subscribe(Show)
        .AddToEnabled(this);

    private void Show(Sprite? sprite)
    {
        SetSprite(sprite);
        SetEnable(sprite != null);
        _nothing?.SetActive(sprite == null);
    }
}

/// <summary>Marks the item whose element is worn.</summary>
public sealed class SkinSelectionElementSelectedView : BasicImage
{
    [Authored] private Material _selectedMaterial = null!;

    private Material? _defaultMaterial;

    protected override void OnCreated()
    {
        base.OnCreated();
        _defaultMaterial = GetMaterial();
    }

    protected override void OnEnabled() => this.ListenAbove<SkinElementData>()
        .CombineLatest(this.GetAbove<SkinSelectionDataContainer>()!.CurrentSkin, static (item, worn) => item == worn)
        .Subscribe(isWorn => SetMaterial(isWorn ? _selectedMaterial : _defaultMaterial))
        .AddToEnabled(this);
}

/// <summary>Marks the item of an element that is new.</summary>
public sealed class SkinElementBadgeView : WidgetWithContent
{
    [Authored] private SkinBadgesSavedDataHolder _badgesSaveData = null!;
    [Authored] private BadgeData _skinBadge = null!;

    protected override void OnEnabled() => this.ListenAbove<SkinElementData>()
        .CombineLatest(_skinBadge.VisibleCount, (element, count) => count > 0 && _badgesSaveData.HasBadge(element))
        .Subscribe(Show)
        .AddToEnabled(this);
}

/// <summary>The name of the current row.</summary>
public sealed class SkinSelectionCurrentBodyPartTextView : BasicText
{
    protected override void OnEnabled() => this.GetAbove<SkinSelectionDataContainer>()!.CurrentElement
        .WhereNotNull()
        .Subscribe(row => SetText(row.CategoryName.GetText()))
        .AddToEnabled(this);
}

/// <summary>The name of what is worn in the current row, unless it says no more than the row's own.</summary>
public sealed class SkinSelectionCurrentElementTextView : BasicText
{
    protected override void OnEnabled() => this.GetAbove<SkinSelectionDataContainer>()!.CurrentElement
        .WhereNotNull()
        .Select(static row => row.WornElement.Select(element => element?.DisplayName?.ToString() is { } name && name != row.CategoryName.GetText() ? name : ""))
        .Switch()
        .Subscribe(SetText)
        .AddToEnabled(this);
}
