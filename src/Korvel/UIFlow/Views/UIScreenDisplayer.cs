using UITools;

namespace UIFlow;

/// <summary>Shows its content while its screen is open and not covered. Opening and closing are animated; being covered hides it at once.</summary>
public sealed class UIScreenDisplayer : Component
{
    [Authored] private UIScreen _screen = null!;
    [Authored] private SceneObject _content = null!;
    [Authored] private BasicReversedAnimator[] _animators = [];

    private readonly SerialDisposable _closeDisposable = new();
    private float _closeAnimationDelay = -1;

    public UIScreen Screen => _screen;

    /// <summary>The seconds that the longest closing animation takes.</summary>
    public float CloseAnimationDelay =>
        _closeAnimationDelay < 0 ? _closeAnimationDelay = _animators.GetCloseDelay() : _closeAnimationDelay;

    /// <summary>While the screen fades out, it has no keys any more.</summary>
    private bool IsClosing
    {
        get;
        set
        {
            field = value;
            if (this.Get<Canvas>() is { } canvas)
                canvas.IsLeaving = value;
        }
    }

    /// <summary>The screen that a template displays, read without instantiating the template.</summary>
    public static UIScreen? ScreenOf(Template template) => template.AssetOf<UIScreenDisplayer, UIScreen>(nameof(_screen));

    public void OnScreenClosed()
    {
        _content.SetActive(false);
        IsClosing = false;
    }

    protected override void OnCreated()
    {
        _closeDisposable.AddTo(this);
        if (!_screen.IsInStack.Value)
            _content.SetActive(false);

        _screen.IsInStack.Subscribe(OnStackStatusChanged).AddTo(this);
        _screen.IsVisible.QuietFrames(1).Subscribe(OnVisibilityChanged).AddTo(this);
    }

    /// <summary>Closes the screen, so that it doesn't stay open without its displayer.</summary>
    protected override void OnDestroyed()
    {
        if (_screen.IsInStack.Value)
            _screen.Close();
    }

    private void OnStackStatusChanged(bool isInStack)
    {
        if (isInStack)
            OpenWithAnimation();
        else
            CloseWithAnimation();
    }

    private void OpenWithAnimation()
    {
        if (_content.ActiveSelf && !IsClosing)
            return;

        CancelClose();
        foreach (var animator in _animators)
            animator.Animate();
        _content.SetActive(true);
        if (this.Get<Canvas>() == null)
            Focus.Enter(_content);
    }

    private void CloseWithAnimation()
    {
        if (!_content.ActiveSelf || IsDestroyed)
            return;

        IsClosing = true;
        foreach (var animator in _animators)
            animator.ReverseAnimate();
        _closeDisposable.Disposable = After.Seconds(CloseAnimationDelay, Time.UnscaledClock).Subscribe(_ => OnScreenClosed());
    }

    private void CancelClose()
    {
        if (!IsClosing)
            return;

        _closeDisposable.Disposable = null;
        foreach (var animator in _animators)
            animator.Kill();
        IsClosing = false;
    }

    /// <summary>A screen that has left the stack is hidden by its closing animation instead.</summary>
    private void OnVisibilityChanged(bool isVisible)
    {
        if (isVisible || _screen.IsInStack.Value)
            _content.SetActive(isVisible);
    }
}
