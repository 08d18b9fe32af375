namespace Tools;

/// <summary>Creates the managers if they don't exist yet, so it can be placed in every scene.</summary>
public sealed class ManagersHolderChecker : Component
{
    [Authored] private Template _managers = null!;

    protected override void OnCreated()
    {
        if (!ManagersHolder.Instance.Exists())
            _managers.Copy();
    }
}
