using Tools;

namespace UITools;

/// <summary>When triggered, shows a short sequence of sprites on an image, then restores its original sprite.</summary>
public sealed class ImageFlash : Component, ITriggerable
{
    /// <summary>If null, the image on its own object is used.</summary>
    [Authored] private Image? _image;
    [Authored] private Sprite[] _sprites = [];
    [Authored] private float _durationSec = 0.3f;
    /// <summary>True for an image that is only seen during the flash.</summary>
    [Authored] private bool _hidesAfterwards;

    private Sprite? _own;
    private double _began = double.NaN;

    public void Trigger(SceneObject? source = null)
    {
        _began = Time.Now;
        (_image!.Sprite, _image.Enabled) = (_sprites[0], true);
    }

    protected override void OnCreated() => _own = (_image ??= this.Get<Image>()!).Sprite;

    protected override void OnUpdate()
    {
        if (double.IsNaN(_began))
            return;

        var index = (int)((Time.Now - _began) / _durationSec * _sprites.Length);
        if (index < _sprites.Length)
            _image!.Sprite = _sprites[index];
        else
            End();
    }

    protected override void OnDisabled() => End();

    private void End() => (_image!.Sprite, _image.Enabled, _began) = (_own, !_hidesAfterwards, double.NaN);
}
