/*
 * Ties an OptionToggle to the shared JapaneseOptions setting for repeated taps.
 */
using UITools;

namespace Japanese.VirtualKeyboards;

public sealed class FlickKeyboardAllowMultitapingOptionToggle() : OptionToggle(JapaneseOptions.Instance.AllowFlickKeyboardMultiTaping);
