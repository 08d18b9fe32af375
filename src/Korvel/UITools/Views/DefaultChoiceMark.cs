namespace UITools;

/// <summary>Marks its widget while the confirm key would take it, also for players who hold the mouse. Pointing at it selects it.</summary>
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
