/*
 * Groups skin elements by wardrobe category in two dictionaries: those the player may wear and
 * those that exist. Init fills both from the default elements and the second also from the
 * unlockable ones; AddUnlockableSkin then adds what the player has unlocked to the first.
 * GetAvailableSkins, GetAllSkins and GetSkin build the lists on first use, but
 * GetSkinsFromSameCategory relies on an earlier call. Elements without a category go into neither
 * dictionary.
 */
namespace CharacterSkins;

/// <summary>Lists, for each wardrobe category, all skin elements and those the player has unlocked.</summary>
public sealed class AvailableSkinsRuntimeData : DataAsset
{
    [Authored] private SkinCollectionDataHolder _defaultSkins = null!;
    [Authored] private SkinCollectionDataHolder _unlockableSkins = null!;
    [Authored] private SkinCollectionDataHolder _allSkinsCollection = null!;
    [Authored] private BodyElementsCategories _categories = null!;

    private readonly Dictionary<BodyElementsCategory, List<SkinElementData>> _availableSkinsDict = [], _allSkinsDict = [];

    /// <summary>Resets the lists to the default elements; the slot's unlocked elements are added afterwards.</summary>
    public void Init()
    {
        _availableSkinsDict.Clear();
        _allSkinsDict.Clear();
        foreach (var element in _defaultSkins.Value)
            AddToAllSkinList(element, AddToAvailableList(element));
        foreach (var element in _unlockableSkins.Value)
            AddToAllSkinList(element, _categories.GetCategory(element.BodyElement));
    }

    public void InitIfNeeded()
    {
        // An empty dictionary stands for not yet initialised, so Init has to run before
        // AddUnlockableSkin puts anything in it.
        if (_availableSkinsDict.Count == 0)
            Init();
    }

    /// <summary>Makes the element available to the player and returns its category.</summary>
    public BodyElementsCategory? AddToAvailableList(SkinElementData element)
    {
        var category = _categories.GetCategory(element.BodyElement);
        // There is no duplicate check here, unlike in AddToAllSkinList: an element added twice is
        // listed twice.
        if (category != null)
            ListOf(_availableSkinsDict, category).Add(element);
        return category;
    }

    public void AddToAllSkinList(SkinElementData element, BodyElementsCategory? category)
    {
        // The null test must come first, because a dictionary key can't be null. The Contains
        // check keeps an element that is both default and unlockable from being listed twice.
        if (category != null && ListOf(_allSkinsDict, category) is var list && !list.Contains(element))
            list.Add(element);
    }

    public void AddUnlockableSkin(string key)
    {
        // A key that matches no unlockable element is skipped silently.
        if (_unlockableSkins.GetSkinElement(key) is { } element)
            AddToAvailableList(element);
    }

    /// <summary>Null if no element of the category is available.</summary>
    public IReadOnlyList<SkinElementData>? GetAvailableSkins(BodyElementsCategory category)
    {
        InitIfNeeded();
        // This is the live list, not a copy, so a caller must not add elements of this category
        // while looping over it.
        return _availableSkinsDict.GetValueOrDefault(category);
    }

    public IReadOnlyList<SkinElementData> GetAllSkins(BodyElementsCategory category)
    {
        InitIfNeeded();
        return _allSkinsDict.GetValueOrDefault(category) ?? [];
    }

    /// <summary>The elements in the same category; only the element itself if it has no category.</summary>
    public IReadOnlyList<SkinElementData> GetSkinsFromSameCategory(SkinElementData element, bool fromAvailableOnly)
    {
        var skins = fromAvailableOnly ? _availableSkinsDict : _allSkinsDict;
        // Falls back to the element alone also when its category has no list yet, so the result is
        // never empty.
        return _categories.GetCategory(element.BodyElement) is { } category && skins.TryGetValue(category, out var list) ? list : [element];
    }

    public SkinElementData? GetSkin(string key)
    {
        InitIfNeeded();
        // Searches a separate collection, not the dictionaries, so it doesn't matter whether the
        // element is unlocked or has a category.
        return _allSkinsCollection.GetSkinElement(key);
    }

    public bool IsDefaultSkin(SkinElementData element) => _defaultSkins.Value.Contains(element);

    public bool IsDefaultSkin(string key) => _defaultSkins.GetSkinElement(key) != null;

    protected override void OnUnloaded()
    {
        _availableSkinsDict.Clear();
        _allSkinsDict.Clear();
    }

    private static List<SkinElementData> ListOf(Dictionary<BodyElementsCategory, List<SkinElementData>> skins, BodyElementsCategory category) =>
        skins.TryGetValue(category, out var list) ? list : skins[category] = [];
}
