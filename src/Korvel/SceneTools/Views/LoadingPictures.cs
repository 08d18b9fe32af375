namespace SceneTools;

/// <summary>Lets the objects below it pass by to the left; those that have left come back from the right.</summary>
public sealed class PassingScenery : Component
{
    /// <summary>Steps that keep the art on its own dots.</summary>
    private const float Dot = 4;

    [Authored] private float _speed = 240;

    /// <summary>The length of the way after which everything comes again.</summary>
    [Authored] private float _length = 1920;

    /// <summary>How far beyond the left edge an object is out of sight.</summary>
    [Authored] private float _widest = 640;

    private double _way;

    protected override void OnUpdate()
    {
        _way += Time.UnscaledDelta * _speed;
        var step = MathF.Floor((float)_way / Dot) * Dot;
        _way -= step;
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var rect = Object.Children[i].Rect;
            var place = rect.AnchoredPosition;
            place.X -= step;
            if (place.X <= -_widest)
                place.X += _length;
            rect.AnchoredPosition = place;
        }
    }
}

/// <summary>Shows pictures one after the other, again and again.</summary>
public sealed class RepeatedPictures : Component
{
    [Authored] private Sprite[] _sprites = [];
    [Authored] private float _perSecond = 10;

    private Image _image = null!;

    protected override void OnCreated() => _image = this.Get<Image>()!;

    protected override void OnUpdate() => _image.Sprite = _sprites[(int)(Time.Unscaled * _perSecond) % _sprites.Length];
}
