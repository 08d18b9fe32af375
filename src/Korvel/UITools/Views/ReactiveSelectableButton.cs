namespace UITools;

/// <summary>A button that is selected by one click and released by the next.</summary>
public sealed class ReactiveSelectableButton : BasicButton
{
    private readonly ReactiveValue<bool> _isSelected = new();

    public ReadOnlyReactiveValue<bool> IsSelected => _isSelected;

    public override void ClickAction()
    {
        if (!PointerEvents.IsDoubleClick)
            Toggle();
    }

    public void Toggle() => Select(!_isSelected.Value, forceNotify: false);

    /// <summary>With <paramref name="forceNotify"/>, subscribers are notified even if the state is unchanged.</summary>
    public void Select(bool select, bool forceNotify) => _isSelected.SetValue(select, forceNotify);
}
