/*
 * Flips the active state of the assigned object on each press, whereas
 * ToggleCanvasGroupVisibilityControlMapper changes only the alpha of a group.
 */
using InputSystemTools;

namespace InputTools;

/// <summary>Shows and hides an object.</summary>
public sealed class ToggleObjectDisplayControlMapper : ActionMapper
{
    [Authored] private InputAction _inputRef = null!;
    [Authored] private SceneObject _object = null!;

    public override InputAction ActionRef => _inputRef;

    protected override bool OnPerformed()
    {
        _object.SetActive(!_object.ActiveSelf);
        return true;
    }
}
