/*
 * Turns the lesson of the nearest parent container into text: its title, the current explanation
 * step as rows, a summary of what it teaches, and its number of words. Each view subscribes to the
 * lesson and rebuilds its output from scratch when a new value arrives. Explanations pass through
 * ExplanationLine, one step at a time for the rows and whole for the summary, while the summary
 * and the word count look their words up in JapaneseWordDictionary.
 */
using System.Text;
using Localization;
using TextTools;
using Tools;

// Text views of the lesson in the nearest parent container.

public sealed class LessonTitleText : BasicText
{
    /// <summary>
    /// A null lesson empties the title, so that the previous one does not stay on screen.
    /// </summary>
    protected override void OnStarted() =>
        this.ListenAbove<LessonData>().AgainInNewLanguage().Subscribe(lesson => SetText(lesson?.Title ?? "")).AddTo(this);
}

/// <summary>Lays out the current step of the explanation as child rows, one for each rule and each example.</summary>
public sealed class LessonDescriptionText : Component
{
    [Authored] private Template _rule = null!;
    /// <summary>Has two labels: for the Japanese, and for its reading and meaning.</summary>
    [Authored] private Template _example = null!;

    private readonly List<SceneObject> _rows = [];

    /// <summary>
    /// A change of either the lesson or the step rebuilds the rows, and a null lesson counts as an
    /// empty explanation.
    /// </summary>
    protected override void OnEnabled() => this.ListenAbove<LessonData>()
        .CombineLatest(this.GetAbove<LessonDataContainer>()!.ExplanationStep, static (lesson, step) => (Text: lesson?.Description ?? "", Step: step))
        .Subscribe(page => Show(page.Text, page.Step))
        .AddToEnabled(this);

    private void Show(string explanation, int step)
    {
        // The old rows go first, and the list is cleared with them so that the next call does not
        // destroy them twice.
        _rows.ForEach(static row => row.DestroyNow());
        _rows.Clear();
        foreach (var line in ExplanationLine.ParseStep(explanation, step))
        {
            // Null notes mark a rule. A list of notes, even an empty one, makes an example.
            var row = (line.Notes == null ? _rule : _example).Copy(Object);
            _rows.Add(row);
            // The labels are taken by position, so the rule template needs at least one and the
            // example template at least two.
            var labels = row.GetAllBelow<Label>(includeInactive: true);
            labels[0].Text = line.Text;
            if (line.Notes != null)
                labels[1].Text = string.Join("<br>", line.Notes);
        }
    }
}

/// <summary>Shows everything that the lesson teaches: its explanation, and its words with their meanings.</summary>
public sealed class LessonSummaryTextView : BasicText
{
    private const string Indent = "    ";

    [Authored] private JapaneseWordDictionary _dictionary = null!;
    [Authored] private GrammarFormationDictionary _grammarFormations = null!;
    [Authored] private GrammarFormationLocalizer _formationLocalizer = null!;

    protected override void OnEnabled() =>
        this.ListenAbove<LessonData>().Subscribe(lesson => SetText(GetText(lesson))).AddToEnabled(this);

    private string GetText(LessonData? lesson) => lesson is WordLessonData words ? GetSummary(words) : ExplanationLine.ToText(lesson?.Description ?? "");

    private string GetSummary(WordLessonData lesson)
    {
        var text = new StringBuilder();
        if (lesson.HasExplanation)
            text.Append(ExplanationLine.ToText(lesson.GetExplanation())).Append("\n\n\n");

        // False sorts before true: ordinary words come first, then grammar, then proper nouns,
        // each group by IndexInGroup.
        var words = (_dictionary.GetWordsFromLesson(lesson) ?? [])
            .OrderBy(static word => word.IsProperNoun())
            .ThenBy(static word => word.IsGrammar)
            .ThenBy(static word => word.IndexInGroup);
        foreach (var word in words)
        {
            AppendWord(text, word);
            text.Append("\n\n");
        }

        return text.ToString();
    }

    private void AppendWord(StringBuilder text, DictionaryEntry word)
    {
        text.Append(word.GetText().Bold()).Append(Indent);
        if (!word.Word.IsReadingSameAsWord)
            text.Append(word.Reading.WithStyle(TextStyle.Reading));
        text.Append("<br>");
        text.Append(word.GetMeaning(withNotes: true, withKeyWords: false, skipOneMoreLineForPronunciationWarning: false).WithStyle(TextStyle.Meaning));

        // A word without unlocked formations ends here, without the heading.
        var formations = _grammarFormations.GetUnlockedFormations(word) ?? [];
        if (formations.Length == 0)
            return;

        text.Append("<br><br>").Append(new LocalizedString("Basic/Formation").GetText().Bold().WithStyle(TextStyle.Meaning));
        for (var i = 0; i < formations.Length; i++)
        {
            text.Append("<br>");
            // Numbers appear only from two formations on, as "1. " and "2. "; a single one stands
            // bare.
            if (formations.Length > 1)
                text.Append($"{i + 1}. ".WithStyle(TextStyle.Meaning));
            text.Append(_formationLocalizer.Format(formations[i].Formation, word).WithStyle(TextStyle.Meaning));
        }
    }
}

/// <summary>Shows how many words the lesson teaches.</summary>
public sealed class LessonIndicatorTextView : BasicText
{
    [Authored] private JapaneseWordDictionary _dictionary = null!;

    /// <summary>A text in which "#VALUE" stands for the number; without it the number stands alone.</summary>
    [Authored] private GameText? _caption;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.ListenAbove<LessonData>().WhereNotNull().AgainInNewLanguage().Subscribe(lesson => SetText(GetText(lesson))).AddTo(this);
    }

    /// <summary>
    /// With the caption "#VALUE words" and 12 words this gives "12 words". Words that can't be
    /// found count as 0, and a lesson of another kind gives an empty text.
    /// </summary>
    private string GetText(LessonData lesson) =>
        lesson is WordLessonData words ? (_caption?.ToString() ?? "#VALUE").Replace("#VALUE", $"{_dictionary.GetWordsFromLesson(words)?.Length ?? 0}") : "";
}
