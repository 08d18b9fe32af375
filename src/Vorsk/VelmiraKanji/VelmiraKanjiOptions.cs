/*
 * Holds the card game's own zen mode option and supplies it to the zen mode setter as its switch.
 */
using Minigames;
using Tools;

namespace VelmiraKanji;

public sealed class VelmiraKanjiOptions : LazySingleton<VelmiraKanjiOptions>
{
    public readonly BoolOption ZenMode = new("velmiraKanjiZen", false);
}

public sealed class VelmiraKanjiZenModeSetter : ZenModeSetter
{
    protected override ReadOnlyReactiveValue<bool> IsEnabledProperty => VelmiraKanjiOptions.Instance.ZenMode.Property;
}
