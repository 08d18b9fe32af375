using Tools;

/// <summary>Keeps the request for a rating to the builds whose store has ratings that count.</summary>
public sealed class AppRatingObjectDisplayer : BuildDependentObject
{
    protected override bool Belongs => Utils.IsProd() && (Utils.IsMobilePlateform(runtime: true) || Utils.IsItchioBuild());
}
