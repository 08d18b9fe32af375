/*
 * Small actions on scene objects, run when a trigger calls them: showing, hiding, switching,
 * moving back and instantiating. Each component works alone on its authored objects and ignores
 * the source it is given. Most act at once and keep no state. The two that reset positions record
 * them on creation, so they return objects to where they stood at that moment.
 */
namespace Tools;

public sealed class ObjectEnabler : Component, ITriggerable
{
    [Authored] private SceneObject _gameObject = null!;

    public void Trigger(SceneObject? source = null) => _gameObject.SetActive(true);
}

public sealed class ObjectDisabler : Component, ITriggerable
{
    [Authored] private SceneObject _gameObject = null!;
    [Authored] private bool _delayFrame;

    public void Trigger(SceneObject? source = null)
    {
        // The delayed hiding is tied to this component's lifetime, and the object stays active
        // until the next frame.
        if (_delayFrame)
            After.Frames(1).Subscribe(_ => _gameObject.SetActive(false)).AddTo(this);
        else
            _gameObject.SetActive(false);
    }
}

public sealed class ObjectsEnabler : Component, ITriggerable
{
    [Authored] private SceneObject[] _objects = [];

    public void Trigger(SceneObject? source = null) => Array.ForEach(_objects, static sceneObject => sceneObject.SetActive(true));
}

public sealed class ObjectsDisabler : Component, ITriggerable
{
    [Authored] private SceneObject[] _objects = [];

    public void Trigger(SceneObject? source = null) => Array.ForEach(_objects, static sceneObject => sceneObject.SetActive(false));
}

/// <summary>Hides one object and shows another when triggered.</summary>
public sealed class ObjectSwitcher : Component, ITriggerable
{
    [Authored] private SceneObject _before = null!;
    [Authored] private SceneObject _after = null!;

    public void Trigger(SceneObject? source = null)
    {
        // Hiding comes first, so nothing that reacts to the second object being shown finds the
        // first one still active.
        _before.SetActive(false);
        _after.SetActive(true);
    }
}

/// <summary>Moves an object back to its initial position.</summary>
public sealed class ObjectPositionReseter : Component, ITriggerable
{
    [Authored] private SceneObject _object = null!;

    /// <summary>
    /// Read once on creation; later moves don't change it.
    /// </summary>
    private Vector2 _start;

    public void Trigger(SceneObject? source = null) => _object.Transform.Position = _start;

    protected override void OnCreated() => _start = _object.Transform.Position;
}

/// <summary>Moves objects back to their initial positions.</summary>
public sealed class ObjectsPositionReseter : Component, ITriggerable
{
    [Authored] private SceneObject[] _objects = [];

    /// <summary>
    /// Runs parallel to the authored objects: the start at index i belongs to the object at index
    /// i, so that list must keep its order and length after creation.
    /// </summary>
    private Vector2[] _starts = [];

    public void Trigger(SceneObject? source = null)
    {
        // Before creation the starts are empty, so nothing is moved.
        for (var i = 0; i < _starts.Length; i++)
            _objects[i].Transform.Position = _starts[i];
    }

    protected override void OnCreated() => _starts = Array.ConvertAll(_objects, static sceneObject => sceneObject.Transform.Position);
}

/// <summary>Instantiates a template as a child of its object.</summary>
public sealed class PrefabInstantier : Component, ITriggerable
{
    [Authored] private Template _prefab = null!;

    public void Trigger(SceneObject? source = null) => _prefab.Copy(Object);
}
