/*
 * Writes the number of found secrets each time it is enabled; later discoveries show at the next
 * enabling.
 */
using System.Globalization;
using TextTools;

namespace Secrets;

public sealed class SecretDiscoveredCountView : BasicText
{
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;

    protected override void OnEnabled() => SetText(_secretSavedData.Count.ToString(CultureInfo.InvariantCulture));
}
