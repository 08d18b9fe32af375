namespace Engine2D;

/// <summary>The root of an interface: scales what is below it to the screen and draws it in its sorting order.</summary>
public sealed class Canvas : Component
{
    internal static void LayOutAll() { }

    /// <summary>Draws every active canvas in its sorting order; called after the cameras.</summary>
    internal static void DrawAll(Batch batch) { }
}
