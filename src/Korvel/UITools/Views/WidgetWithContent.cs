using Tools;

namespace UITools;

/// <summary>Shows and hides a content object, while its own object stays active to keep receiving events.</summary>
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

    /// <summary>The content's own active flag, regardless of its parents.</summary>
    public bool IsShown() => _content is { ActiveSelf: true };

    /// <summary>Called on every request to show, even if the content was already visible.</summary>
    protected virtual void OnShow() { }

    protected virtual void OnHide() { }
}
