namespace Tools;

/// <summary>Removes its object from the game that players get. A build with the constant DEV keeps it.</summary>
public sealed class DevelopmentControls : Component
{
#if !DEV
    protected override void OnCreated() => Object.Destroy();
#endif
}
