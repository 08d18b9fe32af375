/*
 * Flattens the object tree under a canvas into lists, then draws and hit-tests from them without
 * walking the tree again. Collect comes first: it stores graphics in drawing order and links each
 * by index to its innermost group and mask, which link to the ones around them. Prepare then
 * resolves these chains into an opacity, a pointer flag and a screen window, so that Draw and the
 * hit tests need no climbing and see values as old as the last Prepare. Later entries lie on top,
 * which is why the searches for hits run backwards.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>
/// The graphics of a canvas in hierarchy order, with the groups and masks that contain each. The lists are rebuilt only when
/// objects are added, removed or reordered.
/// </summary>
internal sealed class CanvasContent
{
    private readonly List<Entry> _entries = [];
    private readonly List<GroupEntry> _groups = [];
    private readonly List<MaskEntry> _masks = [];
    private readonly List<Layout> _layouts = [];
    private readonly List<Selectable> _widgets = [];

    /// <summary>
    /// Group and Mask are indices into _groups and _masks, where 0 means none.
    /// </summary>
    private record struct Entry(Graphic Graphic, int Group, int Mask);

    /// <summary>
    /// Alpha and BlocksPointer include the outer groups once Prepare has run; until then they are 1
    /// and true.
    /// </summary>
    private record struct GroupEntry(CanvasGroup? Group, int Outer, float Alpha, bool BlocksPointer);

    private record struct MaskEntry(Mask? Mask, int Outer, Area Window);

    public void Collect(Canvas canvas)
    {
        _entries.Clear();
        _groups.Clear();
        _masks.Clear();
        _layouts.Clear();
        _widgets.Clear();
        // Index 0 stands for no group and no mask, so outermost entries have something to point
        // at. Prepare skips it.
        _groups.Add(new GroupEntry(null, 0, 1, true));
        _masks.Add(new MaskEntry(null, 0, default));
        // A nested canvas still fades and clips with what encloses it, so its ancestors' groups
        // and masks are added first.
        var (group, mask) = CollectAbove(canvas.Object.Parent);
        Collect(canvas.Object, group, mask, canvas);
    }

    public IReadOnlyList<Selectable> Widgets => _widgets;

    public void SetAllDirty()
    {
        foreach (var entry in _entries)
            entry.Graphic.SetDirty();
    }

    public void ShowStates()
    {
        // Widgets may have stopped running since the last Collect. Collecting again inside this
        // loop would change the list and make the loop throw.
        foreach (var widget in _widgets)
            if (widget.IsRunning)
                widget.ShowState();
    }

    /// <summary>Places the children of all layouts, outer ones first, because inner ones follow their size.</summary>
    public void RunLayouts()
    {
        foreach (var layout in _layouts)
            if (layout.IsRunning)
                layout.Run();
    }

    /// <summary>Resolves groups and masks, outer ones first, and rebuilds the meshes that changed.</summary>
    public void Prepare()
    {
        // Outer groups are added before inner ones, so their values are final when read here. The
        // loop writes through references into the list's storage, so nothing may be added or
        // removed meanwhile. A group of 0.5 inside another of 0.5 ends at 0.25.
        foreach (ref var entry in CollectionsMarshal.AsSpan(_groups)[1..])
        {
            var outer = _groups[entry.Outer];
            entry.Alpha = outer.Alpha * Math.Clamp(entry.Group!.Alpha, 0, 1);
            entry.BlocksPointer = outer.BlocksPointer && entry.Group.BlocksPointer;
        }

        foreach (ref var entry in CollectionsMarshal.AsSpan(_masks)[1..])
        {
            var window = ScreenArea(entry.Mask!.Rect, entry.Mask.Padding.Shrink(entry.Mask.Rect.Area));
            // Entry 0 has only a default window, which is no real limit, so an outermost mask
            // keeps its own.
            entry.Window = entry.Outer == 0 ? window : Intersect(window, _masks[entry.Outer].Window);
        }

        foreach (var entry in _entries)
            entry.Graphic.GetMesh();
    }

    public void Draw(Batch batch)
    {
        foreach (ref readonly var entry in CollectionsMarshal.AsSpan(_entries))
        {
            var alpha = _groups[entry.Group].Alpha;
            var mask = _masks[entry.Mask];
            // Skips what can't be seen before its mesh is requested: fully transparent groups and
            // masks whose window is empty.
            if (alpha == 0 || (mask.Mask != null && (mask.Window.Width <= 0 || mask.Window.Height <= 0)))
                continue;

            var graphic = entry.Graphic;
            batch.Draw(
                graphic.GetMesh(),
                OnWholePixels(graphic.Rect),
                new Color(Color.White, alpha),
                graphic.Material,
                mask.Mask == null ? null : mask.Window);
        }
    }

    /// <summary>Builds the meshes that <see cref="Draw"/> would build, without a graphics device.</summary>
    public void BuildMeshes()
    {
        // Only opacity is checked here, so graphics behind an empty mask window are built too.
        foreach (var entry in _entries)
            if (_groups[entry.Group].Alpha > 0)
                entry.Graphic.GetMesh();
    }

    public void FindHits(Vector2 screenPoint, Canvas canvas, List<InterfaceHit> hits)
    {
        // Adds hits from the topmost down; the index in the list serves as the depth.
        for (var i = _entries.Count - 1; i >= 0; i--)
            if (IsHit(_entries[i], screenPoint))
                hits.Add(new InterfaceHit(_entries[i].Graphic.Object, canvas, i));
    }

    public SceneObject? FindTopmost(Vector2 screenPoint)
    {
        for (var i = _entries.Count - 1; i >= 0; i--)
            if (IsHit(_entries[i], screenPoint))
                return _entries[i].Graphic.Object;

        return null;
    }

    /// <summary>True if one graphic keeps the pointer from the whole screen. A panel that shakes still does.</summary>
    public bool CoversScreen()
    {
        // On a screen of 1600 by 800 the points are (100, 50) and (1500, 750). The same graphic
        // must be hit at both; two panels that each cover one corner don't count.
        var margin = Screen.Size / 16;
        foreach (ref readonly var entry in CollectionsMarshal.AsSpan(_entries))
            if (IsHit(entry, margin) && IsHit(entry, Screen.Size - margin))
                return true;

        return false;
    }

    private bool IsHit(in Entry entry, Vector2 screenPoint)
    {
        var graphic = entry.Graphic;
        // Opacity isn't tested, so invisible graphics can still be hit. The determinant comes
        // before FromWorld, because a rectangle scaled to zero has no inverse to map the point
        // with.
        return graphic.BlocksPointer
            && graphic.IsRunning
            && _groups[entry.Group].BlocksPointer
            && (entry.Mask == 0 || _masks[entry.Mask].Window.Contains(screenPoint))
            && graphic.Rect.Matrix.GetDeterminant() != 0
            && graphic.IsHit(graphic.Rect.FromWorld(screenPoint));
    }

    private void Collect(SceneObject sceneObject, int group, int mask, Canvas canvas)
    {
        // A nested running canvas ends the walk here, together with its descendants. The canvas
        // being collected must pass this test itself.
        if (sceneObject != canvas.Object && Running<Canvas>(sceneObject) != null)
            return;
        // The object's own group applies to its own graphics, so it is added before them. The
        // index is a by-value parameter, so siblings keep the outer one.
        if (Running<CanvasGroup>(sceneObject) is { } ownGroup)
            group = Add(ownGroup, group);

        var components = sceneObject.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Graphic { IsRunning: true } graphic)
                _entries.Add(new Entry(graphic, group, mask));

        if (Running<Selectable>(sceneObject) is { } widget)
            _widgets.Add(widget);
        if (Running<Layout>(sceneObject) is { } layout)
            _layouts.Add(layout);
        // Added after the object's own graphics, so a mask clips its descendants but not the
        // graphics beside it on the same object.
        if (Running<Mask>(sceneObject) is { } ownMask)
            mask = Add(ownMask, mask);
        var children = sceneObject.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[i].ActiveInHierarchy)
                Collect(children[i], group, mask, canvas);
    }

    /// <summary>Collects the groups and masks that enclose a nested canvas.</summary>
    private (int Group, int Mask) CollectAbove(SceneObject? above)
    {
        if (above == null)
            return (0, 0);

        // Climbs to the root before adding anything, which keeps outer entries ahead of inner ones
        // as Prepare requires.
        var (group, mask) = CollectAbove(above.Parent);
        if (Running<CanvasGroup>(above) is { } ownGroup)
            group = Add(ownGroup, group);
        if (Running<Mask>(above) is { } ownMask)
            mask = Add(ownMask, mask);
        return (group, mask);
    }

    private static T? Running<T>(SceneObject sceneObject) where T : Component
    {
        var components = sceneObject.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T { IsRunning: true } found)
                return found;

        return null;
    }

    private int Add(CanvasGroup group, int outer)
    {
        _groups.Add(new GroupEntry(group, outer, 1, true));
        return _groups.Count - 1;
    }

    private int Add(Mask mask, int outer)
    {
        _masks.Add(new MaskEntry(mask, outer, default));
        return _masks.Count - 1;
    }

    /// <summary>The rectangle's matrix, shifted so that its lower left corner lies on a whole pixel.</summary>
    private static Matrix3x2 OnWholePixels(RectTransform rect)
    {
        // A corner at 10.3 moves to 10 and one at 10.6 to 11. Only the translation changes, so
        // size and rotation stay as they are.
        var matrix = rect.Matrix;
        var corner = Transform.Apply(matrix, rect.Area.Min);
        matrix.M31 += Round(corner.X) - corner.X;
        matrix.M32 += Round(corner.Y) - corner.Y;
        return matrix;
    }

    private static Area ScreenArea(RectTransform rect, Area area)
    {
        // With a negative scale the corners swap sides, so the smaller and larger coordinates are
        // sorted out again.
        var a = rect.ToWorld(area.Min);
        var b = rect.ToWorld(area.Max);
        var min = Vector2.Min(a, b);
        var max = Vector2.Max(a, b);
        return Area.Between(new Vector2(Round(min.X), Round(min.Y)), new Vector2(Round(max.X), Round(max.Y)));
    }

    private static Area Intersect(Area a, Area b) => Area.Between(Vector2.Max(a.Min, b.Min), Vector2.Min(a.Max, b.Max));

    /// <summary>Rounds halves up, including values just under a half because of floating-point error.</summary>
    private static float Round(float value) => MathF.Floor(value + 0.501f);
}
