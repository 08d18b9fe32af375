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
