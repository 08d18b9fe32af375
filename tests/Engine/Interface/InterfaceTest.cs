namespace Tests.EngineTests;

/// <summary>A screen of 1280 x 720 with one canvas, and a pointer to use it. Places are counted from the lower left.</summary>
public abstract class InterfaceTest : GameTest
{
    protected readonly SceneObject Root = new("Canvas", isInterface: true);

    protected InterfaceTest()
    {
        Root.AddComponent<Canvas>();
        Scenes.Add(Root);
    }

    /// <summary>An object with its lower left corner at a place of its parent.</summary>
    protected SceneObject Box(string name, float x, float y, float width, float height, SceneObject? parent = null)
    {
        var box = new SceneObject(name, isInterface: true);
        box.Rect.AnchorMin = box.Rect.AnchorMax = box.Rect.Pivot = Vector2.Zero;
        box.Rect.AnchoredPosition = new Vector2(x, y);
        box.Rect.SizeDelta = new Vector2(width, height);
        box.SetParent(parent ?? Root, keepWorldPlacement: false);
        return box;
    }

    /// <summary>A box that can be seen, and therefore touched.</summary>
    protected SceneObject Picture(string name, float x, float y, float width, float height, SceneObject? parent = null)
    {
        var box = Box(name, x, y, width, height, parent);
        box.AddComponent<Image>();
        return box;
    }

    protected static new void MovePointer(float x, float y)
    {
        PointerEvents.Move(new Vector2(x, y));
        Frames();
    }

    protected static void PressPointer(float x, float y)
    {
        MovePointer(x, y);
        PointerEvents.Press();
        Frames();
    }

    protected static void ReleasePointer()
    {
        PointerEvents.Release();
        Frames();
    }

    protected static new void Click(float x, float y)
    {
        PressPointer(x, y);
        ReleasePointer();
    }
}
