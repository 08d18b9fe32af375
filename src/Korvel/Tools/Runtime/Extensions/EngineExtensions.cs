namespace Tools;

/// <summary>Shortcuts for scene objects, cameras, audio sources and rectangles.</summary>
public static class EngineExtensions
{
    /// <summary>The names from the root down to the object, such as "Town > Shop > Door".</summary>
    public static string GetHierarchyName(this SceneObject sceneObject) =>
        sceneObject.Parent == null ? sceneObject.Name : $"{sceneObject.Parent.GetHierarchyName()} > {sceneObject.Name}";

    public static void DestroyAllChildren(this SceneObject sceneObject)
    {
        for (var i = sceneObject.Children.Count - 1; i >= 0; i--)
            sceneObject.Children[i].Destroy();
    }

    /// <summary>A snapshot of the children, so that they can be reparented during iteration.</summary>
    public static List<SceneObject> GetChildren(this SceneObject sceneObject) => [.. sceneObject.Children];

    public static List<Transform> GetChildren(this Transform transform) => [.. transform.Object.Children.Select(child => child.Transform)];

    /// <summary>Switches everything in the scene on or off.</summary>
    public static void SetActive(this Scene scene, bool active) => scene.SetRootsActive(active);

    /// <summary>Submits the object as if the player had confirmed it.</summary>
    public static void TriggerSubmit(this SceneObject sceneObject) => Focus.Submit(sceneObject);

    public static Color CopyWithDifferentAlpha(this Color color, float a) => color.ChangeAlpha(a);

    /// <summary>The width of the world that the camera sees.</summary>
    public static float GetWidth(this Camera camera) => camera.GetHeight() * camera.Aspect;

    /// <summary>The height of the world that the camera sees.</summary>
    public static float GetHeight(this Camera camera) => 2 * camera.Size;

    public static bool IsInViewPort(this Camera camera, Vector2 position) => camera.Area.Contains(position);

    /// <summary>Plays the clip once, optionally stopping the current sound first. A null clip plays nothing.</summary>
    public static void PlayIfPossible(this AudioSource source, AudioClip? audioClip, float volume, bool stopCurrent)
    {
        if (stopCurrent && source.IsPlaying)
            source.Stop();
        source.PlayOnce(audioClip, volume);
    }

    public static bool IsScreenPointInside(this RectTransform rect, Vector2 screenPoint)
    {
        var (point, area) = (rect.FromWorld(screenPoint), rect.Area);
        return point.X >= area.Left && point.X < area.Right && point.Y >= area.Bottom && point.Y < area.Top;
    }

    public static Vector2 GetRandomLocalPositionInside(this RectTransform rectTransform) =>
        new Area(rectTransform.LocalPosition - rectTransform.Size / 2, rectTransform.Size).PickRandomPoint();

    /// <summary>The middle of the rectangle in the world, wherever its pivot is.</summary>
    public static Vector2 GetRealCenterWorldPosition(this RectTransform rectTransform) =>
        rectTransform.Position + (new Vector2(0.5f) - rectTransform.Pivot) * rectTransform.GetWidthAndHeightInWorldUnits();

    public static Vector2 GetWidthAndHeightInWorldUnits(this RectTransform rectTransform) => rectTransform.Scale * rectTransform.Size;

    /// <summary>Where in the rectangle the pointer is, from its lower left corner: in its units, or as a share from 0 to 1.</summary>
    public static Vector2 GetLocalPosition(this RectTransform rectTransform, PointerEvent eventData, bool relative)
    {
        var point = rectTransform.FromWorld(eventData.Position) - rectTransform.Area.Min;
        return relative ? Vector2.Clamp(point / rectTransform.Size, Vector2.Zero, Vector2.One) : point;
    }
}
