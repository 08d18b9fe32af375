using Tools;

namespace UITools;

// Buttons that do one fixed thing.

public sealed class CloseWidgetButton : BasicButton
{
    [Authored] private SceneObject _objectToClose = null!;

    public override void ClickAction() => _objectToClose.SetActive(false);
}
