/*
 * Checks the question generator on the real course: which kinds of question a word gets, what the
 * right answer is, and what is offered or accepted beside it. The broad tests ask about whole sets
 * of words and check general rules; the others pick a word and a sentence by key and state the
 * exact outcome. Most go through the Ask methods of the base class, which use its current Words,
 * Forms and Sentences, so a test that changes those does it before asking. Where chance matters,
 * the tests seed it or repeat the draw.
 */
using Audio;
using Japanese;
using Tools;
using static TestQuestionType;

namespace Tests.JapaneseTestTests;

/// <summary>Questions fit their word, and their wrong choices are like the right one.</summary>
public sealed class QuestionsAboutWords : QuestionTest
{
    /// <summary>
    /// Keys of words used in several tests. The texts passed beside them, such as "74", are keys of
    /// sentences.
    /// </summary>
    private const string Eat = "K00040", Cat = "K00050", Bus = "K00035", Train = "K00109", Zero = "K00156", FromTo = "K00565";

    [Theory]
    [InlineData(1, 4)]
    [InlineData(Everywhere, Everywhere)]
    public void Every_word_of_the_course_gives_questions_with_one_right_answer(int prefecture, int group)
    {
        KnowUpTo(prefecture, group);
        for (var seed = 0; seed < 3; seed++)
        {
            // Seeded on each pass, so a failure comes back with the same questions.
            Chance.Seed(seed);
            var questions = Ask(Words, Enum.GetValues<TestQuestionType>());

            Assert.Equal(Words.Length, questions.Length);
            // Equal counts alone would allow one word twice and another not at all; distinct
            // topics rule that out.
            Assert.Equal(Words.Length, questions.Select(question => question.Topic).Distinct().Count());
            foreach (var question in questions)
            {
                var (about, right) = ($"{question.GetType().Name} about {question.Topic}", question.Answer.GetFirstAnswer());
                Assert.True(right.Length > 0 && question.GetDurationSec() > 0, about);
                // Statements without sound or image pass; one that is of such a kind must really
                // have its clip or picture.
                Assert.True(question.Statement is not IAudio { Audio: null } and not IImage { Image: null }, about);
                // The player types this answer, so it has to be kana. The slash is taken out first
                // because it may stand within the answer text.
                if (question.Answer is OpenQuestionAnswer)
                    Assert.True(right.Replace("/", "").IsKana(), $"{about}: {right}");
                if (question.Answer is not MultipleChoiceAnswer answer)
                    continue;

                // Adds the choices to the message, so that a failure below shows what was offered.
                about += ": " + string.Join(' ', answer.Choices);
                Assert.True(answer.Choices is { Length: TestConstants.MultipleAnswerChoices } && answer.Choices.AreDistinct(), about);
                // Exactly one choice may be accepted: none would make the question impossible, two
                // would make it unfair.
                Assert.Single(answer.Choices, answer.IsCorrect);
            }
        }
    }

    [Fact]
    public void The_same_chance_gives_the_same_test()
    {
        string[] Ask30()
        {
            // Seeding inside the local function starts both runs from the same state. The compared
            // text includes the first choice, so a different shuffle can show up as well as a
            // different question.
            Chance.Seed(7);
            return [.. Ask(Words[..30], Enum.GetValues<TestQuestionType>()).Select(question => $"{question.GetType()} {question.Statement} {(question.Answer as MultipleChoiceAnswer)?.Choices[0]}")];
        }

        Assert.Equal(Ask30(), Ask30());
    }

    [Fact]
    public void No_word_stands_among_the_wrong_readings_all_the_time()
    {
        // Keeps the wrong choices of questions whose right reading has two characters, one group
        // for each question.
        var choices = Ask(Words, WordReadingAmongWordsMultiple).OfType<WordReadingAmongOtherWordsMultipleChoiceQuestion>()
            .Select(static question => (MultipleChoiceAnswer)question.Answer)
            .Where(static answer => answer.GetFirstAnswer().Length == 2)
            .Select(static answer => answer.Choices.Where(choice => !answer.IsCorrect(choice)))
            .ToArray();

        // Makes sure that the share below is taken from a large sample: even with 101 questions,
        // the limit is 101 / 5 = 20 appearances for one reading.
        Assert.True(choices.Length > 100);
        Assert.All(choices.SelectMany(static readings => readings).CountBy(static reading => reading), offer => Assert.InRange(offer.Value, 1, choices.Length / 5));
    }

    [Fact]
    public void Other_verbs_stand_in_the_form_of_the_sentence()
    {
        // The sentence has the verb in its polite past, so the answer and the wrong choices must
        // share that ending. Otherwise the ending alone would give the answer away.
        var question = (WordFromMeaningMultipleChoiceQuestion)Ask(Eat, "74", WordFromMeaningMultiple)!;
        var answer = (MultipleChoiceAnswer)question.Answer;
        Assert.Equal("食べました", answer.GetFirstAnswer());
        Assert.All(answer.Choices, choice => Assert.EndsWith("ました", choice));
        // The hint is the sentence with a gap. The verb's stem must be gone from it, or the player
        // could read the answer there.
        Assert.Contains(WordQuestionUtils.PlaceHolder, ((IHint)question.Statement).Hint);
        Assert.DoesNotContain("食べ", ((IHint)question.Statement).Hint);

        Assert.Equal("たべました", Ask(Eat, "74", WordReadingOpen)!.Answer.GetFirstAnswer());
        // The clip says たべます, which the gap of the sentence can't take.
        var heard = Ask(Eat, "74", WordReadingFromAudioOpen)!;
        Assert.Equal("たべます", heard.Answer.GetFirstAnswer());
        Assert.IsNotAssignableFrom<IHint>(heard.Statement);

        // The spare blocks are drawn by chance, so one draw would prove little.
        for (var i = 0; i < 20; i++)
        {
            var order = (QuestionAnswerByBlocks)Ask(Eat, "74", PutSentenceInCorrectOrder)!.Answer;
            Assert.Equal("昨日、うどんを食べました。", order.GetFirstAnswer());
            Assert.Equal(4 * 3, order.GetStandardDurationSec());
            var traps = order.SentenceByBlocks.GetBlocks().Where(block => block.IsParasite).ToArray();
            // The upper bound is the MaxParasiteBlockInSentence of the base class; the lower one
            // demands at least one trap.
            Assert.InRange(traps.Length, 1, 2);
            // A trap whose text also occurs in the sentence could seem to belong there.
            Assert.All(traps, trap => Assert.DoesNotContain(trap.ToString(), order.GetFirstAnswer()));
        }
    }

    [Theory]
    [InlineData(Cat, "", WordReadingFromMeaningOpenWithoutExempleSentence | WordFromMeaningMultipleWithoutExempleSentence
        | WordReadingOpenWithoutExempleSentence | WordReadingMultipleWithoutExempleSentence | WordFromImageMultiple)]
    [InlineData(Bus, "35", KatakanaFromReadingMultiple, KanjiFromReadingMultiple | WordReadingOpen | ConjugateOpen)]
    [InlineData(Train, "109", KanjiFromReadingMultiple | WordReadingAmongWordsMultiple, KatakanaFromReadingMultiple)]
    [InlineData(FromTo, "565", PutSentenceInCorrectOrder, ParticleInSentenceMultiple)]
    public void Words_are_asked_in_the_ways_that_fit_them(string word, string sentence, TestQuestionType fitting, TestQuestionType unfitting = 0)
    {
        // The first row gives a sentence key that finds nothing, so the word is judged without a
        // sentence.
        var types = JapaneseTestGenerationUtils.GetQuestionsTypes(
            Word(word), Array.Find(Sentences, known => known.Key == sentence), Words, Kana, Kanji, Forms);

        // Several types are joined in one flags value, which ToArray splits again. The fitting
        // types must be among those returned, though more may be; none of the unfitting ones may
        // be.
        Assert.Empty(fitting.ToArray().Except(types));
        Assert.Empty(types.Intersect(unfitting.ToArray()));
    }

    [Fact]
    public void Without_what_a_kind_needs_another_is_asked_or_none()
    {
        // With a sentence at hand, ordering its blocks replaces the conjugation that this word
        // can't give. Without one nothing is left to ask, and the result is null.
        Assert.IsType<PutSentenceInCorrectOrderQuestion>(Ask(Bus, "35", ConjugateOpen));
        Assert.Null(Ask(Bus, null, ConjugateOpen));
        Assert.Null(Ask(FromTo, null, PutSentenceInCorrectOrder));
        Assert.Equal(Word(Zero), Ask([Word(Zero)], Enum.GetValues<TestQuestionType>()).Single().Topic);

        // Leaves a single form for the verb's type. Conjugation is then no longer asked, although
        // the verb itself conjugates, and the sentence is used instead.
        Forms = [Forms.First(form => form.ConjugableType == Word(Eat).ConjugableEntry!.Type)];
        Assert.IsType<PutSentenceInCorrectOrderQuestion>(Ask(Eat, "74", ConjugateOpen));
    }

    [Fact]
    public void Listening_is_asked_only_while_voices_are_heard()
    {
        // The options are read through AudioOptions.Instance, so the template is copied and given
        // three frames first.
        Assets.Load<Template>("Managers/Volumes").Copy();
        Frames(3);
        var options = AudioOptions.Instance;
        // Three ways to lose the voices: mute, a voice volume of zero, and the mode for the
        // hearing impaired. Each is switched off again before the next, so each is tested alone.
        foreach (var silence in (Action<bool>[])
            [
                isOn => options.Mute.Value = isOn,
                isOn => options.VoiceVolume.Value = isOn ? 0 : 0.5f,
                static isOn => AccessibilityOptions.Instance.HearingImpairedMode.Value = isOn,
            ])
        {
            silence(true);
            // Falls back to ordering the sentence, since a clip that can't be heard would leave
            // the question without an answer.
            Assert.IsType<PutSentenceInCorrectOrderQuestion>(Ask(Cat, "50", WordReadingFromAudioOpen));
            silence(false);
            Assert.IsType<WordReadingFromAudioOpenQuestion>(Ask(Cat, "50", WordReadingFromAudioOpen));
        }
    }

    [Fact]
    public void Chosen_forms_are_asked_once_a_word_and_free_ones_in_turn()
    {
        var (origin, destination) = (Form("verbPolite"), Form("verbPolitePast"));
        // Takes three verbs that conjugate like the origin form; the range throws if the course
        // has fewer.
        var verbs = Array.FindAll(Words, word => word.ConjugableEntry?.Type == origin.ConjugableType)[..3];

        // Five questions are requested, but three verbs with a single pair of forms give only
        // three, one for each.
        var chosen = JapaneseTestGenerationUtils.GenerateConjugationOnlyTest(verbs, 5, [origin], [destination], Forms)!;
        Assert.Equal(3, chosen.Length);
        Assert.All(chosen, question => Assert.EndsWith("ました", question.Answer.GetFirstAnswer()));

        // With no forms chosen, the same three verbs must give four or five questions, so at least
        // one verb is asked again with other forms.
        var free = JapaneseTestGenerationUtils.GenerateConjugationOnlyTest(verbs, 5, null, null, Forms)!;
        Assert.InRange(free.Length, 4, 5);
        // Without words there is no test at all: null, not an empty array.
        Assert.Null(JapaneseTestGenerationUtils.GenerateConjugationOnlyTest([], 5, null, null, Forms));
    }

    /// <summary>降りました is おりました (got off) or ふりました (fell).</summary>
    [Theory]
    [InlineData("K00112", "おります ふります")]
    [InlineData("K00184", "ふります おります")]
    [InlineData(Eat, "たべます")]
    public void A_form_seen_without_its_meaning_may_be_that_of_another_word(string word, string right) =>
        Assert.Equal(right.Split(' '), new ConjugationOpenQuestion(Word(word), Form("verbPolitePast"), Form("verbPolite")).Answer.CorrectAnswers);

    /// <summary>A word that fits only the sentence is wrong, though it is never offered there.</summary>
    [Theory]
    [InlineData("K00622", "622", "もんだい", "しつもん", true)]
    [InlineData("K00154", "154", "たくさん", "いっぱい", true)]
    [InlineData("K00133", "263", "あるきました", "さんぽしました", true)]
    [InlineData("K00037", "37", "トイレ", "オテアライ", true)]
    [InlineData("K00037", "37", "トイレ", "オトイレ", true)]
    [InlineData("K00166", "429", "じゅう", "とお", true)]
    [InlineData("K00585", "585", "おさけ", "さけ", true)]
    [InlineData("K00536", "536", "たのしい", "おもしろい", true)]
    [InlineData("K00606", "681", "たいせつな", "だいじな", true)]
    [InlineData("K00171", "171", "みず", "おみず", true)]
    [InlineData("K00191", "191", "おいしい", "おいしいです", true)]
    [InlineData("K00095", "95", "しずか", "しずかな", true)]
    [InlineData("K00003", "3", "こんにちは", "おはようございます", true)]
    [InlineData("K00592", "592", "たべもの", "りょうり", true)]
    [InlineData("K00301", "301", "とまりました", "とめました", true)]
    [InlineData("K00595", null, "あげます", "あげる", true)]
    [InlineData("K00138", null, "つきます", "とうちゃくする", true)]
    [InlineData("K00138", "138", "つきます", "つく", false)]
    [InlineData("K00237", "237", "りょうり", "おさら", false)]
    [InlineData("K00116", "124", "この", "その", false)]
    public void Another_word_of_that_meaning_is_neither_right_nor_wrong(string word, string? sentence, string expected, string other, bool isSameMeaning)
    {
        // Allows the kind with a sentence and the one without, so the rows whose sentence is null
        // get a question too.
        var answer = (OpenQuestionAnswer)Ask(word, sentence, WordReadingFromMeaningOpen, WordReadingFromMeaningOpenWithoutExempleSentence)!.Answer;

        // The expected reading must not also count as another word, or the player could be told
        // both things about it.
        Assert.True(answer.IsCorrect(expected) && !answer.IsOtherWord(expected));
        // Whatever the row, the other word is not correct. The flag tells only whether it is
        // recognised as having the same meaning.
        Assert.Equal((isSameMeaning, false), (answer.IsOtherWord(other), answer.IsCorrect(other)));
    }

    [Theory]
    [InlineData("K00166", "とお", false)]
    [InlineData("K00033", "さよなら", true)]
    [InlineData("K00054", "うち", true)]
    public void Another_reading_is_right_where_the_sentence_allows_it(string word, string reading, bool isRight)
    {
        var sentences = Array.FindAll(Sentences, sentence => sentence.AllDictionaryEntryKeys.Contains(word));
        // Without this, a key that no sentence contains would pass with nothing checked.
        Assert.NotEmpty(sentences);
        // Tries each sentence with each kind that asks for typed text. Where the generator returns
        // null or falls back to another kind of answer, the pattern doesn't match and the pair is
        // skipped.
        foreach (var sentence in sentences)
            foreach (var type in (TestQuestionType[])[WordReadingOpen, WordReadingFromMeaningOpen, WordReadingFromAudioOpen, FindMissingWordInSentenceFromAudioOpen])
                if (Ask(word, sentence.Key, type) is { Answer: OpenQuestionAnswer answer } question)
                    Assert.True(answer.IsCorrect(reading) == isRight, $"{question.GetType()}: {sentence.Sentence}");
    }

    /// <summary>
    /// A final n becomes ん or ン, as in ほn to ほん. With a limit of 2, かばn already has its two kana,
    /// so the n is dropped. The rows with limit 0 show that it doesn't cut the text, and null stays
    /// null.
    /// </summary>
    [Theory]
    [InlineData("ほn", 0, "ほん")]
    [InlineData("パN", 0, "パン")]
    [InlineData("n", 0, "ン")]
    [InlineData("かばn", 2, "かば")]
    [InlineData("", 3, "")]
    [InlineData(null, 3, null)]
    public void An_n_that_was_left_at_the_end_becomes_a_kana(string? typed, int limit, string? judged) =>
        Assert.Equal(judged, TestInputValidationUtils.InputSafePostProcess(typed, limit));

    /// <summary>
    /// Takes the asset name of a form, such as verbPolite, within the folder of taught forms.
    /// </summary>
    private static UnlockableConjugationForm Form(string name) => Assets.Load<UnlockableConjugationForm>("Conjugation/Taught/" + name);
}
