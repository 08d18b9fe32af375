using Minigames;
using TextTools;
using Tools;
using UITools;

namespace VelmiraKanji.Views;

// What surrounds the cards.

public sealed class VelmiraKanjiZenModeOptionToggle() : OptionToggle(VelmiraKanjiOptions.Instance.ZenMode);
