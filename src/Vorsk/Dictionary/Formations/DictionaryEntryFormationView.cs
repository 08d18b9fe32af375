/*
 * Follows the word held by a container above it and writes that word's unlocked grammar patterns
 * into one label, one line each and numbered only when there are several.
 */
using Tools;
using UITools;

/// <summary>Shows the word's grammar patterns, if it has any.</summary>
public sealed class DictionaryEntryFormationView : WidgetWithContent
{
    [Authored] private GrammarFormationLocalizer _formationLocalizer = null!;
    [Authored] private GrammarFormationDictionary _grammarFormations = null!;
    [Authored] private Label _text = null!;

    protected override void OnStarted() => this.ListenAbove<DictionaryEntry>().Subscribe(ShowFormationsOf).AddTo(this);

    private void ShowFormationsOf(DictionaryEntry? entry)
    {
        // Null (no word, or one without patterns) becomes empty here, so entry is not null when a
        // pattern is formatted.
        var formations = _grammarFormations.GetUnlockedFormations(entry) ?? [];
        Show(formations.Length > 0);
        if (formations.Length > 0)
            _text.Text = string.Concat(formations.Select((formation, i) =>
                (formations.Length > 1 ? $"{i + 1}. " : "") + _formationLocalizer.Format(formation.Formation, entry!) + "\n"));
    }
}
