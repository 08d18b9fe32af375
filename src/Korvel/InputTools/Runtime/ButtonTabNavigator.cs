/*
 * Clicks the next usable tab button each time its action is performed, wrapping at the end.
 */
using InputSystemTools;
using UITools;

namespace InputTools;

/// <summary>Lets an action cycle through the tab buttons of a screen.</summary>
public sealed class ButtonTabNavigator : ActionMapper, IButtonSelector
{
    [Authored] private InputAction _tabNavigationAction = null!;
    [Authored] private Button[] _buttons = [];

    private int _currentSelectedButtonIndex;

    public override InputAction ActionRef => _tabNavigationAction;

    public Button[] Buttons => _buttons;

    /// <summary>
    /// An unknown button gives -1, so the next step starts at index 0.
    /// </summary>
    public void Select(Button button) => _currentSelectedButtonIndex = Array.IndexOf(_buttons, button);

    protected override bool OnPerformed()
    {
        // Also stops on an empty array, where the modulo below would divide by zero.
        if (!Array.Exists(_buttons, static button => button.IsClickableAndInteractable()))
            return false;

        // With three buttons, index 2 is followed by (2 + 1) % 3 = 0.
        do
            _currentSelectedButtonIndex = (_currentSelectedButtonIndex + 1) % _buttons.Length;
        while (!_buttons[_currentSelectedButtonIndex].IsActiveAndInteractable());
        _buttons[_currentSelectedButtonIndex].Click();
        return true;
    }
}
