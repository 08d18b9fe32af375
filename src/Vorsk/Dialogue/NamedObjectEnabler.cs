using Tools;

/// <summary>Shows or hides an object of the scene. It is looked up when it is needed, because the story adds its people one by one.</summary>
public sealed class NamedObjectEnabler : Component, ITriggerable
{
    [Authored] private string _objectName = "";
    [Authored] private bool _enable;

    public void Trigger(SceneObject? source = null) =>
        (Scenes.FindNamed(_objectName) ?? throw new ContentException($"There is no object \"{_objectName}\" in the scene.")).SetActive(_enable);
}
