using Tools;

/// <summary>Teaches one point, for example of grammar, with sentences that use it.</summary>
public class SingleTopicLessonData : LessonData, ILessonTopic
{
    [Authored] private string _key = null!;
    [Authored] private GameText _lessonContent = new();
    [Authored] private string[] _exempleSentenceKeys = [];
    [Authored] private ExempleSentencesDictionary _exempleSentenceDictionary = null!;
    [Authored] private bool _isGrammar;

    public override string Key => _key;

    public override string Description => _lessonContent;

    public bool IsGrammar => _isGrammar;

    /// <summary>Null entries are sentences that the game no longer has.</summary>
    public ExempleSentence?[] ExempleSentences => Array.ConvertAll(_exempleSentenceKeys, _exempleSentenceDictionary.Get);
}
