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
