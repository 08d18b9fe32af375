using Tests.EngineTests.Content;
using Tools.Pictures;

namespace Tests.EngineTests;

/// <summary>A screen of 1280 x 720 with one canvas and a pointer. Positions are measured from the lower left.</summary>
public abstract class InterfaceTest : ContentTest
{
    protected readonly SceneObject Root = new("Canvas", isInterface: true);

    protected InterfaceTest()
    {
        Root.AddComponent<Canvas>();
        Scenes.Add(Root);
    }

    /// <summary>An object with its lower left corner at a position in its parent.</summary>
    protected SceneObject Box(string name, float x, float y, float width, float height, SceneObject? parent = null)
    {
        var box = new SceneObject(name, isInterface: true);
        box.Rect.AnchorMin = box.Rect.AnchorMax = box.Rect.Pivot = Vector2.Zero;
        box.Rect.AnchoredPosition = new Vector2(x, y);
        box.Rect.SizeDelta = new Vector2(width, height);
        box.SetParent(parent ?? Root, keepWorldPlacement: false);
        return box;
    }

    /// <summary>A box with an image, so that it receives pointer events.</summary>
    protected SceneObject Picture(string name, float x, float y, float width, float height, SceneObject? parent = null)
    {
        var box = Box(name, x, y, width, height, parent);
        box.AddComponent<Image>();
        return box;
    }

    /// <summary>Opens a screen of these objects on a canvas of its own, with sprites "faces/rest", "hover", "press", "off" and "on".</summary>
    protected SceneObject OpenScreen(string objects)
    {
        Write("Sprites/faces.sprites", string.Concat(
            ((string[])["rest", "hover", "press", "off", "on"]).Select((name, i) => $"sprite {name} {i} 0 1 1\n")));
        Png.Write(PathOf("Sprites/faces.png"), 5, 1, [Color.White, Color.Yellow, Color.Gray, Color.Black, Color.Green]);
        var screen = OpenScene($$"""{ "name": "Screen", "rect": {}, "Canvas": {}, "children": [{{objects.TrimEnd().TrimEnd(',')}}] }""").Roots[0];
        Frames();
        return screen;
    }

    protected static string Face(SceneObject widget) => widget.Get<Image>()!.Sprite!.Name;

    protected static void PressPointer(float x, float y)
    {
        MovePointer(x, y);
        Hold(Input.Mouse.Primary);
    }

    protected static void ReleasePointer() => Release(Input.Mouse.Primary);
}
