using Tools;

namespace UITools;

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
