using Tools;

namespace CharacterSkins;

/// <summary>A body slot that holds one skin element, such as the hair or the feet.</summary>
public sealed class BodyElement : DataAsset, IKey
{
    [Authored] private string _key = "";
    [Authored] private GameText _gameText = null!;
    [Authored] private short _sortOrder;

    public string Key => _key;

    /// <summary>Elements with a higher value are drawn on top.</summary>
    public short SortOrder => _sortOrder;

    public GameText GetText() => _gameText;
}

public sealed class BodyElementArrayDataHolder : StaticDataHolder<BodyElement[]>;

/// <summary>The body elements that share one row of the wardrobe.</summary>
public sealed class BodyElementsCategory
{
    [Authored] private BodyElement[] _bodyElements = [];

    public BodyElementsCategory() { }

    public BodyElementsCategory(BodyElement bodyElement) => _bodyElements = [bodyElement];

    public bool Contains(BodyElement bodyElement) => _bodyElements.Contains(bodyElement);

    public GameText GetName() => _bodyElements[0].GetText();
}

/// <summary>The rows of the wardrobe in their order.</summary>
public sealed class BodyElementsCategories : StaticDataHolder<BodyElementsCategory[]>
{
    public BodyElementsCategory Get(int index) => Value[index];

    public BodyElementsCategory? GetCategory(BodyElement bodyElement) =>
        Array.Find(Value, category => category.Contains(bodyElement));
}
