using Tools;

namespace UITools;

/// <summary>Applies the scroll sensitivity option to its scroll view.</summary>
public sealed class ScrollSensitivityApplier : Component
{
    /// <summary>True to follow the option while it changes.</summary>
    [Authored] private bool _isDynamic;

    private ScrollView _scrollRect = null!;
    private float _defaultValue;

    protected override void OnCreated()
    {
        _scrollRect = this.Get<ScrollView>()!;
        _defaultValue = _scrollRect.Sensitivity;
    }

    protected override void OnEnabled() => UIOptions.Instance.ScrollSensitivity.Property
        .Take(_isDynamic ? int.MaxValue : 1)
        .Subscribe(sensitivity => _scrollRect.Sensitivity = _defaultValue * sensitivity)
        .AddToEnabled(this);
}

/// <summary>Allows elastic overscroll on phones only.</summary>
public sealed class ScrollMovementTypeSwitcherAccordingToPlatform : Component
{
    public ScrollMovement GetMovementType() => Utils.IsMobilePlateform(true) ? ScrollMovement.Elastic : ScrollMovement.Clamped;

    protected override void OnStarted() => this.Get<ScrollView>()!.Movement = GetMovementType();
}

/// <summary>Scrolls to a fixed position, such as the top. Hidden when there is nothing to scroll.</summary>
public sealed class ScrollToValueButton : BasicButton
{
    [Authored] private float _value;
    [Authored] private ScrollView _scroll = null!;
    [Authored] private bool _isVertical = true;
    [Authored] private float _durationInSec = 0.2f;

    private float Position => _isVertical ? _scroll.VerticalPosition : _scroll.HorizontalPosition;

    public override void ClickAction()
    {
        if (_isVertical)
            _scroll.ScrollVerticallyTo(_value, _durationInSec);
        else
            _scroll.ScrollHorizontallyTo(_value, _durationInSec);
    }

    public void UpdateInteractableState()
    {
        Enable(!Position.IsAlmostEqualTo(_value));
        Object.SetActive(ShouldShow());
    }

    /// <summary>True if the content is larger than the view, judged by the scroll bar; always true without a bar.</summary>
    public bool ShouldShow()
    {
        var bar = _isVertical ? _scroll.VerticalBar : _scroll.HorizontalBar;
        return bar == null || (bar.Object.ActiveInHierarchy && bar.Size < 1);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _scroll.Moved.Subscribe(_ => UpdateInteractableState()).AddTo(this);
        UpdateInteractableState();
    }
}

/// <summary>Resets its scroll view to the start whenever it is enabled.</summary>
public sealed class ScrollViewPositionReseter : Component
{
    [Authored] private bool _isVertical = true;
    [Authored] private bool _isInitPositionAtOne;

    /// <summary>Resets once more a frame later, when the content has its size.</summary>
    [Authored] private bool _frameSafety = true;

    private ScrollView _scroll = null!;

    private float InitPositon => _isInitPositionAtOne ? 1 : 0;

    public void ResetPosition()
    {
        if (_isVertical)
            _scroll.VerticalPosition = InitPositon;
        else
            _scroll.HorizontalPosition = InitPositon;
    }

    protected override void OnCreated() => _scroll = this.Get<ScrollView>()!;

    protected override void OnEnabled()
    {
        ResetPosition();
        if (_frameSafety)
            After.Frames(1).Subscribe(_ => ResetPosition()).AddTo(this);
    }

    protected override void OnStarted() => ResetPosition();
}
