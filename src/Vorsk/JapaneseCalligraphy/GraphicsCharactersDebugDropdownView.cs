/*
 * Lists the characters of the chosen mode in a dropdown and passes the selected one to the
 * parent's character container. Start-up and each toggle go through Fill, which rebuilds the list
 * and then calls Apply; a choice in the dropdown calls Apply directly. Both store their choice in
 * an option, from which the next start restores it.
 */
using Japanese;
using Tools;

/// <summary>For developers: browses the strokes of all kana and lesson kanji, and remembers the last selection.</summary>
public sealed class GraphicsCharactersDebugDropdownView : Component
{
    /// <summary>
    /// The numbers are stored in an option and also index the toggles, so both depend on them.
    /// </summary>
    public enum Mode
    {
        Hiragana = 0,
        Katakana = 1,
        Kanji = 2,
    }

    [Authored] private JapaneseWordDictionary _dictionary = null!;

    /// <summary>One for each mode.</summary>
    [Authored] private Toggle[] _toggles = [];

    private IntOption _character = null!;
    private IntOption _mode = null!;
    private Dropdown _dropdown = null!;
    private string[] _entries = [];

    protected override void OnStarted()
    {
        (_character, _mode) = (new IntOption("calligraphyCharacter", 10), new IntOption("kanjiCalligraphyMode", (int)Mode.Kanji));
        _dropdown = this.Get<Dropdown>()!;
        _toggles.ElementAtOrDefault(_mode.Value)?.SetSilently(true);
        Fill((Mode)_mode.Value);
        _dropdown.Changed.Subscribe(Apply).AddTo(this);
        foreach (var (mode, toggle) in _toggles.Index())
            toggle.Changed.Where(static isOn => isOn).Subscribe(_ => Fill((Mode)mode)).AddTo(this);
    }

    private void Fill(Mode mode)
    {
        // Set before Apply runs, which reads it to choose between Kanji and Kana.
        _mode.Value = (int)mode;
        _entries = mode == Mode.Kanji
            ? [.. _dictionary.GetValues().Where(static word => !word.IsNotInLesson).SelectMany(static word => word.Word.Word).Where(static c => c.IsKanji()).Distinct().Select(char.ToString)]
            : [.. KanaChartConstants.GetChart(mode == Mode.Hiragana).SelectMany(static row => row).Where(static kana => kana.Length > 0)];
        // The position is shared by all modes, so it may exceed a shorter list: 300 in a list of
        // 200 becomes 199.
        var selected = Math.Clamp(_character.Value, 0, _entries.Length - 1);
        _dropdown.SetOptions(_entries);
        _dropdown.Value = selected;
        Apply(selected);
    }

    private void Apply(int entry)
    {
        _character.Value = entry;
        this.GetAbove<JapaneseCharacterDataContainer>()!.SetValue(_mode.Value == (int)Mode.Kanji ? new Kanji(_entries[entry]) : new Kana(_entries[entry]));
    }
}
