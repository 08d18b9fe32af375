/*
 * Passes the toggle's state to the drawer as control point visibility, and turns the points off
 * when it is disabled.
 */
using UITools;

namespace JapaneseCalligraphy;

public sealed class GraphicCharacterControlPointsToggle : BasicToggle
{
    protected override void OnEnabled() => OnValueChanged(Toggle.IsOn);

    protected override void OnDisabled() => OnValueChanged(false);

    protected override void OnValueChanged(bool isEnabled) => JapaneseCharacterDrawer.Instance?.ShowControlPoints(isEnabled);
}
