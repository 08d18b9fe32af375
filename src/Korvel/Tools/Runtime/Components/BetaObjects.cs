namespace Tools;

/// <summary>Takes its object out of every build that is no beta.</summary>
public sealed class BetaOnlyObject : Component
{
    protected override void OnCreated()
    {
        if (!Utils.IsBeta())
            Object.Destroy();
    }
}

/// <summary>Takes its object out of a beta.</summary>
public sealed class NonBetaOnlyDisplayer : Component
{
    protected override void OnCreated()
    {
        if (Utils.IsBeta())
            Object.Destroy();
    }
}
