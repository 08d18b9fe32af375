/*
 * Decides once, on creation, whether an object stays. OnCreated of the base class reads Belongs
 * and calls Remove if it is false, so a subclass only states its condition, and a later change of
 * that condition has no effect. Remove uses Destroy by default; the subclasses of
 * PlatformDependentObject get DestroyNow instead.
 */
namespace Tools;

/// <summary>Removes its object from builds and platforms where it does not belong.</summary>
public abstract class BuildDependentObject : Component
{
    protected abstract bool Belongs { get; }

    protected override void OnCreated()
    {
        if (!Belongs)
            Remove();
    }

    protected virtual void Remove() => Object.Destroy();
}

/// <summary>Checks the platform, and removes the object before its other components can run.</summary>
public abstract class PlatformDependentObject : BuildDependentObject
{
    [Authored] protected bool _runtime = true;

    protected override void Remove() => Object.DestroyNow();
}

public sealed class DebugObject : BuildDependentObject
{
    protected override bool Belongs => Utils.IsDev();
}

public sealed class EditorOnlyObject : BuildDependentObject
{
    protected override bool Belongs => Utils.IsEditor(true);
}

public sealed class OnlyInProductionObject : BuildDependentObject
{
    protected override bool Belongs => Utils.IsProd();
}

public sealed class BetaOnlyObject : BuildDependentObject
{
    protected override bool Belongs => Utils.IsBeta();
}

public sealed class NonBetaOnlyDisplayer : BuildDependentObject
{
    protected override bool Belongs => !Utils.IsBeta();
}

public sealed class DestroyIfSteam : BuildDependentObject
{
    protected override bool Belongs => !Utils.IsSteamBuild();
}

public sealed class CloudSaveOnlyDisplayer : BuildDependentObject
{
    protected override bool Belongs => Utils.IsCloudSaveImplemented();
}

public sealed class HideObjectInIOSProduction : BuildDependentObject
{
    /// <summary>
    /// Declared here because this class derives directly from BuildDependentObject, so its object
    /// also goes through Destroy and not DestroyNow.
    /// </summary>
    [Authored] private bool _runtime = true;

    /// <summary>
    /// False only where production and iOS coincide: a production build elsewhere keeps the object,
    /// and so does an iOS build that is not production.
    /// </summary>
    protected override bool Belongs => !Utils.IsProd() || !Utils.IsIOS(_runtime);
}

public sealed class MobileOnlyObject : PlatformDependentObject
{
    [Authored] private bool _allowAlsoOnWebGL;

    /// <summary>
    /// With the flag off, the mobile check alone decides.
    /// </summary>
    protected override bool Belongs => Utils.IsMobilePlateform(_runtime) || (_allowAlsoOnWebGL && Utils.IsWebGL(_runtime));
}

public sealed class NotMobileObject : PlatformDependentObject
{
    protected override bool Belongs => !Utils.IsMobilePlateform(_runtime);
}

public sealed class StandaloneOnlyObject : PlatformDependentObject
{
    protected override bool Belongs => Utils.IsStandalone(_runtime);
}
