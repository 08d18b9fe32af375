namespace Tools;

/// <summary>Removes its object unless the build defines DEV.</summary>
public sealed class DevelopmentControls : Component
{
#if !DEV
    protected override void OnCreated() => Object.Destroy();
#endif
}
