using Tools;

/// <summary>Teaches the words of one group of one prefecture.</summary>
public sealed class WordLessonData : LessonData, IPrefectureAndGroup
{
    [Authored] private int _prefecture;
    [Authored] private int _group;
    [Authored] private bool _hasGrammar;
    /// <summary>The text of the page that explains the grammar.</summary>
    [Authored] private Optional<GameText> _lessonContent;
    /// <summary>No word has a page of its own between the exercises.</summary>
    [Authored] private bool _skipWordPages;

    public override string Key => GetKey(Prefecture, Group);

    public override string Description => GetExplanation();

    public int Prefecture => _prefecture;

    public int Group => _group;

    public bool HasGrammar => _hasGrammar;

    public bool HasExplanation => _lessonContent.Enabled;

    public bool SkipWordPages => _skipWordPages;

    public static string GetKey(int prefecture, int group) => $"p{prefecture}g{group}";

    public string GetExplanation() => HasExplanation ? _lessonContent.Value : "";
}
