using System.Diagnostics.CodeAnalysis;

namespace Engine2D;

/// <summary>
/// An object in a scene: a name, a transform, components and ordered children. A new object is detached and runs nothing until it
/// is added to an active parent or to a scene.
/// </summary>
public sealed class SceneObject
{
    private readonly List<Component> _components = [];
    private readonly List<SceneObject> _children = [];
    private readonly SceneObject _self;
    private Scene? _scene;

    public SceneObject(string name, bool isInterface = false)
    {
        _self = this;
        Name = name;
        Transform = isInterface ? new RectTransform(this) : new Transform(this);
    }

    public string Name { get; set; }

    /// <summary>One word by which code finds the object; empty for most.</summary>
    public string Tag { get; set; } = "";

    /// <summary>The index of a layer of <see cref="Layers"/>, which cameras and queries filter by.</summary>
    public int Layer { get; set; }

    public Transform Transform { get; }

    /// <summary>The <see cref="RectTransform"/> of an interface object. Throws on a world object.</summary>
    public RectTransform Rect => Transform as RectTransform
        ?? throw new InvalidOperationException($"\"{this.Path()}\" is no interface object: it has no \"rect\".");

    public Scene Scene => _scene ?? throw new InvalidOperationException($"\"{Name}\" is in no scene yet.");

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => _children;

    internal List<SceneObject> ChildList => _children;

    public IReadOnlyList<Component> Components => _components;

    public bool IsDestroyed { get; private set; }

    /// <summary>The object's own flag; see <see cref="SetActive"/>.</summary>
    public bool ActiveSelf { get; private set; } = true;

    /// <summary>True when the object and all its ancestors are active in a loaded scene.</summary>
    public bool ActiveInHierarchy { get; private set; }

    /// <summary>The index among its siblings, including inactive ones. Setting it reorders them.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings)
                return;

            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Steps.OrderChanged(this);
        }
    }

    private bool ShouldBeActive => ActiveSelf && !IsDestroyed && (Parent?.ActiveInHierarchy ?? _scene is { IsOpen: true });

    private List<SceneObject>? Siblings => Parent?._children ?? _scene?.RootList;

    public void SetActive(bool active)
    {
        if (ActiveSelf == active)
            return;

        ActiveSelf = active;
        RefreshActive();
    }

    /// <summary>Adds a component and, on an active object, creates and enables it inside the call.</summary>
    public T AddComponent<T>() where T : Component, new() => (T)AddComponent(new T());

    public Component AddComponent(Component component)
    {
        component.Object = this;
        _components.Add(component);
        Steps.OrderChanged(this);
        if (ActiveInHierarchy)
        {
            component.RunCreated();
            component.RefreshRunning();
        }

        return component;
    }

    /// <summary>
    /// Reparents the object, or makes it a root of its scene if <paramref name="parent"/> is null. Keeps either its world or its
    /// local placement.
    /// </summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlacement = true)
    {
        if (Parent == parent && (parent != null || _scene != null))
            return;

        if (parent?.IsWithin(this) == true)
            throw new InvalidOperationException($"\"{Name}\" can't be put below itself.");

        var scene = parent != null ? parent._scene : _scene;
        Transform.Reparent(keepWorldPlacement, () => Move(parent, scene));
        RefreshActive();
    }

    /// <summary>True for the object itself and all its descendants.</summary>
    public bool IsWithin(SceneObject ancestor)
    {
        for (var at = this; at != null; at = at.Parent)
            if (at == ancestor)
                return true;

        return false;
    }

    /// <summary>Makes the object a root of the scene, which activates it if the scene is open.</summary>
    public void MoveToScene(Scene scene)
    {
        if (_scene == scene && Parent == null)
            return;

        Transform.Reparent(keepWorldPlacement: true, () => Move(null, scene));
        RefreshActive();
    }

    /// <summary>Keeps the object, with its root, when another scene takes the place of this one.</summary>
    public void SurviveSceneLoads() => Root.MoveToScene(Scenes.Surviving);

    public SceneObject Root
    {
        get
        {
            var root = this;
            while (root.Parent != null)
                root = root.Parent;
            return root;
        }
    }

    /// <summary>Destroys the object and its descendants at the end of the frame.</summary>
    public void Destroy() => Steps.MarkDestroyed(this);

    /// <summary>Destroys the object and its descendants immediately.</summary>
    public void DestroyNow()
    {
        if (IsDestroyed)
            return;

        var doomed = Steps.Rent();
        CollectComponents(doomed);
        foreach (var component in doomed)
            component.StopRunning();
        foreach (var component in doomed)
            component.RunDestroyed();
        Steps.Return(doomed);

        Siblings?.Remove(this);
        Parent = null;
        MarkGone();
        Steps.OrderChanged(this);
    }

    /// <summary>Updates the subtree to match its active flags.</summary>
    internal void RefreshActive() => RefreshActive(new ReadOnlySpan<SceneObject>(in _self));

    /// <summary>
    /// Updates several subtrees together: every <see cref="Component.OnCreated"/> runs before the first
    /// <see cref="Component.OnEnabled"/>.
    /// </summary>
    internal static void RefreshActive(ReadOnlySpan<SceneObject> objects)
    {
        var changed = Steps.Rent();
        foreach (var sceneObject in objects)
        {
            var active = sceneObject.ShouldBeActive;
            if (sceneObject.ActiveInHierarchy == active)
                continue;

            sceneObject.SwitchHierarchy(active, changed);
            Steps.OrderChanged(sceneObject);
        }

        foreach (var component in changed)
            if (component.Object.ActiveInHierarchy)
                component.RunCreated();
        foreach (var component in changed)
        {
            component.RefreshRunning();
            if (!component.Object.ActiveInHierarchy)
                Routine.StopAll(component);
        }

        // Report the change again, because code that read the hierarchy in OnEnabled saw only the components enabled by then.
        // World objects can have interface descendants too.
        if (changed.Count > 0)
            foreach (var sceneObject in objects)
                Steps.OrderChanged(sceneObject);
        if (changed.Find(static component => component.Object.Transform is RectTransform) is { } shown)
            Steps.OrderChanged(shown.Object);
        Steps.Return(changed);
    }

    internal void Detach(Component component)
    {
        _components.Remove(component);
        Steps.OrderChanged(this);
    }

    internal void CollectComponents(List<Component> into)
    {
        into.AddRange(_components);
        foreach (var child in _children)
            child.CollectComponents(into);
    }

    private void Move(SceneObject? parent, Scene? scene)
    {
        Siblings?.Remove(this);
        Parent = parent;
        EnterScene(scene);
        Siblings?.Add(this);
        Steps.OrderChanged(this);
    }

    private void EnterScene(Scene? scene)
    {
        _scene = scene;
        foreach (var child in _children)
            child.EnterScene(scene);
    }

    private void SwitchHierarchy(bool active, List<Component> changed)
    {
        ActiveInHierarchy = active;
        changed.AddRange(_components);
        foreach (var child in _children)
            if (child.ActiveSelf && child.ActiveInHierarchy != active)
                child.SwitchHierarchy(active, changed);
    }

    private void MarkGone()
    {
        IsDestroyed = true;
        ActiveInHierarchy = false;
        _scene = null;
        foreach (var child in _children)
            child.MarkGone();
    }
}

/// <summary>Checks that also work on null or destroyed objects.</summary>
public static class ExistenceExtensions
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? sceneObject) => sceneObject is { IsDestroyed: false };

    public static bool Exists([NotNullWhen(true)] this Component? component) => component is { IsDestroyed: false };
}
