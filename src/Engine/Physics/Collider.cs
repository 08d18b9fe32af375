namespace Engine2D;

/// <summary>The shape with which an object blocks others or notices them.</summary>
public abstract class Collider : Component
{
    [Authored] private bool _isTrigger;

    public bool IsTrigger
    {
        get => _isTrigger;
        set => _isTrigger = value;
    }
}
