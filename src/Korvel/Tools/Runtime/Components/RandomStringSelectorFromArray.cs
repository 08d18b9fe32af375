/*
 * Draws one random string from the authored array, or null when it is empty.
 */
namespace Tools;

public sealed class RandomStringSelectorFromArray : Component, IStringSelector
{
    [Authored] private StringArrayDataHolder _data = null!;

    public string? SelectString() => _data.Value.PickOneRandomElement();
}
