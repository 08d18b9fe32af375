using Tools;

namespace CharacterSkins;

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
