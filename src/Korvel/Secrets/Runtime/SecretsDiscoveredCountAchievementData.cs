/*
 * Feeds an achievement with the number of found secrets, read again from the saved data each time
 * a new one is discovered.
 */
using Achievements;

namespace Secrets;

/// <summary>An achievement for a number of found secrets.</summary>
public sealed class SecretsDiscoveredCountAchievementData : AchievementWithProgressData
{
    [Authored] private SecretsSavedDataHolder _savedData = null!;

    public override ReadOnlyReactiveValue<int> CurrentValueProperty => _savedData.OnSecretDiscovered.DeriveOn(GetCurrentValue);

    public override int GetCurrentValue() => _savedData.Count;
}
