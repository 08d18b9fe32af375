/*
 * Connects toggles to settings in InputOptions.Instance: two hand their option to the base
 * constructor, while the third pairs the cursor lock setting with one authored choice.
 */
using InputSystemTools;
using TextTools;
using Tools;
using UITools;

namespace InputTools;

public sealed class AlwaysUseVirtualKeyboardOptionToggle() : OptionToggle(InputOptions.Instance.AlwaysUseVirtualKeyboard);

public sealed class DisplayKeyboardHintOptionToggle() : OptionToggle(InputOptions.Instance.DisplayKeyboardHints);

public sealed class CursorLockModeOptionToggle : OptionChoiceToggle
{
    [Authored] private InputOptions.CursorLock _lock;

    protected override IntOption Option => InputOptions.Instance.CursorLockedStatus;

    protected override int Choice => (int)_lock;
}
