using Tools;
using Tools2D;

namespace RPG2D;

public interface IDirectionalAnimatedSprite
{
    Sprite? GetSprite(Direction2D direction, int frame);
}

/// <summary>Something to wear, drawn from all sides while its wearer walks.</summary>
public sealed class SkinElementData : DataAsset, IDirectionalAnimatedSprite, IKey
{
    /// <summary>The pictures of a walk in one direction.</summary>
    public const int SpriteSheetColums = 3;

    [Authored] private string _key = "";
    [Authored] private GameText? _displayName;
    [Authored] private BodyElement _bodyElement = null!;
    [Authored] private Sprite[] _down = [];
    [Authored] private Sprite[] _right = [];
    [Authored] private Sprite[] _up = [];
    /// <summary>Without these, the right ones are mirrored.</summary>
    [Authored] private Sprite[] _left = [];
    /// <summary>What cannot be seen while this is worn.</summary>
    [Authored] private BodyElement[] _overrideElements = [];

    public string Key => _key;

    public GameText? DisplayName => _displayName;

    public BodyElement BodyElement => _bodyElement;

    public BodyElement[] GetOverridedElements() => _overrideElements;

    /// <summary>True for the choice to wear nothing there.</summary>
    public bool IsEmpty() => _down.Length == 0;

    public int GetSortOrder() => IsEmpty() ? 0 : _bodyElement.SortOrder;

    public Sprite? GetPreviewSprite() => IsEmpty() ? null : _down[0];

    public Sprite[] GetSprites(Direction2D direction) => direction switch
    {
        Direction2D.Up => _up,
        Direction2D.Down => _down,
        Direction2D.Right => _right,
        Direction2D.Left => _left.Length > 0 ? _left : _right,
        _ => [],
    };

    public bool ShouldFlip(Direction2D direction) => direction == Direction2D.Left && _left.Length == 0;

    /// <summary>The legs pass each other between two steps, so the first picture comes back in the middle.</summary>
    public Sprite? GetSprite(Direction2D direction, int frame)
    {
        var sprites = GetSprites(direction);
        return sprites.Length switch
        {
            0 => null,
            1 => sprites[0],
            _ => sprites[(frame % 4) switch { 1 => 1, 3 => 2, _ => 0 }],
        };
    }
}

public sealed class SkinCollectionDataHolder : StaticDataHolder<SkinElementData[]>
{
    public IEnumerable<SkinElementData> GetSkinElements(BodyElement bodyElement) => Value.Where(element => element.BodyElement == bodyElement);

    public IEnumerable<SkinElementData> GetSkinElements(BodyElementsCategory category) => Value.Where(element => category.Contains(element.BodyElement));

    public SkinElementData? GetSkinElement(string key) => Array.Find(Value, element => element.Key == key);
}
