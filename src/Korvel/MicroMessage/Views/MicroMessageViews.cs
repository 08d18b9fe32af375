using InputSystemTools;
using TextTools;
using Tools;
using UITools;

namespace MicroMessage;

// Views of the toast model on their object or a parent.

public sealed class MicroMessageTextView : BasicText
{
    protected override void OnStarted() => this.ListenAbove<MicroMessageModel>().Subscribe(Show).AddTo(this);

    private void Show(MicroMessageModel? model)
    {
        Object.SetActive(!string.IsNullOrEmpty(model?.Text));
        if (model == null)
            return;

        SetText(model.Text);
        if (model.TextColor != default)
            SetColor(model.TextColor);
        else
            ResetColorToDefault();
    }
}

public sealed class MicroMessageImageView : BasicImage
{
    protected override void OnStarted() => this.ListenAbove<MicroMessageModel>().Subscribe(Show).AddTo(this);

    private void Show(MicroMessageModel? model)
    {
        Object.SetActive(model?.Image != null);
        SetSprite(model?.Image);
    }
}

/// <summary>Plays one of the two sounds that a toast may have.</summary>
public sealed class MicroMessageSoundHandler : Component
{
    [Authored] private bool _isSecondary;

    private AudioSource _source = null!;

    protected override void OnCreated() => _source = this.Get<AudioSource>()!;

    protected override void OnStarted() => this.ListenAbove<MicroMessageModel>()
        .Subscribe(model => _source.PlayGameSound(_isSecondary ? model?.SecondarySound : model?.Sound, stopCurrent: true))
        .AddTo(this);
}

public sealed class MicroMessageParticleView : Component
{
    private InterfaceParticles _particle = null!;

    protected override void OnCreated() => _particle = this.Get<InterfaceParticles>()!;

    protected override void OnStarted() => this.ListenAbove<MicroMessageModel>().Subscribe(Play).AddTo(this);

    private void Play(MicroMessageModel? model)
    {
        if (model is not { ShowParticle: true })
            return;

        _particle.StartColor = model.ParticleColor;
        _particle.Play();
    }
}

/// <summary>Places the toast at the pointer if its model asks for that, otherwise at its authored anchors.</summary>
public sealed class MicroMessageMousePositionerView : Component
{
    /// <summary>Pixels by which the toast stands below its anchors, see <see cref="MicroMessageLowerer"/>.</summary>
    [Authored] private IntReactiveVariable _drop = null!;

    private RectTransform _rectTransform = null!;
    private RectTransform _canvasTransform = null!;
    private (Vector2 Min, Vector2 Max) _authoredAnchors;

    protected override void OnCreated()
    {
        _rectTransform = Rect;
        _canvasTransform = this.GetAbove<Canvas>()!.Rect;
        _authoredAnchors = (Rect.AnchorMin, Rect.AnchorMax);
    }

    protected override void OnStarted() => this.ListenAbove<MicroMessageModel>()
        .CombineLatest(_drop.Property, static (model, _) => model)
        .Subscribe(Place)
        .AddTo(this);

    private void Place(MicroMessageModel? model)
    {
        if (model == null)
            return;

        if (model.ShowAtMousePosition)
        {
            (_rectTransform.AnchorMin, _rectTransform.AnchorMax) = (Vector2.Zero, Vector2.Zero);
            _rectTransform.SetAtMousePosition(_canvasTransform);
        }
        else
        {
            (_rectTransform.AnchorMin, _rectTransform.AnchorMax) = _authoredAnchors;
            _rectTransform.AnchoredPosition = new Vector2(0, -_drop.Value);
        }
    }
}

/// <summary>Lowers the toasts while it is enabled, so that they don't cover a text at the top of the screen.</summary>
public sealed class MicroMessageLowerer : Component
{
    [Authored] private IntReactiveVariable _drop = null!;
    [Authored] private int _distance;

    protected override void OnEnabled() => _drop.SetValue(_distance);

    protected override void OnDisabled() => _drop.SetValue(0);
}
