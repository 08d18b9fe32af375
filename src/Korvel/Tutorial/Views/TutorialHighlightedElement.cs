using Tools;

namespace Tutorial;

/// <summary>An element that a tutorial step can highlight.</summary>
public sealed class TutorialHighlightedElement : Component
{
    [Authored] private StringDataHolder _key = null!;
    /// <summary>Its row, if it is part of a list.</summary>
    [Authored] private Optional<SceneObject> _parentListElement;

    public string Key => _key.Value;

    public RectTransform RectTransform => Rect;

    /// <summary>Its index among the elements with the same key.</summary>
    public int GetIndex() => (_parentListElement.Enabled ? _parentListElement.Value : Object).SiblingIndex;
}
