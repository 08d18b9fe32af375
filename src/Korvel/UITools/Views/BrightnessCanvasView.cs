/*
 * Subscribes at start to keep a canvas group's alpha in step with the brightness option.
 */
using Tools;

namespace UITools;

/// <summary>Darkens everything behind it according to the brightness option.</summary>
public sealed class BrightnessCanvasView : Component
{
    /// <summary>
    /// The alpha at brightness 0; brightness 0.5 gives 0.35, and 1 gives 0.
    /// </summary>
    private const float MinOpacity = 0.7f;

    protected override void OnStarted()
    {
        var canvasGroup = this.Get<CanvasGroup>()!;
        DisplayOptions.Instance.Brightness.Property
            .Subscribe(brightness => canvasGroup.Alpha = MinOpacity - MinOpacity * Math.Clamp(brightness, 0, 1))
            .AddTo(this);
    }
}
