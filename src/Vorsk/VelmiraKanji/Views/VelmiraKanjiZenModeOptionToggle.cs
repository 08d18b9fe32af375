/*
 * Passes the shared Zen mode option to the base toggle.
 */
using UITools;

namespace VelmiraKanji.Views;

public sealed class VelmiraKanjiZenModeOptionToggle() : OptionToggle(VelmiraKanjiOptions.Instance.ZenMode);
