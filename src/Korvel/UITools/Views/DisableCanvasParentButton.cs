using Tools;

namespace UITools;

// Buttons that do one fixed thing.

/// <summary>Switches off the whole canvas that it lies on.</summary>
public sealed class DisableCanvasParentButton : BasicButton
{
    private Canvas _canvas = null!;

    public override void ClickAction() => _canvas.Object.SetActive(false);

    protected override void OnCreated() => _canvas = this.GetAbove<Canvas>()!;
}
