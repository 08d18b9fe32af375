/*
 * Sorts skins into two sets of lists by body category: those the player has and all those known.
 * Init fills both from the default and unlockable collections, and AddUnlockableSkin later moves
 * an unlockable one into the player's lists. Several getters fill the lists on first use, and
 * unloading empties them so that they are built again.
 */
namespace RPG2D;

/// <summary>Knows everything that can be worn, and what of it the player has.</summary>
public sealed class AvailableSkinsRuntimeData : DataAsset
{
    [Authored] private SkinCollectionDataHolder _defaultSkins = null!;
    [Authored] private SkinCollectionDataHolder _unlockableSkins = null!;
    [Authored] private SkinCollectionDataHolder _allSkinsCollection = null!;
    [Authored] private BodyElementsCategories _categories = null!;

    /// <summary>
    /// BodyElementsCategory does not override Equals, so keys are compared by reference and a
    /// look-up needs the instance held by _categories.
    /// </summary>
    private readonly Dictionary<BodyElementsCategory, List<SkinElementData>> _availableSkinsDict = [], _allSkinsDict = [];

    /// <summary>Begins with what every player has.</summary>
    public void Init()
    {
        _availableSkinsDict.Clear();
        _allSkinsDict.Clear();
        // AddToAvailableList returns the category it found, which saves a second search. An
        // element without a category enters neither set.
        foreach (var element in _defaultSkins.Value)
            AddToAllSkinList(element, AddToAvailableList(element));
        // These enter only the full lists until AddUnlockableSkin is called with their key.
        foreach (var element in _unlockableSkins.Value)
            AddToAllSkinList(element, _categories.GetCategory(element.BodyElement));
    }

    public void InitIfNeeded()
    {
        // The available lists serve as the flag: once they hold a default skin, later calls return
        // at once.
        if (_availableSkinsDict.Count == 0)
            Init();
    }

    public BodyElementsCategory? AddToAvailableList(SkinElementData element)
    {
        var category = _categories.GetCategory(element.BodyElement);
        if (category != null)
            ListOf(_availableSkinsDict, category).Add(element);
        return category;
    }

    public void AddToAllSkinList(SkinElementData element, BodyElementsCategory? category)
    {
        // The var pattern always matches and only names the list. The null test comes first, so no
        // list is made without a category. An element in both collections is listed once.
        if (category != null && ListOf(_allSkinsDict, category) is var list && !list.Contains(element))
            list.Add(element);
    }

    /// <summary>
    /// A key that is not in the unlockable collection is ignored.
    /// </summary>
    public void AddUnlockableSkin(string key)
    {
        if (_unlockableSkins.GetSkinElement(key) is { } element)
            AddToAvailableList(element);
    }

    /// <summary>
    /// Null when the player has nothing in the category.
    /// </summary>
    public IReadOnlyList<SkinElementData>? GetAvailableSkins(BodyElementsCategory category)
    {
        InitIfNeeded();
        return _availableSkinsDict.GetValueOrDefault(category);
    }

    /// <summary>
    /// The category must have at least one known skin, or the indexer throws.
    /// </summary>
    public IReadOnlyList<SkinElementData> GetAllSkins(BodyElementsCategory category)
    {
        InitIfNeeded();
        return _allSkinsDict[category];
    }

    /// <summary>
    /// An element whose body part belongs to no category comes back alone.
    /// </summary>
    public IReadOnlyList<SkinElementData> GetSkinsFromSameCategory(SkinElementData element, bool fromAvailableOnly) =>
        _categories.GetCategory(element.BodyElement) is { } category
            ? (fromAvailableOnly ? _availableSkinsDict : _allSkinsDict)[category]
            : [element];

    public SkinElementData? GetSkin(string key)
    {
        InitIfNeeded();
        return _allSkinsCollection.GetSkinElement(key);
    }

    public bool IsDefaultSkin(SkinElementData element) => Array.IndexOf(_defaultSkins.Value, element) >= 0;

    public bool IsDefaultSkin(string key) => _defaultSkins.GetSkinElement(key) != null;

    protected override void OnUnloaded()
    {
        _availableSkinsDict.Clear();
        _allSkinsDict.Clear();
    }

    /// <summary>
    /// Stores a new list before returning it, so that what the caller adds ends up in the
    /// dictionary.
    /// </summary>
    private static List<SkinElementData> ListOf(Dictionary<BodyElementsCategory, List<SkinElementData>> lists, BodyElementsCategory category)
    {
        if (!lists.TryGetValue(category, out var list))
            lists[category] = list = [];
        return list;
    }
}
