/*
 * Builds questions that show a word in kana and offer spellings, one correct and the others made
 * by changing its characters. Both GetChoices methods start a SpellingChoices with the correct
 * word and call Draw twice: first for spellings with look-alike characters, then, only if choices
 * are still missing, for spellings with a randomly chosen known character. Each Draw stops after
 * 50 attempts, so a word with few variants can get fewer than nAnswers choices. A draw that has
 * nothing to offer returns the word itself, which is refused as a repeat.
 */
using Japanese;
using Tools;

// The player chooses how the word is written, among spellings that look like it.

/// <summary>Which kanji write the word that the sentence shows in kana?</summary>
public sealed class KanjiFromReadingMultipleChoiceQuestion(
    int nAnswers, DictionaryEntry entry, ExempleSentence exempleSentence, Dictionary<char, KanjiEntry> kanjiPool, JapaneseWordsDictionaries dictionaries)
    : WordInSentenceQuestion(
        new TextQuestionStatement(WordQuestionUtils.ReplaceWordWithItsReadingInSentence(entry, exempleSentence.Sentence, dictionaries)),
        new MultipleChoiceAnswer(
            GetChoices(nAnswers, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), kanjiPool, dictionaries),
            exempleSentence.Sentence.GetSentenceWord(entry, dictionaries).Word),
        entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), exempleSentence)
{
    public override string DescriptionKey => TestDescriptions.SelectWord;

    /// <summary>
    /// The correct spelling and wrong ones with similar kanji, also reordered if the word is all kanji. None is that of another word which sounds
    /// alike.
    /// </summary>
    public static string[] GetChoices(
        int nAnswers, IJapaneseWordWithMeaning word, Dictionary<char, KanjiEntry> kanjiPool, JapaneseWordsDictionaries dictionaries)
    {
        var parts = FuriganaUtils.SplitIntoReadings(word.Furigana);
        var writtenInKanji = parts.FindAll(static part => part.Text != part.Reading);
        // Reordering needs several parts, each in kanji, so that kana endings stay in place. 食べる,
        // split into 食 (た) and べる (べる), has 2 parts but only 1 in kanji and keeps its order; 学校,
        // split into 学 and 校, may be shuffled.
        var canBeReordered = parts.Count > 1 && writtenInKanji.Count == parts.Count;
        return new SpellingChoices(word.Word, dictionaries.GetWritingsOf(word))
            .Draw(nAnswers, () =>
            {
                var spelling = string.Concat(parts.Select(part => part.Text == part.Reading ? part.Text : string.Concat(part.Text.Select(PickSimilar))));
                return canBeReordered ? spelling.Shuffle() : spelling;
            })
            .Draw(nAnswers, () =>
            {
                var text = writtenInKanji.PickOneRandomElement().Text;
                if (string.IsNullOrEmpty(text))
                    return word.Word;

                var old = text.PickOneRandomElement();
                // The new kanji is any other one in the pool and need not look like the old one,
                // which makes this the fallback for words whose kanji have few look-alikes.
                return word.Word.Replace(text, text.Replace(old, kanjiPool.Keys.Where(kanji => kanji != old).PickOneRandomElement()));
            })
            .ToArray();

        char PickSimilar(char kanji)
        {
            if (!kanjiPool.TryGetValue(kanji, out var entry))
                return kanji;

            // The kanji itself is a candidate too, so there is always something to pick, and one
            // kanji of the word can stay while another changes.
            return entry.SimilarKanjis.Where(kanjiPool.ContainsKey).Append(kanji).Distinct().PickOneRandomElement();
        }
    }
}

/// <summary>Which katakana write the word that the sentence shows in hiragana?</summary>
public sealed class KatakanaFromReadingMultipleChoiceQuestion(
    int nAnswers, DictionaryEntry entry, ExempleSentence exempleSentence, HashSet<char> unlockedKana, JapaneseWordsDictionaries dictionaries)
    : WordInSentenceQuestion(
        new TextQuestionStatement(WordQuestionUtils.ReplaceWordInSentence(
            entry, exempleSentence.Sentence, entry.Word.Word.ConvertKatakanaToHiragana(), dictionaries)),
        new MultipleChoiceAnswer(GetChoices(nAnswers, entry, unlockedKana), entry.Word),
        entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), exempleSentence)
{
    private const char LongVowel = 'ー';

    public override string DescriptionKey => TestDescriptions.SelectKatakanaReading;

    /// <summary>The correct spelling and wrong ones with a similar kana or a different order.</summary>
    public static string[] GetChoices(int nAnswers, DictionaryEntry entry, HashSet<char> unlockedKana)
    {
        var word = entry.Word.Word;
        // Holds one spelling for each place and known look-alike: a three-kana word with 2
        // look-alikes for its first kana and none for the others gives 2, and the word itself
        // makes 3. Including the word keeps the list from being empty and lets its own kana be
        // reordered.
        var similar = word
            .SelectMany((kana, place) => JapaneseConstants.GetRessemblingKana(kana, includeDakuten: true, includeSmallKana: false)
                .Where(other => other.IsKatakana() && unlockedKana.Contains(other))
                .Select(other => Replace(place, other)))
            .Append(word)
            .ToArray();
        // Small kana and ー depend on the kana before them, so they are no random replacements.
        var known = unlockedKana.Where(static kana => kana.IsKatakana() && !kana.IsSmallKana() && kana != LongVowel).ToArray();
        return new SpellingChoices(word)
            .Draw(nAnswers, () =>
            {
                var spelling = similar.PickOneRandomElement()!;
                // A spelling with ー keeps its order, since ー lengthens the kana before it.
                return spelling.Contains(LongVowel) ? spelling : spelling.Shuffle();
            })
            .Draw(nAnswers, () =>
            {
                var place = Chance.Source.Next(word.Length);
                var others = known.Where(kana => kana != word[place]).ToArray();
                return others.Length == 0 ? word : Replace(place, others.PickOneRandomElement());
            })
            .ToArray();

        // For カメラ, Replace(1, 'ヌ') gives カヌラ; place must be a valid index of the word.
        string Replace(int place, char kana) => word[..place] + kana + word[(place + 1)..];
    }
}
