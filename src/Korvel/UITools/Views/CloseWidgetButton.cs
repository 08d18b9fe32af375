/*
 * Deactivates an authored object, which can be anywhere, when clicked.
 */
namespace UITools;

public sealed class CloseWidgetButton : BasicButton
{
    [Authored] private SceneObject _objectToClose = null!;

    public override void ClickAction() => _objectToClose.SetActive(false);
}
