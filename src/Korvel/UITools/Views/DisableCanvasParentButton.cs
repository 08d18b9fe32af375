/*
 * Looks up the nearest canvas above once, at creation, and deactivates its whole object on click.
 */
namespace UITools;

/// <summary>Disables its parent canvas.</summary>
public sealed class DisableCanvasParentButton : BasicButton
{
    private Canvas _canvas = null!;

    public override void ClickAction() => _canvas.Object.SetActive(false);

    protected override void OnCreated() => _canvas = this.GetAbove<Canvas>()!;
}
