/*
 * Keeps one layer of a character in step with its skin, its colour and the walk animation. A new
 * or changed skin leads to OnCharacterSkinChanged, which finds the layer's part and follows its
 * colour and element until the next such change. Updates end in RefreshView, which remembers the
 * last direction and frame so that a colour or element change redraws the same pose. Subclasses
 * choose the part and do the drawing.
 */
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

        // Prepare runs before the redraw because subclasses set there the visibility that Show may
        // rely on.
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

    /// <summary>
    /// Ends with Hide, which uses the subclass's renderer or image, so an override must fetch that
    /// before calling this method.
    /// </summary>
    protected override void OnCreated()
    {
        _disposable.AddTo(this);
        _walkAnimator = this.GetAbove<WalkAnimator>();
        _data = this.GetAbove<CharacterSkinDataContainer>()!;
        Hide();
    }

    /// <summary>
    /// Prepend draws a new skin at once instead of at its next change, and Switch drops the changes
    /// of the previous one. A null skin is passed on so that the layer hides.
    /// </summary>
    protected override void OnStarted() =>
        _data.Property
            .Select(static skin => skin?.OnCharacterSkinChanged.Prepend(skin) ?? Observable.Return<CharacterSkin>(null!))
            .Switch()
            .Subscribe(OnCharacterSkinChanged)
            .AddTo(this);

    private void OnCharacterSkinChanged(CharacterSkin? skin)
    {
        // Ends the old part's subscriptions first, so that it can no longer recolour or replace
        // what is shown.
        Dispose();
        if (skin == null || PartOf(skin) is not { } part)
        {
            _skinElement = null;
            Hide();
            return;
        }

        // Set before ApplyNewSkin, whose redraw already paints with it.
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
        // The direction subscription above has already drawn the current frame, so the frame's
        // initial value is skipped.
        following.Add(_walkAnimator.FrameProperty.Skip(1).Subscribe(frame => RefreshView(_walkAnimator.DirectionProperty.Value, frame)));
    }
}
