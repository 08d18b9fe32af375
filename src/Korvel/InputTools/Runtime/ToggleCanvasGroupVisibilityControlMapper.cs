using InputSystemTools;

namespace InputTools;

/// <summary>Toggles the visibility of the enclosing canvas group without deactivating its objects.</summary>
public sealed class ToggleCanvasGroupVisibilityControlMapper : ActionMapper
{
    [Authored] private InputAction _inputRef = null!;

    private CanvasGroup _canvasGroup = null!;

    public override InputAction ActionRef => _inputRef;

    protected override void OnStarted()
    {
        base.OnStarted();
        _canvasGroup = this.GetAbove<CanvasGroup>()!;
    }

    protected override bool OnPerformed()
    {
        _canvasGroup.Alpha = _canvasGroup.Alpha > 0 ? 0 : 1;
        return true;
    }
}
