namespace UITools;

/// <summary>Marks its widget while the confirm key would activate it, even for mouse players. Hovering the widget focuses it.</summary>
public sealed class DefaultChoiceMark : Component
{
    [Authored] private SceneObject _mark = null!;

    protected override void OnLateUpdate()
    {
        if (Focus.Highlighted?.Object == Object)
            Focus.Select(Object);
        _mark.SetActive(Focus.Selected == Object);
    }
}
