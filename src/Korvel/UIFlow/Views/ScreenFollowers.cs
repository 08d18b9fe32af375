/*
 * Components that follow a screen through subscriptions. Three of them watch the visibility of an
 * authored screen and set a font style, a material or the focus. The sound handler instead watches
 * whether the screen of the displayer above it is in the stack, so being covered by another screen
 * plays nothing. OnCreated fetches the components that the callbacks use, and therefore has to run
 * before any subscription.
 */
using Tools;
using UITools;

namespace UIFlow;

/// <summary>Makes its text bold while a screen is visible.</summary>
public sealed class ScreenRelatedTextBolder : Component
{
    [Authored] private UIScreen _screen = null!;

    private Label _text = null!;

    protected override void OnCreated() => _text = this.Get<Label>()!;

    protected override void OnStarted() => _screen.IsVisible
        .Subscribe(isVisible => _text.FontStyle = isVisible ? FontStyle.Bold : FontStyle.Normal)
        .AddTo(this);
}

/// <summary>Gives its graphic another material while a screen is visible.</summary>
public sealed class ScreenRelatedMaterialSwitcher : Component
{
    [Authored] private UIScreen _screen = null!;
    [Authored] private Material? _visibleMaterial;

    private Graphic _graphic = null!;
    private Material? _defaultMaterial;

    protected override void OnCreated()
    {
        _graphic = this.Get<Graphic>()!;
        // Read before the subscription in OnStarted can replace it; taken later, it might be the
        // visible material, and hiding would restore nothing.
        _defaultMaterial = _graphic.Material;
    }

    protected override void OnStarted() => _screen.IsVisible
        .Subscribe(isVisible => _graphic.Material = isVisible ? _visibleMaterial : _defaultMaterial)
        .AddTo(this);
}

/// <summary>Focuses its button whenever a screen becomes visible.</summary>
public sealed class ButtonSelectorAccordingToScreen : Component
{
    [Authored] private UIScreen _screen = null!;

    private IButtonSelector _buttonSelector = null!;
    private Button _button = null!;

    protected override void OnCreated()
    {
        _buttonSelector = this.GetAbove<IButtonSelector>()!;
        _button = this.Get<Button>()!;
    }

    protected override void OnEnabled() => _screen.IsVisible
        .Where(static isVisible => isVisible)
        .Subscribe(_ => _buttonSelector.Select(_button))
        .AddToEnabled(this);
}

/// <summary>Plays a sound when the screen that contains it opens and closes.</summary>
public sealed class UIScreenSoundHandler : Component
{
    [Authored] private GameSound? _openSound;
    [Authored] private GameSound? _closeSound;

    protected override void OnCreated()
    {
        var source = this.Get<AudioSource>()!;
        // The first value is the state at subscribing, not a change, so it is skipped to stay
        // silent. With no displayer above, nothing is subscribed.
        this.GetAbove<UIScreenDisplayer>()?.Screen.IsInStack
            .Skip(1)
            .Subscribe(isInStack => source.PlayGameSound(isInStack ? _openSound : _closeSound, stopCurrent: true))
            .AddTo(this);
    }
}
