using Tools;

/// <summary>Shows or hides a scene object by name. The name is looked up on each trigger, because story characters are added one by one.</summary>
public sealed class NamedObjectEnabler : Component, ITriggerable
{
    [Authored] private string _objectName = "";
    [Authored] private bool _enable;

    public void Trigger(SceneObject? source = null) =>
        (Scenes.FindNamed(_objectName) ?? throw new ContentException($"There is no object \"{_objectName}\" in the scene.")).SetActive(_enable);
}
