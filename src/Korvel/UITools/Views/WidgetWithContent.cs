using Tools;

namespace UITools;

/// <summary>Shows and hides its content, while it stays awake itself to know when.</summary>
public class WidgetWithContent : Component
{
    [Authored] protected SceneObject? _content;

    public virtual void Show(bool show)
    {
        if (_content == null)
            throw new NullReferenceException($"Content missing from widget: {Object.GetHierarchyName()}");

        _content.SetActive(show);
        if (show)
            OnShow();
        else
            OnHide();
    }

    /// <summary>The content's own flag, whatever lies above it.</summary>
    public bool IsShown() => _content is { ActiveSelf: true };

    /// <summary>At every call to show, also when the content was visible already.</summary>
    protected virtual void OnShow() { }

    protected virtual void OnHide() { }
}
