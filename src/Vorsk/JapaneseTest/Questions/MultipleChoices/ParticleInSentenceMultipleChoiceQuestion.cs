using Tools;

/// <summary>Which particle is missing in the sentence?</summary>
public sealed class ParticleInSentenceMultipleChoiceQuestion(
    int nAnswers, DictionaryEntry entry, DictionaryEntry[] candidates, ExempleSentence exempleSentence, JapaneseWordsDictionaries dictionaries)
    : WordInSentenceQuestion(
        new TextQuestionWithHintStatement(
            WordQuestionUtils.ReplaceWordWithPlaceholderInSentence(entry, exempleSentence.Sentence, dictionaries), exempleSentence.Meaning),
        new MultipleChoiceAnswer(GetChoices(nAnswers, entry, candidates), entry.Reading),
        entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), exempleSentence)
{
    public override string DescriptionKey => TestDescriptions.Particle;

    public static string[] GetChoices(int nAnswers, DictionaryEntry entry, DictionaryEntry[] candidates)
    {
        var choices = WordSimilarityFinderUtils.GetCandidatesForParticleQuestion(entry, candidates)
            .Select(static particle => particle.Word.Word)
            .Distinct()
            .PickNRandomElements(nAnswers - 1);
        choices.Add(entry.Word);
        choices.Shuffle();
        return [.. choices];
    }
}
