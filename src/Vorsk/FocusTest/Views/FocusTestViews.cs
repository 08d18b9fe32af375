/*
 * Ties the widgets of the focus test menu to FocusTestDataContainer, through which they affect one
 * another. The dropdown writes the chosen type, the panels show or hide their content by it, and
 * the start button follows the container's validity flag.
 */
using Tools;
using UITools;

/// <summary>Chooses the kind of focus test.</summary>
public sealed class FocusTestTypeSelectionDropdown : BaseDropdown
{
    [Authored] private FocusTestTypeArrayDataHolder _focusTestTypeList = null!;

    /// <summary>
    /// Holds the sorted copy behind the options. The dropdown's index refers to this order, not to
    /// that of _focusTestTypeList, so both must be set together.
    /// </summary>
    private FocusTestType[] _dropdownTypes = [];

    protected override void OnEnabled()
    {
        _dropdownTypes = [.. _focusTestTypeList.Value.OrderBy(static type => type.DisplayOrder)];
        SetOptions(_dropdownTypes.Select(static type => type.DisplayName));
        base.OnEnabled();
    }

    protected override void OnDropdownValueChanged(int value) =>
        this.GetAbove<FocusTestDataContainer>()!.SetTestType(_dropdownTypes.ElementAtOrDefault(value));
}

/// <summary>Shows its content for some kinds of focus test.</summary>
public sealed class FocusTestTypeRelatedPanel : WidgetWithContent
{
    [Authored] private FocusTestType[] _focusTestTypes = [];
    [Authored] private BasicAnimator[] _animators = [];

    /// <summary>
    /// A null type shows the content too, whatever _focusTestTypes holds, so the panel isn't hidden
    /// before a choice is made.
    /// </summary>
    protected override void OnEnabled() => this.GetAbove<FocusTestDataContainer>()!.TestTypeProperty
        .Subscribe(type => Show(type == null || _focusTestTypes.Contains(type)))
        .AddToEnabled(this);

    protected override void OnShow() => _animators.ForEach(static animator => animator.Animate());
}

/// <summary>Makes the button on its object interactable and pulsing while the selection is enough for a test.</summary>
public sealed class FocusTestStartButtonEnabler : Component
{
    protected override void OnEnabled() =>
        this.GetAbove<FocusTestDataContainer>()!.IsCurrentTestSettingValidProperty.Subscribe(Enable).AddToEnabled(this);

    private void Enable(bool isValid)
    {
        this.Get<BasicButton>()!.Enable(isValid);
        this.Get<ContinuousScaleAnimator>()?.Enabled = isValid;
        // The pulse may stop at any size, so the scale is put back to one; otherwise the disabled
        // button could stay enlarged or shrunken.
        if (!isValid)
            Transform.LocalScale = Vector2.One;
    }
}
