/*
 * Subscribes at start to the resolution option, whose value is an index into Screen.Resolutions,
 * and resizes the screen to that entry.
 */
namespace Tools;

/// <summary>Applies the screen resolution option.</summary>
public sealed class ScreenResolutionApplier : Component
{
    [Authored] private bool _onlyInStandalone = true;

    protected override void OnStarted()
    {
        if (!_onlyInStandalone || Utils.IsStandalone(runtime: true))
            DisplayOptions.Instance.Resolution.Property.Subscribe(Apply).AddTo(this);
    }

    private static void Apply(int index)
    {
        // An index outside the list, such as -1, leaves the screen as it is.
        if (index < 0 || index >= Screen.Resolutions.Count)
            return;

        var resolution = Screen.Resolutions[index];
        Screen.Resize(resolution.Width, resolution.Height);
    }
}
