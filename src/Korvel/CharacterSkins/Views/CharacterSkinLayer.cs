using Tools2D;

namespace CharacterSkins;

/// <summary>Draws one part of the skin in the nearest parent <see cref="CharacterSkinDataContainer"/>. Its sibling index selects the part.</summary>
public abstract class CharacterSkinLayer : Component
{
    private readonly SerialDisposable _disposable = new();
    private CharacterSkinDataContainer _data = null!;
    private SkinElementData? _skinElement;
    private Color _color = Color.White;
    private Direction2D _lastDirection;
    private int _lastFrame;

    protected WalkAnimator? _walkAnimator;

    public abstract void Hide();

    public void ApplySkinColor(Color color)
    {
        _color = color;
        RefreshView(_lastDirection, _lastFrame);
    }

    public void ApplyNewSkin(SkinElementData? element, CharacterSkin skin)
    {
        _skinElement = element;
        if (element == null)
        {
            Hide();
            return;
        }

        Prepare(element, isVisible: !element.IsEmpty() && !skin.ShouldBeHidden(element));
        RefreshView(_lastDirection, _lastFrame);
    }

    public void RefreshView(Direction2D direction, int frame)
    {
        (_lastDirection, _lastFrame) = (direction, frame);
        if (_skinElement != null)
            Show(SkinColors.Paint(_skinElement.GetSprite(direction, frame), _color), _skinElement.ShouldFlip(direction));
    }

    /// <summary>Unsubscribes from the current part.</summary>
    public void Dispose() => _disposable.Disposable = null;

    /// <summary>The part of the skin that this layer draws.</summary>
    protected abstract CharacterSkinPart? PartOf(CharacterSkin skin);

    /// <summary>Called when the element or its visibility changes.</summary>
    protected abstract void Prepare(SkinElementData element, bool isVisible);

    protected abstract void Show(Sprite? sprite, bool flip);

    protected override void OnCreated()
    {
        _disposable.AddTo(this);
        _walkAnimator = this.GetAbove<WalkAnimator>();
        _data = this.GetAbove<CharacterSkinDataContainer>()!;
        Hide();
    }

    protected override void OnStarted() =>
        _data.Property
            .Select(static skin => skin?.OnCharacterSkinChanged.Prepend(skin) ?? Observable.Return<CharacterSkin>(null!))
            .Switch()
            .Subscribe(OnCharacterSkinChanged)
            .AddTo(this);

    private void OnCharacterSkinChanged(CharacterSkin? skin)
    {
        Dispose();
        if (skin == null || PartOf(skin) is not { } part)
        {
            _skinElement = null;
            Hide();
            return;
        }

        _color = part.GetColor();
        ApplyNewSkin(part.GetSkin(), skin);

        var following = new CompositeDisposable(
            part.ColorChanged().Subscribe(ApplySkinColor),
            part.SkinChanged().Subscribe(element => ApplyNewSkin(element, skin)));
        _disposable.Disposable = following;
        if (_walkAnimator == null)
        {
            RefreshView(Direction2D.Down, 0);
            return;
        }

        following.Add(_walkAnimator.DirectionProperty.Subscribe(direction => RefreshView(direction, _walkAnimator.FrameProperty.Value)));
        following.Add(_walkAnimator.FrameProperty.Skip(1).Subscribe(frame => RefreshView(_walkAnimator.DirectionProperty.Value, frame)));
    }
}

/// <summary>Draws a layer of a character that stands in the world.</summary>
public sealed class CharacterSkinElementRenderer : CharacterSkinLayer
{
    /// <summary>
    /// The depth offset between the layers of one character. It is tiny, so that another character sorts in front of or behind
    /// all of them.
    /// </summary>
    private const float LayerStep = 1 / 65536f;

    [Authored] private int _sortOrderOffset;

    private SpriteRenderer _renderer = null!;

    /// <summary>The character's height above the ground, so that it sorts in front of the seat or roof it is on.</summary>
    public float Height { get; set; }

    public override void Hide() => _renderer.Enabled = false;

    protected override void OnCreated()
    {
        _renderer = this.Get<SpriteRenderer>()!;
        base.OnCreated();
    }

    protected override CharacterSkinPart? PartOf(CharacterSkin skin) => skin.GetSkin(Object.SiblingIndex);

    protected override void Prepare(SkinElementData element, bool isVisible)
    {
        _renderer.Enabled = isVisible;
        _renderer.Raised = Height + (element.GetSortOrder() + _sortOrderOffset) * LayerStep;
    }

    protected override void Show(Sprite? sprite, bool flip) => (_renderer.Sprite, _renderer.FlipX) = (sprite, flip);
}

/// <summary>Draws a layer of a character in the interface. Layers are stacked in sibling order.</summary>
public sealed class CharacterSkinElementUIView : CharacterSkinLayer
{
    private Image _image = null!;
    private bool _imageShouldBeHidden;

    public override void Hide() => _image.Enabled = false;

    protected override void OnCreated()
    {
        _image = this.Get<Image>()!;
        base.OnCreated();
    }

    protected override CharacterSkinPart? PartOf(CharacterSkin skin) => skin.GetSkinBySortOrder(Object.SiblingIndex);

    protected override void Prepare(SkinElementData element, bool isVisible) => _imageShouldBeHidden = !isVisible;

    protected override void Show(Sprite? sprite, bool flip)
    {
        _image.Sprite = sprite;
        _image.Enabled = sprite != null && !_imageShouldBeHidden;
        Rect.LocalScale = new Vector2(flip ? -1 : 1, 1);
    }
}
