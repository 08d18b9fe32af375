/*
 * Ties a toggle to the PlayFabIsEnabled option, reading its state from there and writing changes
 * back.
 */
using UITools;

namespace PlayFabHelper;

public sealed class EnablePlayFabToggle : ReactiveToggle
{
    protected override ReadOnlyReactiveValue<bool> EnableProperty => PlayFabOptions.Instance.PlayFabIsEnabled.Property;

    protected override void SetEnabled(bool isEnabled) => PlayFabOptions.Instance.PlayFabIsEnabled.SetValue(isEnabled);
}
