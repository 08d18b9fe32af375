namespace DevConsole;

/// <summary>Creates the developer console when the scene starts.</summary>
public sealed class DevConsoleInitializer : Component
{
    protected override void OnStarted() => DevConsoleManager.Instance?.Init();
}
