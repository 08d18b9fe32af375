using System.Numerics;

namespace Engine2D;

public enum CanvasScaling
{
    /// <summary>One unit is a pixel of a 1280 x 720 window; it grows in steps, so that interface art keeps whole pixels.</summary>
    WholeDots,

    /// <summary>The reference width always fits the screen exactly.</summary>
    MatchWidth,

    /// <summary>The reference height always fits the screen exactly.</summary>
    MatchHeight,
}

/// <summary>
/// The root of an interface: scales its descendants to the screen and draws them in its sorting order. A nested canvas only gives
/// its subtree a separate sorting order.
/// </summary>
public sealed class Canvas : Component
{
    private static readonly List<Canvas> Shown = [];
    private static int _knownStructure = -1;

    [Authored] private int _sortingOrder;
    [Authored] private CanvasScaling _scaling;
    [Authored] private Vector2 _referenceSize = new(1280, 720);

    private readonly CanvasContent _content = new();

    /// <summary>Canvases of a higher order are drawn above the others and are the first to get the pointer.</summary>
    public int SortingOrder
    {
        get => _sortingOrder;
        set
        {
            if (_sortingOrder == value)
                return;

            _sortingOrder = value;
            _knownStructure = -1;
        }
    }

    public CanvasScaling Scaling
    {
        get => _scaling;
        set => _scaling = value;
    }

    /// <summary>Screen pixels per canvas unit.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>True while a screen that has closed still fades out. It has no keys any more, and begins anew when it opens again.</summary>
    public bool IsLeaving
    {
        get => field || Object.Parent?.GetAbove<Canvas>() is { IsLeaving: true };
        set
        {
            field = value;
            if (value)
                Left = null;
        }
    }

    /// <summary>What was selected here when another canvas took the keys.</summary>
    internal SceneObject? Left { get; set; }

    /// <summary>Adds all hits of all canvases at a screen point, topmost first.</summary>
    public static void FindHits(Vector2 screenPoint, List<InterfaceHit> hits)
    {
        for (var i = Shown.Count - 1; i >= 0; i--)
            Shown[i]._content.FindHits(screenPoint, Shown[i], hits);
    }

    /// <summary>The topmost object under a point of the screen.</summary>
    public static SceneObject? FindTopmost(Vector2 screenPoint)
    {
        for (var i = Shown.Count - 1; i >= 0; i--)
            if (Shown[i]._content.FindTopmost(screenPoint) is { } found)
                return found;

        return null;
    }

    /// <summary>The topmost canvas that keeps the pointer from everything below it; null in the open world.</summary>
    internal static Canvas? FindCover()
    {
        for (var i = Shown.Count - 1; i >= 0; i--)
            if (Shown[i]._content.CoversScreen() && !Shown[i].IsLeaving)
                return Shown[i];

        return null;
    }

    internal bool IsBelow(Canvas other) => Shown.IndexOf(this) < Shown.IndexOf(other);

    /// <summary>
    /// Brings all sizes and layouts up to date at once, for code that needs them before the next drawing.
    /// </summary>
    public static void LayOut()
    {
        FollowStructure();
        foreach (var canvas in Shown)
            canvas.FitScreen();
        if (!Layout.TakeRequest())
            return;

        foreach (var canvas in Shown)
            canvas._content.RunLayouts();
        Layout.TakeRequest();
    }

    /// <summary>Prepares everything that the next drawing shows.</summary>
    internal static void LayOutAll()
    {
        FollowStructure();
        foreach (var canvas in Shown)
            canvas._content.ShowStates();
        LayOut();
        foreach (var canvas in Shown)
            canvas._content.Prepare();
    }

    internal static void CollectWidgets(List<Selectable> widgets)
    {
        foreach (var canvas in Shown)
            widgets.AddRange(canvas._content.Widgets);
    }

    /// <summary>Draws every active canvas in its sorting order; called after the cameras.</summary>
    internal static void DrawAll(Batch batch)
    {
        foreach (var canvas in Shown)
            canvas._content.Draw(batch);
    }

    internal static void BuildAllMeshes() => Shown.ForEach(static canvas => canvas._content.BuildMeshes());

    protected override void OnCreated() => FitScreen();

    protected override void OnEnabled() => Shown.Add(this);

    protected override void OnDisabled() => Shown.Remove(this);

    private static void FollowStructure()
    {
        if (_knownStructure == Steps.InterfaceVersion)
            return;

        _knownStructure = Steps.InterfaceVersion;
        Layout.Request();
        Sort();
        foreach (var canvas in Shown)
            canvas._content.Collect(canvas);
    }

    /// <summary>Sorts by sorting order, then hierarchy order. An insertion sort, because the list is short and nearly sorted.</summary>
    private static void Sort()
    {
        for (var i = 1; i < Shown.Count; i++)
        {
            var canvas = Shown[i];
            var place = i;
            for (; place > 0 && IsBefore(canvas, Shown[place - 1]); place--)
                Shown[place] = Shown[place - 1];
            Shown[place] = canvas;
        }
    }

    private static bool IsBefore(Canvas a, Canvas b) => a._sortingOrder != b._sortingOrder
        ? a._sortingOrder < b._sortingOrder
        : SceneOrder.Compare(a.Object, b.Object) < 0;

    private void FitScreen()
    {
        var outer = Object.Parent?.GetAbove<Canvas>();
        var scale = outer != null ? outer.Scale : _scaling switch
        {
            CanvasScaling.MatchWidth => Screen.Width / _referenceSize.X,
            CanvasScaling.MatchHeight => Screen.Height / _referenceSize.Y,
            _ => Screen.InterfaceScale / 2f,
        };
        if (Scale != scale)
        {
            Scale = scale;
            _content.SetAllDirty();
            Layout.Request();
        }

        if (outer != null)
            return;

        Rect.SizeDelta = Screen.Size / scale;
        if (Rect.Matrix == Matrix3x2.CreateScale(scale) && Rect.Pivot == Vector2.Zero)
            return;

        Rect.Pivot = Vector2.Zero;
        Rect.LocalScale = new Vector2(scale) / (Rect.Parent?.Scale ?? Vector2.One);
        Rect.Position = Vector2.Zero;
    }
}
