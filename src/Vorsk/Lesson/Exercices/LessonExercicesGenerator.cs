/*
 * Turns a lesson into an ExerciceSequence when the LessonDataContainer on the same object reports
 * that it has started. The lesson's type decides the route: word lessons mix readings, cards and
 * sentences, conjugation lessons ask for forms before sentences, and other grammar lessons use
 * sentences alone. The result is handed back to the container, which plays it. Known words and
 * kanji from the save data feed the sentences' decoy blocks and the choice of words to conjugate.
 */
using Tools;

/// <summary>Generates the exercises when a lesson starts; their random parts differ between runs.</summary>
public sealed class LessonExercicesGenerator : Component
{
    public const int ParasiteBlocksForSentence = 2;
    public const int FlashCardExerciceMaxWords = 4;

    [Authored] private JapaneseWordDictionary _dictionary = null!;
    [Authored] private ExempleSentencesDictionary _exempleSentences = null!;
    [Authored] private WordsSavedDataHolder _savedWordData = null!;
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;

    private LessonDataContainer _data = null!;

    /// <summary>
    /// The order of the cases matters: skipping overrules the type, and a ConjugationLessonData is
    /// also a SingleTopicLessonData, so it has to be matched before the general case.
    /// </summary>
    public ExerciceSequence GenerateExerciceSequence(LessonData lesson) => lesson switch
    {
        { SkipExercices: true } => new(null),
        WordLessonData words => GenerateWordLessonExercices(words),
        ConjugationLessonData conjugation => GenerateConjugationExercices(conjugation),
        SingleTopicLessonData topic => GenerateSingleTopicGrammarLessonExercices(topic),
        _ => new(null),
    };

    /// <summary>
    /// A reading exercise for each word, and a flash-card exercise after every few words. Grammar words get sentence exercises instead.
    /// </summary>
    public ExerciceSequence GenerateWordLessonExercices(WordLessonData lesson)
    {
        var words = (_dictionary.GetWordsFromLesson(lesson) ?? []).OrderBy(static word => word.IndexInGroup).ToArray();
        // Counts just the words that will go on cards. The test must agree with the loop below,
        // which relies on this number reaching zero to emit the last group.
        var remaining = words.Count(static word => !word.IsGrammar && !word.IsProperNoun());
        var target = GetWordsNumberForNextExercice(remaining);
        var (unlockedWords, unlockedKanji) = GetKnownWords();
        var exercices = new List<Exercice>();
        var group = new List<DictionaryEntry>();
        foreach (var word in words)
        {
            if (word.IsGrammar)
            {
                // Multi-element and one-character grammar words get no reading exercise, and
                // without a main example sentence they get none at all.
                if (!word.IsMultiElement && word.Word.Word.Length >= 2)
                    exercices.Add(AskForReading(word));
                if (_exempleSentences.GetMainExempleSentence(word.Key) is { } sentence)
                    exercices.Add(GenerateExempleSentenceExercice(word, sentence, unlockedWords, unlockedKanji));
                continue;
            }

            // A word without kanji whose reading is a single character is not asked for its
            // reading, but it still goes on a card unless it is a proper noun.
            if (word.Word.HasKanji || word.Word.Reading.Length >= 2)
                exercices.Add(AskForReading(word));
            if (word.IsProperNoun())
                continue;

            group.Add(word);
            remaining--;
            // A card exercise needs at least two words. Once no words remain, the last group is
            // emitted whatever its target; a lesson with one such word gets no card exercise.
            if (group.Count < 2 || remaining > 0 && group.Count != target)
                continue;

            // The group is copied because it is cleared below. Its last word is the topic, so if
            // that word was just asked for its reading, the container shows no new page before the
            // cards.
            exercices.Add(new FlashCardAssociationExercice([.. group], word, _dictionaries.AlsoRight));
            // The target is worked out anew from what is left: 5 words give groups of 3 and 2, 7
            // give 4 and 3, and 11 give 4, 4 and 3.
            target = GetWordsNumberForNextExercice(remaining);
            group.Clear();
        }

        return new([.. exercices]);
    }

    /// <summary>Single words in the new forms, and then the lesson's sentences, which use them.</summary>
    public ExerciceSequence GenerateConjugationExercices(ConjugationLessonData lesson) =>
        new([
            .. lesson.Exercices.SelectMany(exercice => PickUpDictionaryEntriesForConjugationExercice(lesson, exercice)
                .Select(entry => GenerateConjugationExercice(entry, exercice))
                .OfType<Exercice>()),
            .. GenerateSentenceExercices(lesson),
        ]);

    public ExerciceSequence GenerateSingleTopicGrammarLessonExercices(SingleTopicLessonData lesson)
    {
        if (!lesson.IsGrammar)
            return new(null);

        var exercices = GenerateSentenceExercices(lesson);
        // These sentences come in random order, whereas a conjugation lesson keeps them as
        // authored, after its single words.
        exercices.Shuffle();
        return new(exercices);
    }

    /// <summary>The size of the next group of cards, chosen so that no single word is left over.</summary>
    public static int GetWordsNumberForNextExercice(int remainingWords) =>
        remainingWords % FlashCardExerciceMaxWords == 0 ? FlashCardExerciceMaxWords
        : remainingWords % 3 == 0 ? 3
        : remainingWords % 2 == 0 ? 2
        : remainingWords <= 7 ? (remainingWords + 1) / 2
        : FlashCardExerciceMaxWords;

    public PutSentenceInCorrectOrderExercice GenerateExempleSentenceExercice(
        ILessonTopic topic, ExempleSentence sentence, DictionaryEntry[] unlockedWords, Dictionary<char, KanjiEntry> unlockedKanji) =>
        new(topic, sentence, ParasiteBlocksForSentence, unlockedWords, unlockedKanji, _dictionaries);

    /// <summary>
    /// Forced words come first and are repeated for each exercise of the lesson. Those that lack
    /// the asked form are dropped later, when GenerateConjugationExercice returns null.
    /// </summary>
    public DictionaryEntry[] PickUpDictionaryEntriesForConjugationExercice(ConjugationLessonData lesson, ConjugationLessonExerciceData exercice) =>
    [
        .. lesson.EntryKeysToForceInExercices.Select(_dictionary.Get).OfType<DictionaryEntry>(),
        .. PickUpRandomEntriesFromUnlockedWordForConjugationExercice(lesson, exercice),
    ];

    /// <summary>
    /// Forced words are filtered out here because the caller adds them itself; otherwise one could
    /// be asked twice.
    /// </summary>
    public DictionaryEntry[] PickUpRandomEntriesFromUnlockedWordForConjugationExercice(
        ConjugationLessonData lesson, ConjugationLessonExerciceData exercice)
    {
        DictionaryEntry[] entries =
        [
            .. _savedWordData.GetWords(includeBonus: false)
                .Where(entry => !lesson.EntryKeysToForceInExercices.Contains(entry.Key))
                .Where(entry => !lesson.EntryKeysToExcludeInExercices.Contains(entry.Key))
                .Where(entry => IsEntryConcernedWithLesson(entry, exercice.DestinationForm)),
        ];
        // With NExercices at 2, five candidates are cut to a random two, while one or two are all
        // taken, in their saved order.
        return entries.Length > exercice.NExercices ? entries.PickNRandomElements(exercice.NExercices)! : entries;
    }

    /// <summary>Null when words of this type don't have the form.</summary>
    public static Exercice? GenerateConjugationExercice(DictionaryEntry entry, ConjugationLessonExerciceData exercice) =>
        IsEntryConcernedWithLesson(entry, exercice.DestinationForm)
            ? new WriteConjugationFormExercice(entry, exercice.OriginForm, exercice.DestinationForm)
            : null;

    public static bool IsEntryConcernedWithLesson(DictionaryEntry entry, UnlockableConjugationForm destinationForm) =>
        entry.ConjugableEntry is { } conjugable && conjugable.Type == destinationForm.ConjugableType && conjugable.HasForm(destinationForm.Form);

    protected override void OnCreated()
    {
        _data = this.Get<LessonDataContainer>()!;
        // Skip(1) drops the current state that is replayed on subscribing. The container sets
        // LessonData before it changes to Started, so the handler reads the new lesson.
        _data.CurrentLessonState.Skip(1).Where(static state => state == LessonState.Started).Subscribe(_ => OnLessonStarted()).AddTo(this);
    }

    /// <summary>
    /// Null sentences are left out, and the known words are fetched once for the whole lesson.
    /// </summary>
    private Exercice[] GenerateSentenceExercices(SingleTopicLessonData lesson)
    {
        var (unlockedWords, unlockedKanji) = GetKnownWords();
        return
        [
            .. lesson.ExempleSentences.OfType<ExempleSentence>()
                .Select(sentence => GenerateExempleSentenceExercice(lesson, sentence, unlockedWords, unlockedKanji)),
        ];
    }

    private WriteEntryReadingExercice AskForReading(DictionaryEntry word) => new(word, WordQuestionUtils.GetOtherWords(word, sentence: null, _dictionaries));

    /// <summary>
    /// This has to happen before the container's StartLesson, which takes a lesson without a
    /// sequence for one that has only pages.
    /// </summary>
    private void OnLessonStarted() => _data.SetExerciceSequence(GenerateExerciceSequence(_data.LessonData));

    private (DictionaryEntry[] Words, Dictionary<char, KanjiEntry> Kanji) GetKnownWords() =>
        (_savedWordData.GetWords(includeBonus: false), _savedWordData.GetUnlockedKanjisDictionary());
}
