/*
 * Shuffles a list of the children and then writes the new order back as sibling indexes, on each
 * enabling or on request.
 */
namespace Tools;

/// <summary>Shuffles the order of its children.</summary>
public sealed class ChildrenOrderRandomizer : Component
{
    [Authored] private bool _onEnable = true;

    public void Randomize()
    {
        var children = Object.Children.ToList();
        children.Shuffle();
        Arrange(children);
    }

    /// <summary>Shuffles all but one, which keeps its place.</summary>
    public void RandomizeExcept(SceneObject kept)
    {
        var children = Object.Children.ToList();
        children.Shuffle(kept);
        Arrange(children);
    }

    protected override void OnEnabled()
    {
        if (_onEnable)
            Randomize();
    }

    private static void Arrange(List<SceneObject> children)
    {
        // Indexes are assigned in ascending order, so a later move does not displace the children
        // already placed in front.
        for (var i = 0; i < children.Count; i++)
            children[i].SiblingIndex = i;
    }
}
