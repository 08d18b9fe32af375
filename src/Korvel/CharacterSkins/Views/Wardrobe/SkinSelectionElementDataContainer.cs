using Tools;

namespace CharacterSkins;

/// <summary>A row of the wardrobe. Its sibling index selects the category.</summary>
public sealed class SkinSelectionElementDataContainer : Component
{
    [Authored] private SkinSavedDataHolder _skinSavedData = null!;
    [Authored] private AvailableSkinsRuntimeData _availableSkinData = null!;
    [Authored] private BodyElementsCategories _bodyElementCategories = null!;
    /// <summary>The colour given to a newly added part.</summary>
    [Authored] private Color _firstColor = Color.White;

    private readonly ReactiveValue<CharacterSkinPart?> _skinPart = new();

    public BodyElementsCategory Category => _bodyElementCategories.Get(Object.SiblingIndex);

    public GameText CategoryName => Category.GetName();

    public ReadOnlyReactiveValue<CharacterSkinPart?> SkinPart => _skinPart;

    /// <summary>Emits the row's worn element on subscription and after each change.</summary>
    public Observable<SkinElementData?> WornElement => _skinPart.WhereNotNull().Select(static part => part.SkinChanged().Prepend(part.GetSkin())).Switch();

    public Observable<Color> WornColor => _skinPart.WhereNotNull().Select(static part => part.ColorChanged().Prepend(part.Color)).Switch();

    public IReadOnlyList<SkinElementData>? Choices => _availableSkinData.GetAvailableSkins(Category);

    public int NChoices => Choices?.Count ?? 0;

    /// <summary>Finds the player's part for this row. If there is none, adds the row's first choice, which for hats is "no hat".</summary>
    public void Init()
    {
        var skin = _skinSavedData.Skin;
        if (skin.GetFirstSkinPart(Category) == null && Choices is [var first, ..])
            skin.Replace(skin.SkinElements.FirstOrDefault(static part => part.GetSkin() == null), first, _firstColor);
        _skinPart.Value = skin.GetFirstSkinPart(Category);
    }

    public void ChangeSkin(SkinElementData element) => _skinSavedData.ChangeSkin(Category, element, save: false);

    public void ChangeSkinElementColor(Color color)
    {
        _skinPart.Value?.SetColor(color);
        _skinSavedData.MarkAsDirty();
    }

    protected override void OnEnabled()
    {
        Init();
        _skinSavedData.Skin.OnCharacterSkinChanged.OncePerFrame().Subscribe(_ => Init()).AddToEnabled(this);
    }
}
