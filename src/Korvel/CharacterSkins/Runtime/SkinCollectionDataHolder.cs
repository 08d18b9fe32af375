using Tools;

namespace CharacterSkins;

/// <summary>A list of skin elements, such as those available from the start.</summary>
public sealed class SkinCollectionDataHolder : StaticDataHolder<SkinElementData[]>
{
    public IEnumerable<SkinElementData> GetSkinElements(BodyElement bodyElement) =>
        Value.Where(element => element.BodyElement == bodyElement);

    public IEnumerable<SkinElementData> GetSkinElements(BodyElementsCategory category) =>
        Value.Where(element => category.Contains(element.BodyElement));

    public SkinElementData? GetSkinElement(string key) => Array.Find(Value, element => element.Key == key);
}
