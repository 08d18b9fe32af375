using Tools;

/// <summary>Shows the request for a rating only in builds whose store has ratings.</summary>
public sealed class AppRatingObjectDisplayer : BuildDependentObject
{
    protected override bool Belongs => Utils.IsProd() && (Utils.IsMobilePlateform(runtime: true) || Utils.IsItchioBuild());
}
