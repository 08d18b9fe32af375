namespace UITools;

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
