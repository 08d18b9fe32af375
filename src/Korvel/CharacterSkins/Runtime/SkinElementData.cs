using Tools;
using Tools2D;

namespace CharacterSkins;

/// <summary>Something with a picture for each direction and each frame of a walk.</summary>
public interface IDirectionalAnimatedSprite
{
    Sprite? GetSprite(Direction2D direction, int frame);
}

/// <summary>
/// One thing that can be worn: hair, shoes, a hat. Its sheet has the frames "down_0" to "down_2", the same for "right" and "up",
/// and for "left" when that is no mirrored "right". Without a sheet it stands for wearing nothing.
/// </summary>
public sealed class SkinElementData : DataAsset, IDirectionalAnimatedSprite, IKey
{
    public const int SpriteSheetColums = 3;

    /// <summary>The steps of a walk: the frame in which the feet are together comes between the two others.</summary>
    private static readonly int[] Steps = [0, 1, 0, 2];

    [Authored] private string _key = "";
    [Authored] private GameText? _displayName;
    [Authored] private BodyElement _bodyElement = null!;
    [Authored] private SpriteSheet? _sheet;
    /// <summary>What it covers, so that nothing of it is seen.</summary>
    [Authored] private BodyElement[]? _overrideElements;

    private Sprite[] _down = [], _right = [], _up = [], _left = [];

    /// <summary>The name by which saves know it.</summary>
    public string Key => _key;

    public GameText? DisplayName => _displayName;

    public BodyElement BodyElement => _bodyElement;

    public IReadOnlyList<BodyElement> GetOverridedElements() => _overrideElements ?? [];

    public bool IsEmpty() => _down.Length == 0;

    public int GetSortOrder() => IsEmpty() ? 0 : _bodyElement.SortOrder;

    public Sprite? GetPreviewSprite() => _down.FirstOrDefault();

    public IReadOnlyList<Sprite> GetSprites(Direction2D direction) => SpritesFor(direction);

    /// <summary>True when the frames for this direction are those to the right and must be mirrored.</summary>
    public bool ShouldFlip(Direction2D direction) => direction == Direction2D.Left && _left.Length == 0;

    /// <summary>The picture for a frame of a walk, which counts up from 0 without end.</summary>
    public Sprite? GetSprite(Direction2D direction, int frame)
    {
        var sprites = SpritesFor(direction);
        return sprites.Length == 0 ? null : sprites[Steps[frame % Steps.Length] % sprites.Length];
    }

    protected override void OnLoaded()
    {
        if (_sheet == null)
            return;

        (_right, _left) = (Frames("right"), Frames("left"));
        // Small animals are only drawn from the side.
        (_down, _up) = (Frames("down", _right), Frames("up", _right));
    }

    private Sprite[] SpritesFor(Direction2D direction) => direction switch
    {
        Direction2D.Up => _up,
        Direction2D.Down => _down,
        Direction2D.Right => _right,
        Direction2D.Left => _left.Length > 0 ? _left : _right,
        _ => [],
    };

    private Sprite[] Frames(string direction, Sprite[]? otherwise = null)
    {
        var frames = Enumerable.Range(0, SpriteSheetColums).Select(frame => _sheet!.Find($"{direction}_{frame}")).OfType<Sprite>().ToArray();
        return frames.Length > 0 ? frames : otherwise ?? [];
    }
}

/// <summary>A list of things to wear, such as those that everybody has from the start.</summary>
public sealed class SkinCollectionDataHolder : StaticDataHolder<SkinElementData[]>
{
    public IEnumerable<SkinElementData> GetSkinElements(BodyElement bodyElement) =>
        Value.Where(element => element.BodyElement == bodyElement);

    public IEnumerable<SkinElementData> GetSkinElements(BodyElementsCategory category) =>
        Value.Where(element => category.Contains(element.BodyElement));

    public SkinElementData? GetSkinElement(string key) => Array.Find(Value, element => element.Key == key);
}
