/*
 * Activates one of two keyboard objects, and deactivates the other, by comparing the current
 * language with an authored one.
 */
using Tools;

namespace Localization;

/// <summary>Switches the on-screen keyboard to the French layout for French players.</summary>
public sealed class KeyboardLayoutSwitcher : Component
{
    [Authored] private Language _french = null!;
    [Authored] private LanguageVariable _currentLanguage = null!;
    [Authored] private SceneObject _defaultKeyboard = null!;
    [Authored] private SceneObject _azertyKeyboard = null!;

    protected override void OnEnabled()
    {
        // Read only on enabling, so a later change of language shows at the next enabling.
        var isFrench = _currentLanguage.Value == _french;
        _azertyKeyboard.SetActive(isFrench);
        _defaultKeyboard.SetActive(!isFrench);
    }
}
