/*
 * Gives physics tests short ways to build a world and move its time on. Place puts objects in,
 * Wall and Box build on it, and nothing moves by itself until Step is called.
 */
namespace Tests.EngineTests;

/// <summary>Puts colliders and bodies into an empty world and counts in physics steps.</summary>
public abstract class PhysicsTest : GameTest
{
    /// <summary>
    /// The components are added before the object enters the scene, so it arrives complete.
    /// </summary>
    protected static SceneObject Place(string name, Vector2 position, params ReadOnlySpan<Component> components)
    {
        var sceneObject = new SceneObject(name);
        sceneObject.Transform.Position = position;
        foreach (var component in components)
            sceneObject.AddComponent(component);
        return Scenes.Add(sceneObject);
    }

    /// <summary>
    /// Takes the four edges and works out centre and size: from 1 to 2 gives a centre of 1.5 and a
    /// width of 1.
    /// </summary>
    protected static SceneObject Wall(float left, float bottom, float right, float top) =>
        Place("wall", new Vector2(left + right, bottom + top) / 2, Box(right - left, top - bottom));

    protected static BoxCollider Box(float width, float height, bool isTrigger = false) =>
        new() { Size = new Vector2(width, height), IsTrigger = isTrigger };

    protected static void AssertNear(Vector2 expected, Vector2 actual, float tolerance = 0.01f) =>
        Assert.True(Vector2.Distance(expected, actual) <= tolerance, $"expected {expected}, found {actual}");

    protected static void Step(int count = 1)
    {
        for (var i = 0; i < count; i++)
            Engine.Advance(Time.PhysicsStep);
    }
}
