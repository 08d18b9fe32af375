/*
 * Orders objects as a walk through the hierarchy meets them, parents before their children: both
 * sides climb to equal depth, then together until they are siblings, whose positions decide.
 */
namespace Engine2D;

/// <summary>Compares two objects by hierarchy order across the open scenes.</summary>
internal static class SceneOrder
{
    public static int Compare(SceneObject a, SceneObject b)
    {
        if (a == b)
            return 0;

        var depthA = Depth(a);
        var depthB = Depth(b);
        var (upA, upB) = (a, b);
        for (var i = depthA; i > depthB; i--)
            upA = upA.Parent!;
        for (var i = depthB; i > depthA; i--)
            upB = upB.Parent!;
        // One object is above the other, and the ancestor comes first: depths 1 and 3 give -2.
        if (upA == upB)
            return depthA - depthB;

        while (upA.Parent != upB.Parent)
            (upA, upB) = (upA.Parent!, upB.Parent!);
        // Roots of different scenes both have a null parent, so the order of the scenes decides.
        return upA.Parent == null && upA.Scene != upB.Scene
            ? Index(upA.Scene) - Index(upB.Scene)
            : upA.SiblingIndex - upB.SiblingIndex;
    }

    private static int Depth(SceneObject sceneObject)
    {
        var depth = 0;
        for (var above = sceneObject.Parent; above != null; above = above.Parent)
            depth++;
        return depth;
    }

    private static int Index(Scene scene)
    {
        for (var i = 0; i < Scenes.Loaded.Count; i++)
            if (Scenes.Loaded[i] == scene)
                return i;

        return -1;
    }
}
