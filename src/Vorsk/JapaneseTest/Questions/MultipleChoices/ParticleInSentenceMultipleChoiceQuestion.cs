/*
 * Builds a question that blanks a particle in a sentence, gives the sentence's meaning as a hint
 * and offers the particle among others. The constructor looks up, by the sentence's key and the
 * particle's reading, which particles fit the gap as well, and GetChoices leaves them out because
 * only entry.Reading is accepted.
 */
using Tools;

/// <summary>Which particle is missing in the sentence?</summary>
public sealed class ParticleInSentenceMultipleChoiceQuestion(
    int nAnswers, DictionaryEntry entry, DictionaryEntry[] candidates, ExempleSentence exempleSentence, JapaneseWordsDictionaries dictionaries)
    : WordInSentenceQuestion(
        new TextQuestionWithHintStatement(
            WordQuestionUtils.ReplaceWordWithPlaceholderInSentence(entry, exempleSentence.Sentence, dictionaries), exempleSentence.Meaning),
        new MultipleChoiceAnswer(GetChoices(nAnswers, entry, candidates, dictionaries.AlsoRight.OfGap(exempleSentence.Key, entry.Reading)), entry.Reading),
        entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), exempleSentence)
{
    public override string DescriptionKey => TestDescriptions.Particle;

    /// <param name="alsoRight">Particles that are right in this sentence too.</param>
    public static string[] GetChoices(int nAnswers, DictionaryEntry entry, DictionaryEntry[] candidates, string[] alsoRight)
    {
        // Except also removes repeated texts. With nAnswers 4, 3 others are requested, which
        // leaves one place for the entry.
        var choices = WordSimilarityFinderUtils.GetCandidatesForParticleQuestion(entry, candidates)
            .Select(static particle => particle.Word.Word)
            .Except(alsoRight)
            .PickNRandomElements(nAnswers - 1);
        // Adds entry.Word while the accepted answer is entry.Reading, and the comparison is exact,
        // so the particle must be written as it is read.
        choices.Add(entry.Word);
        choices.Shuffle();
        return [.. choices];
    }
}
