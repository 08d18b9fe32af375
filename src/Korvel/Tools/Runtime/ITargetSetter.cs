namespace Tools;

/// <summary>A component whose target object can be set at run time.</summary>
public interface ITargetSetter
{
    SceneObject? Target { get; }

    void SetTarget(SceneObject? target);
}
