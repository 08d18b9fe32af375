namespace Tools;

/// <summary>Something that follows or watches an object, which may be chosen late.</summary>
public interface ITargetSetter
{
    SceneObject? Target { get; }

    void SetTarget(SceneObject? target);
}
