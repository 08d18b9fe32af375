/*
 * Ties a dropdown to the stored language option in both directions: a pick writes the language's
 * key, and a change of the option moves the selection. Positions in the dropdown are positions in
 * the language list, so both must keep the same order.
 */
using Tools;
using UITools;

namespace Localization;

/// <summary>The menu of languages.</summary>
public sealed class GameLanguageOptionDropdown : BaseDropdown
{
    [Authored] private LanguageList _languages = null!;

    private static StringOption Choice => LanguageOptions.Instance.Language;

    protected override void OnCreated()
    {
        base.OnCreated();
        SetOptions(_languages.Languages.Select(language => language.DisplayName));
        ShowChoice();
    }

    /// <summary>Sets the dropdown's value before subscribing to it, so that only the player's input changes the option.</summary>
    protected override void OnEnabled()
    {
        Choice.Property.Subscribe(_ => ShowChoice()).AddToEnabled(this);
        _dropdown.Changed.Subscribe(OnDropdownValueChanged).AddToEnabled(this);
    }

    protected override void OnDropdownValueChanged(int value)
    {
        var languages = _languages.Languages;
        if (value >= 0 && value < languages.Length)
            Choice.SetValue(languages[value].Key);
    }

    private void ShowChoice()
    {
        // A key that is not in the list gives -1 and leaves the selection as it was.
        var index = Array.FindIndex(_languages.Languages, language => language.Key == Choice.Value);
        if (index >= 0)
            _dropdown.SetSilently(index);
    }
}
