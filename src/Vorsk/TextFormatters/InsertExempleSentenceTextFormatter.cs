/*
 * Gives the base class the tag pattern, lookup and audio category for sentences, and extends its
 * description with the meaning.
 */
using TextTools;
using Tools;

/// <summary>"&lt;sentence=12&gt;" becomes the example sentence, and below it what it means.</summary>
public sealed class InsertExempleSentenceTextFormatter : InsertEntryTextFormatter
{
    public const string Pattern = "<sentence=(.*?)>";

    [Authored] private ExempleSentencesDictionary _exempleSentences = null!;

    protected override string TagPattern => Pattern;

    protected override string AudioCategory => "sentence";

    protected override IGameText? Find(string key) => _exempleSentences.Get(key);

    /// <summary>
    /// The cast relies on the entry coming from Find above, which looks only in the sentence
    /// dictionary.
    /// </summary>
    protected override string Describe(IGameText entry) =>
        $"{base.Describe(entry)}<br>{((ExempleSentence)entry).Meaning.WithStyle(TextStyle.Meaning)}";
}
