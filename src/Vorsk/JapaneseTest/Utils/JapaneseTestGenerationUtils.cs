/*
 * Turns words into test questions. The first two public generators pair words with sentences and
 * pass each pair to GenerateQuestionFromEntry, which lists the possible types, filters them by the
 * config, by whether voices are heard and by the conjugation forms at hand, and builds one of
 * those left. GenerateConjugationOnlyTest skips the type choice and draws pairs of forms directly
 * through GetConjugationForms. The class keeps no state between calls, but it draws at random and
 * reads the audio options and unlocked features, so equal arguments can give different questions.
 */
using Audio;
using FeatureUnlock;
using Japanese;
using Tools;
using static TestQuestionType;

/// <summary>
/// Generates questions from words: finds the question types that are possible with the player's knowledge, and picks an allowed one at
/// random.
/// </summary>
public static class JapaneseTestGenerationUtils
{
    /// <summary>
    /// Equal to TestConstants.MultipleAnswerChoices, so a change to one calls for a look at the
    /// other. The limit is inclusive: 4 candidates are enough.
    /// </summary>
    private const int MinWords = 4;
    /// <summary>
    /// Compared with the size of the whole kanji pool, not with the kanji of the tested word.
    /// Exactly 5 is enough.
    /// </summary>
    private const int MinKanji = 5;

    /// <summary>A word with fewer sentences than this is asked with its main sentence.</summary>
    private const int FewSentences = 4;

    /// <summary>One question for each word that has a sentence or needs none, in random order. Avoids reusing a sentence.</summary>
    public static TestQuestion[] GenerateOneQuestionPerEntries(
        IJapaneseTestConfig config, DictionaryEntry[] testedEntries, DictionaryEntry[] all, Dictionary<char, KanjiEntry> kanjiPool,
        ExempleSentence[] exempleSentences, HashSet<char> kanaPool, JapaneseWordsDictionaries dictionaries,
        HashSet<UnlockableConjugationForm> conjugationForms)
    {
        // Each tested word gets a list, even if it stays empty, so the lookups by key below can't
        // fail. ToDictionary throws on a repeated key, so the tested entries must have distinct
        // keys.
        var sentencesOfWords = testedEntries.ToDictionary(static entry => entry.Key, static _ => new List<ExempleSentence>());
        foreach (var sentence in exempleSentences)
            foreach (var key in sentence.AllDictionaryEntryKeys)
                if (sentencesOfWords.TryGetValue(key, out var sentences))
                    sentences.Add(sentence);

        var (questions, usedSentences) = (new List<TestQuestion>(), new HashSet<string>());
        // Words with the fewest sentences choose first, while more sentences are unused. If word A
        // occurs only in S1 and word B in S1 and S2, A can take S1 and B still has S2. In the
        // other order B could use up S1.
        foreach (var entry in testedEntries.OrderBy(entry => sentencesOfWords[entry.Key].Count))
        {
            var sentences = sentencesOfWords[entry.Key];
            // The limit counts all sentences of the word, used ones included: with 3 only the main
            // sentence may be picked, with 4 any unused one.
            var sentence = sentences
                .Where(candidate => !usedSentences.Contains(candidate.Key))
                .PickOneExempleSentence(entry, pickOnlyMain: sentences.Count < FewSentences);
            // Words listed as having no main sentence go on with a null sentence and get a
            // question that needs none. The others try again below.
            if (sentence == null && !DictionaryEntryKeys.HasNoMainExempleSentence(entry.Key))
            {
                // The second try accepts used sentences and ones that aren't the main one, since a
                // repeated sentence is preferred to leaving the word out. Only a word that still
                // has nothing is skipped.
                sentence = sentences.PickOneExempleSentence(entry, pickOnlyMain: false);
                if (sentence == null)
                    continue;
            }

            if (sentence != null)
                usedSentences.Add(sentence.Key);
            if (GenerateQuestionFromEntry(config, entry, all, kanjiPool, sentence, kanaPool, dictionaries, conjugationForms) is { } question)
                questions.Add(question);
        }

        // Questions were added in order of sentence count. Without the shuffle, words with few
        // sentences would come first in the test.
        questions.Shuffle();
        return [.. questions];
    }

    /// <summary>Several questions about one word, each with a different sentence unless repeats are allowed.</summary>
    public static TestQuestion[] GenerateUniqueEntryQuestions(
        IJapaneseTestConfig config, DictionaryEntry entry, int nQuestions, bool allowExempleSentencesDupplicates, DictionaryEntry[] all,
        Dictionary<char, KanjiEntry> kanjiPool, ExempleSentence[] exempleSentences, HashSet<char> kanaPool, JapaneseWordsDictionaries dictionaries,
        HashSet<UnlockableConjugationForm> conjugationForms)
    {
        // The shuffled order is consumed one sentence per question, so nothing repeats until the
        // array runs out. With 3 sentences and 5 questions wanted, the result has at most 3
        // questions, or up to 5 when duplicates are allowed.
        var sentences = Array.FindAll(exempleSentences, sentence => sentence.AllDictionaryEntryKeys.Contains(entry.Key));
        sentences.Shuffle();
        var questions = new List<TestQuestion>();
        for (var i = 0; i < nQuestions && (i < sentences.Length || allowExempleSentencesDupplicates); i++)
        {
            var sentence = i < sentences.Length ? sentences[i] : sentences.PickOneRandomElement();
            if (GenerateQuestionFromEntry(config, entry, all, kanjiPool, sentence, kanaPool, dictionaries, conjugationForms) is { } question)
                questions.Add(question);
        }

        questions.Shuffle();
        return [.. questions];
    }

    /// <summary>Conjugation questions, between the chosen forms if given; otherwise between unlocked forms, without duplicates.</summary>
    public static TestQuestion[]? GenerateConjugationOnlyTest(
        DictionaryEntry[]? candidates, int nQuestions, UnlockableConjugationForm[]? originForms, UnlockableConjugationForm[]? destinationForms,
        HashSet<UnlockableConjugationForm> unlockedConjugation)
    {
        // Null means that there were no candidates at all. Candidates of which none can be used
        // give an empty array instead, so callers have to handle both.
        if (candidates.IsNullOrEmpty())
            return null;

        // HasConjugaison must stay first, because HasAny reads ConjugableEntry without a null
        // check. A null or empty list of forms sets no limit.
        var entries = Array.FindAll(candidates, entry => entry.HasConjugaison() && HasAny(entry, originForms) && HasAny(entry, destinationForms));
        entries.Shuffle();
        var areFormsChosen = !originForms.IsNullOrEmpty() && !destinationForms.IsNullOrEmpty();
        // With both lists chosen, each word is tried at most once: 10 questions from 6 words give
        // 6 attempts. Otherwise the loop cycles through the words with twice the attempts, 20 for
        // 10 questions, to make up for repeated or missing pairs. Zero attempts for no entries
        // also keeps the modulo below from dividing by zero.
        var attempts = entries.Length == 0 ? 0 : areFormsChosen ? Math.Min(nQuestions, entries.Length) : 2 * nQuestions;
        var (questions, asked) = (new List<TestQuestion>(), new HashSet<(string, UnlockableConjugationForm, UnlockableConjugationForm)>());
        for (var i = 0; i < attempts && questions.Count < nQuestions; i++)
        {
            var entry = entries[i % entries.Length];
            // Add returns false for a word already asked with the same origin and destination,
            // which drops the repeat. The reversed pair counts as a different question.
            if (GetConjugationForms(entry, unlockedConjugation, originForms, destinationForms) is ({ } origin, { } destination)
                && asked.Add((entry.Key, origin, destination)))
                questions.Add(new ConjugationOpenQuestion(entry, origin, destination));
        }

        questions.Shuffle();
        return [.. questions];

        static bool HasAny(DictionaryEntry entry, UnlockableConjugationForm[]? forms) =>
            forms.IsNullOrEmpty() || Array.Exists(forms, form => entry.ConjugableEntry!.HasForm(form.Form));
    }

    /// <summary>Null when no question type fits the word without a sentence.</summary>
    public static TestQuestion? GenerateQuestionFromEntry(
        IJapaneseTestConfig config, DictionaryEntry testedEntry, DictionaryEntry[] all, Dictionary<char, KanjiEntry> kanjiPool,
        ExempleSentence? exempleSentence, HashSet<char> kanaPool, JapaneseWordsDictionaries dictionaries,
        HashSet<UnlockableConjugationForm> conjugationForms)
    {
        const int n = TestConstants.MultipleAnswerChoices;
        // The forms are drawn before the type because ConjugateOpen is only possible when there is
        // a destination. Without forced forms, a destination is found only after an origin, so the
        // filter on the destination also covers the origin used below.
        var (origin, destination) = testedEntry.HasConjugaison() ? GetConjugationForms(testedEntry, conjugationForms, null, null) : default;
        var type = GetQuestionsTypes(testedEntry, exempleSentence, all, kanaPool, kanjiPool, conjugationForms)
            .Where(type => config.AllowedQuestions.Contains(type))
            .Where(static type => AudioOptions.AreVoicesHeard || !type.IsListeningBasedQuestion())
            .Where(type => type != ConjugateOpen || destination != null)
            .PickOneRandomElement();
        // Only types that need no sentence have an arm here. Grammar words, for example, are
        // offered ordering questions even without a sentence; these end in null, and the callers
        // add nothing.
        if (exempleSentence is not { } sentence)
            return type switch
            {
                WordFromImageMultiple => AskForImage(),
                ConjugateOpen => new ConjugationOpenQuestion(testedEntry, origin!, destination!),
                WordReadingFromMeaningOpenWithoutExempleSentence => new WordReadingFromMeaningWithoutExempleOpenQuestion(testedEntry, dictionaries),
                WordFromMeaningMultipleWithoutExempleSentence =>
                    new WordFromMeaningWithoutExempleMultipleChoiceQuestion(n, testedEntry, all, kanjiPool, dictionaries),
                WordReadingOpenWithoutExempleSentence => new WordReadingWithoutExempleOpenQuestion(testedEntry, WordQuestionUtils.GetOtherReadings(testedEntry, dictionaries)),
                WordReadingMultipleWithoutExempleSentence =>
                    new WordReadingWithoutExempleMultipleChoiceQuestion(
                        n, testedEntry, kanaPool, dictionaries, WordQuestionUtils.GetOtherReadings(testedEntry, dictionaries).Length > 0),
                _ => null,
            };

        // PutSentenceInCorrectOrder is built by the default arm. A new question type without its
        // own arm would therefore silently become an ordering question.
        return type switch
        {
            WordReadingFromMeaningOpen => new WordReadingFromMeaningOpenQuestion(testedEntry, sentence, dictionaries),
            WordFromMeaningMultiple => new WordFromMeaningMultipleChoiceQuestion(n, testedEntry, sentence, all, kanjiPool, dictionaries),
            WordReadingFromAudioOpen => new WordReadingFromAudioOpenQuestion(testedEntry, sentence, dictionaries),
            WordReadingOpen => new WordReadingOpenQuestion(testedEntry, sentence, dictionaries),
            WordReadingMultiple => new WordReadingMultipleChoiceQuestion(n, testedEntry, sentence, kanaPool, dictionaries),
            KanjiFromReadingMultiple => new KanjiFromReadingMultipleChoiceQuestion(n, testedEntry, sentence, kanjiPool, dictionaries),
            WordFromImageMultiple => AskForImage(),
            WordReadingAmongWordsMultiple =>
                new WordReadingAmongOtherWordsMultipleChoiceQuestion(n, testedEntry, sentence, MixWords(), kanjiPool, dictionaries),
            ParticleInSentenceMultiple => new ParticleInSentenceMultipleChoiceQuestion(n, testedEntry, all, sentence, dictionaries),
            MissingWordReadingFromContextMultiple =>
                new MissingWordReadingFromContextMultipleChoiceQuestion(n, testedEntry, sentence, all, kanjiPool, dictionaries),
            KatakanaFromReadingMultiple => new KatakanaFromReadingMultipleChoiceQuestion(n, testedEntry, sentence, kanaPool, dictionaries),
            PutSentenceInCorrectOrderFromAudio =>
                new PutSentenceInCorrectOrderFromAudioQuestion(testedEntry, sentence, config.MaxParasiteBlockInSentence, all, kanjiPool, dictionaries),
            FindMissingWordInSentenceFromAudioOpen => new MissingWordReadingFromSentenceAudioOpenQuestion(testedEntry, sentence, dictionaries),
            ConjugateOpen => new ConjugationOpenQuestion(testedEntry, origin!, destination!),
            _ => new PutSentenceInCorrectOrderQuestion(testedEntry, sentence, config.MaxParasiteBlockInSentence, all, kanjiPool, dictionaries),
        };

        WordFromImageMultipleChoiceQuestion AskForImage() => new(n, testedEntry, all, kanjiPool, dictionaries.AlsoRight.OfPicture(testedEntry.Key));

        // Many readings are equally similar. The first ones of the list would be offered in every question.
        DictionaryEntry[] MixWords()
        {
            // A copy is shuffled so that the caller's array keeps its order.
            DictionaryEntry[] words = [.. all];
            words.Shuffle();
            return words;
        }
    }

    /// <summary>The question types that are possible for the word, with this sentence or without one.</summary>
    public static List<TestQuestionType> GetQuestionsTypes(
        DictionaryEntry testedEntry, ExempleSentence? exempleSentence, DictionaryEntry[]? candidates, HashSet<char> unlockedKana,
        Dictionary<char, KanjiEntry> kanjiPool, HashSet<UnlockableConjugationForm> conjugationForms) =>
        testedEntry.IsGrammar
            ? GetGrammarQuestionTypes(testedEntry, candidates)
            : GetVocabularyQuestionTypes(testedEntry, exempleSentence, candidates, unlockedKana, kanjiPool, conjugationForms);

    /// <summary>
    /// Lists what the word, the sentence and the unlocked content make possible; the config's
    /// allowed types are applied later by GenerateQuestionFromEntry. Because of a random draw, two
    /// calls for the same word can give different lists.
    /// </summary>
    public static List<TestQuestionType> GetVocabularyQuestionTypes(
        DictionaryEntry testedEntry, ExempleSentence? exempleSentence, DictionaryEntry[]? candidates, HashSet<char> unlockedKana,
        Dictionary<char, KanjiEntry> kanjiPool, HashSet<UnlockableConjugationForm> conjugationForms)
    {
        var (types, word, hasEnoughWords) = (new List<TestQuestionType>(), testedEntry.Word, candidates.SafeCount() >= MinWords);
        if (exempleSentence == null)
            types.Add(WordReadingFromMeaningOpenWithoutExempleSentence);
        else
        {
            types.AddRange([WordReadingFromMeaningOpen, WordReadingFromAudioOpen]);
            // One movable block leaves nothing to put in order, so such a sentence gets neither
            // the ordering types nor the missing word from audio.
            if (exempleSentence.Sentence.MoveableBlockCount > 1)
            {
                types.Add(FindMissingWordInSentenceFromAudioOpen);
                // The draw leaves the audio variant out of some lists, so ordering by text is
                // offered more often.
                if (Utils.RandomTirage(0.5f))
                    types.Add(PutSentenceInCorrectOrderFromAudio);
                types.Add(PutSentenceInCorrectOrder);
            }
        }

        // When the meaning equals the word, showing the meaning would give the answer away.
        if (hasEnoughWords && !testedEntry.IsMeaningSameAsWord)
            types.Add(exempleSentence == null ? WordFromMeaningMultipleWithoutExempleSentence : WordFromMeaningMultiple);
        if (hasEnoughWords && exempleSentence != null)
            types.Add(MissingWordReadingFromContextMultiple);

        // Without a sentence, the two reading types depend only on the word having kanji, not on
        // the number of candidates or the size of the kanji pool.
        if (word.HasKanji && exempleSentence == null)
            types.AddRange([WordReadingOpenWithoutExempleSentence, WordReadingMultipleWithoutExempleSentence]);
        else if (word.HasKanji)
        {
            if (kanjiPool.Count >= MinKanji)
                types.Add(KanjiFromReadingMultiple);
            types.AddRange([WordReadingOpen, WordReadingMultiple]);
            if (hasEnoughWords && word.IsFullKanjiWord)
                types.Add(WordReadingAmongWordsMultiple);
        }

        // The unlocked kana are checked in hiragana, after conversion: カメ needs both か and め in
        // the set, and one missing kana rules the type out.
        if (exempleSentence != null && word.Word.IsFullKatakana() && word.Word.ConvertKatakanaToHiragana().All(unlockedKana.Contains))
            types.Add(KatakanaFromReadingMultiple);
        // Pictures and conjugation don't depend on a sentence, so these two types can join either
        // set.
        if (testedEntry.IsImageElligibleForTest)
            types.Add(WordFromImageMultiple);
        if (IsElligibleForConjugationExercice(testedEntry, conjugationForms))
            types.Add(ConjugateOpen);
        return types;
    }

    /// <summary>
    /// Takes no sentence, so the ordering types are listed even when there is none to order.
    /// </summary>
    public static List<TestQuestionType> GetGrammarQuestionTypes(DictionaryEntry testedEntry, DictionaryEntry[]? candidates)
    {
        var types = new List<TestQuestionType> { PutSentenceInCorrectOrder };
        if (Utils.RandomTirage(0.5f))
            types.Add(PutSentenceInCorrectOrderFromAudio);
        // Three candidates are needed; two are too few. The cheap checks come first, so the search
        // for candidates runs only for single particles.
        if (testedEntry is { IsMultiElement: false } && testedEntry.IsParticle()
            && WordSimilarityFinderUtils.GetCandidatesForParticleQuestion(testedEntry, candidates ?? []).Length > 2)
            types.Add(ParticleInSentenceMultiple);
        return types;
    }

    /// <summary>Whether the player has learnt enough forms of this type of word.</summary>
    public static bool IsElligibleForConjugationExercice(DictionaryEntry entry, HashSet<UnlockableConjugationForm> conjugationForms)
    {
        if (entry.ConjugableEntry is not { } conjugable || entry.IsAlreadyConjugated)
            return false;
        // For verbs one unlocked feature decides, whatever the number of known forms. Without a
        // features instance, verbs fall through to the count below and need 2 forms.
        if (conjugable.Type.Key == "verb" && FeaturesUnlockedAccessor.Instance is { } features)
            return features.IsUnlocked("verbDictionaryForm");

        // The comparison is strict, so the numbers are one below what is needed: 6 forms for
        // "naAdj", 4 for "iAdj" and "desu", 2 for the rest. Only forms of the word's own type that
        // are eligible for tests count.
        return conjugationForms.Count(form => form.IsElligibleForTests && form.ConjugableType == conjugable.Type) > conjugable.Type.Key switch
        {
            "naAdj" => 5,
            "iAdj" or "desu" => 3,
            _ => 1,
        };
    }

    /// <summary>Picks two forms that the word has, from the forced ones if given, otherwise from all unlocked forms.</summary>
    public static (UnlockableConjugationForm? Origin, UnlockableConjugationForm? Destination) GetConjugationForms(
        DictionaryEntry entry, HashSet<UnlockableConjugationForm> conjugationForms, UnlockableConjugationForm[]? forcedOrigins,
        UnlockableConjugationForm[]? forcedDestinations)
    {
        var origin = Usable(forcedOrigins).PickOneRandomElement();
        // A forced destination must differ from the origin. If both lists offer only the same
        // form, this is null and an unlocked form is looked for below.
        var destination = forcedDestinations.IsNullOrEmpty() ? null : GetOtherForm(origin, Usable(forcedDestinations), entry);
        if (origin != null && destination != null)
            return (origin, destination);

        var known = Usable(conjugationForms);
        // Reaching this with a destination means that no forced origin was usable, so the origin
        // comes from the unlocked forms. It may be null if they hold no other form.
        if (destination != null)
            return (GetOtherForm(destination, known, entry), destination);

        // A forced origin is kept; otherwise the first unlocked form serves, which is random
        // because Usable shuffles. A word with a single usable form gets a null destination, which
        // callers must check.
        origin ??= known.FirstOrDefault();
        return (origin, origin == null ? null : GetOtherForm(origin, known, entry));

        UnlockableConjugationForm[] Usable(IEnumerable<UnlockableConjugationForm>? forms)
        {
            // Null input and words that can't be conjugated both give an empty array. A form must
            // match the word's type and also exist for this word.
            var usable = (forms ?? [])
                .Where(form => entry.ConjugableEntry is { } conjugable && form.ConjugableType == conjugable.Type && conjugable.HasForm(form.Form))
                .ToArray();
            usable.Shuffle();
            return usable;
        }
    }

    /// <summary>Picks another form than <paramref name="firstForm"/>, preferably one with a different spelling; null if there is none.</summary>
    public static UnlockableConjugationForm? GetOtherForm(UnlockableConjugationForm? firstForm, UnlockableConjugationForm[] forms, DictionaryEntry entry)
    {
        if (firstForm == null)
            return forms.PickOneRandomElement();

        var others = Array.FindAll(forms, form => form != firstForm);
        // Some forms are spelled alike, such as the potential and passive of 食べる, both 食べられる, and
        // would make a question whose answer is already shown. From the potential, a past form is
        // preferred to the passive, which is taken only if nothing else is left. The first match
        // wins, so variety depends on callers passing shuffled forms.
        return Array.Find(others, form => Write(form) != Write(firstForm)) ?? others.FirstOrDefault();

        string? Write(UnlockableConjugationForm form) => entry.ConjugableEntry?.GetConjugatedWord(form.Form)?.Word;
    }
}
