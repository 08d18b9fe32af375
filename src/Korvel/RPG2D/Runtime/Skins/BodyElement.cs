using Tools;

namespace RPG2D;

/// <summary>A part of the body on which one thing can be worn.</summary>
public sealed class BodyElement : DataAsset
{
    [Authored] private string _key = "";
    [Authored] private GameText? _gameText;
    /// <summary>Higher ones are drawn over lower ones.</summary>
    [Authored] private short _sortOrder;

    public string Key => _key;

    public short SortOrder => _sortOrder;

    public GameText? GetText() => _gameText;
}

public sealed class BodyElementArrayDataHolder : StaticDataHolder<BodyElement[]>;

/// <summary>Parts of the body that are dressed together.</summary>
public sealed class BodyElementsCategory
{
    [Authored] private BodyElement[] _bodyElements = [];

    public BodyElementsCategory() { }

    public BodyElementsCategory(BodyElement bodyElement) => _bodyElements = [bodyElement];

    public bool Contains(BodyElement bodyElement) => Array.IndexOf(_bodyElements, bodyElement) >= 0;

    public GameText? GetName() => _bodyElements[0].GetText();
}

public sealed class BodyElementsCategories : StaticDataHolder<BodyElementsCategory[]>
{
    public BodyElementsCategory Get(int index) => Value[index];

    public BodyElementsCategory? GetCategory(BodyElement bodyElement) => Array.Find(Value, category => category.Contains(bodyElement));
}
