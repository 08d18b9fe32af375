using Tools;

namespace PlayFabHelper;

/// <summary>Removes its object from a game for which "online.json" names no backend.</summary>
public sealed class PlayFabOnlyDisplayer : BuildDependentObject
{
    protected override bool Belongs => PlayFabManager.IsSetUp;
}
