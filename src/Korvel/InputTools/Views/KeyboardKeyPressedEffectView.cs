using InputSystemTools;

namespace InputTools;

/// <summary>Shows an enlarged copy of a pressed key above it, where the finger doesn't hide it.</summary>
public sealed class KeyboardKeyPressedEffectView : Component, IPointerDown, IPointerUp
{
    private const float ShowDurationDuringClick = 0.2f;

    [Authored] private Label _text = null!;
    [Authored] private CanvasGroup _content = null!;

    private KeyboardCharKey _key = null!;
    private bool _isVisible;
    private double _lastVisibleTime = double.NegativeInfinity;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (_key.IsInteractable())
            ShowEffect();
    }

    public void OnPointerUp(PointerEvent pointer) => HideEffect();

    protected override void OnCreated()
    {
        _key = this.Get<KeyboardCharKey>()!;
        _content.Object.SetActive(false);
    }

    protected override void OnStarted() => _key.Button.Clicked.Subscribe(_ => ShowClick()).AddTo(this);

    /// <summary>Shows the effect briefly for a physical key press. A pointer press has already shown it.</summary>
    private void ShowClick()
    {
        if (_isVisible || Time.Now - _lastVisibleTime < ShowDurationDuringClick)
            return;

        ShowEffect();
        After.Seconds(ShowDurationDuringClick).Subscribe(_ => HideEffect()).AddTo(this);
    }

    private void ShowEffect()
    {
        _isVisible = true;
        _text.Text = RichText.Literal(_key.Value.ToString());
        _content.Object.SetActive(true);
    }

    private void HideEffect()
    {
        (_isVisible, _lastVisibleTime) = (false, Time.Now);
        _content.Object.SetActive(false);
    }
}
