using Tools;
using Tools2D;

namespace CharacterSkins;

/// <summary>
/// A wearable element: hair, shoes, a hat. Its sheet has the frames "down_0" to "down_2", the same for "right" and "up", and for
/// "left" unless that mirrors "right". An element without a sheet means wearing nothing.
/// </summary>
public sealed class SkinElementData : DataAsset, IDirectionalAnimatedSprite, IKey
{
    public const int SpriteSheetColums = 3;

    /// <summary>The frame order of the walk cycle: the standing frame comes between the two steps.</summary>
    private static readonly int[] Steps = [0, 1, 0, 2];

    [Authored] private string _key = "";
    [Authored] private GameText? _displayName;
    [Authored] private BodyElement _bodyElement = null!;
    [Authored] private SpriteSheet? _sheet;
    /// <summary>The body elements that are hidden while this one is worn.</summary>
    [Authored] private BodyElement[]? _overrideElements;

    private Sprite[] _down = [], _right = [], _up = [], _left = [];

    /// <summary>Identifies the element in save files.</summary>
    public string Key => _key;

    public GameText? DisplayName => _displayName;

    public BodyElement BodyElement => _bodyElement;

    public IReadOnlyList<BodyElement> GetOverridedElements() => _overrideElements ?? [];

    public bool IsEmpty() => _down.Length == 0;

    public int GetSortOrder() => IsEmpty() ? 0 : _bodyElement.SortOrder;

    public Sprite? GetPreviewSprite() => _down.FirstOrDefault();

    public IReadOnlyList<Sprite> GetSprites(Direction2D direction) => SpritesFor(direction);

    /// <summary>True if this direction uses the right-facing sprites, mirrored.</summary>
    public bool ShouldFlip(Direction2D direction) => direction == Direction2D.Left && _left.Length == 0;

    /// <summary>The sprite for a walk frame. The frame number wraps around.</summary>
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
