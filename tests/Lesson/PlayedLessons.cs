/*
 * Plays lessons of the real course and checks the order of their states, what is saved, and how
 * the lesson screen behaves. The constructor opens the start scene, loads an empty save slot and
 * subscribes to the lesson's state and end, which fill _journal with short words such as "page これ"
 * or "passed". Tests begin a lesson with Start, move through it with Play or with single calls on
 * Run, and compare the journal as a whole or only its end. Saved results are read through the
 * holders, often after LoadSlot has replaced their contents with those on disk.
 */
using Audio;
using SaveSystem;
using Tools;
using UIFlow;

namespace Tests.LessonTests;

/// <summary>Lessons of the game's own course, from the first page to what the player knows afterwards.</summary>
public sealed class PlayedLessons : GameTest
{
    private readonly List<string> _journal = [];

    public PlayedLessons()
    {
        Scenes.OpenOnTopNow("Scenes/Start");
        Frames();
        Directory.CreateDirectory(Slot);
        LoadSlot();
        LessonsEvents.Instance.OnLessonFinished.Subscribe(end => _journal.Add(end.Success ? "passed" : "left"));
        // Subscribing delivers the current state at once; Skip(1) drops it, so the journal begins
        // with the first change. Only a change of state is written down: a step from one word page
        // to the next keeps the state and leaves no entry.
        Run.CurrentLessonState.Skip(1).Subscribe(state => _journal.Add(state switch
        {
            LessonState.WordLessonPage => $"page {Run.CurrentTopic.Value}",
            LessonState.Exercice when Run.CurrentExercice.Value is TextAnswerBasedExercice text => $"write {text.GetCorrectAnswer()}",
            LessonState.Exercice => "cards",
            LessonState.LessonExplanationPage => "explanation",
            LessonState.Started => "start",
            _ => "end",
        }));
    }

    private static string Slot => $"{Files.DataFolder}/slot";

    /// <summary>
    /// Looked up at each use instead of being kept in a field, so code that runs after Restart asks
    /// the manager again.
    /// </summary>
    private static LessonDataContainer Run => LessonManager.Instance.Get<LessonDataContainer>()!;

    private static LessonsSavedDataHolder Lessons => Assets.Load<LessonsSavedDataHolder>("Saves/Lessons");

    private static WordsSavedDataHolder Words => Assets.Load<WordsSavedDataHolder>("Saves/Words");

    private static LearningWordsSaveDataHolder Reviews => Assets.Load<LearningWordsSaveDataHolder>("Saves/Reviews");

    private static ConjugationSaveDataHolder Forms => Assets.Load<ConjugationSaveDataHolder>("Saves/ConjugationForms");

    private static UIScreen Screen => Assets.Load<UIScreen>("Screens/Lesson");

    [Fact]
    public void Words_are_explained_practised_and_then_known()
    {
        Start("p1g1");
        Assert.True(Screen.IsInStack.Value);
        Assert.Equal("lesson", GameMusicPlayer.Instance.GetCurrentMusic()!.Name);
        Play();

        // Pages appear before the exercise of their word, and cards repeat the words since the
        // last cards: four words, then three. The remaining three topics are grammar and get no
        // cards. That makes 13 exercises, the total that a half-finished lesson saves.
        AssertJournal("""
            start, explanation, page ありがとう, write ありがとう, page おねがいします, write おねがいします, page これ, write これ,
            page それ, write それ, cards, page あれ, write あれ, page かばん, write かばん, page どこ, write どこ, cards,
            page の, write わたしのかばんです。, page も, write これもわたしのかばんです。,
            page ではありません, write ではありません, write それはすしではありません。, end, passed
            """);
        Assert.False(Screen.IsInStack.Value);
        Assert.NotEqual("lesson", GameMusicPlayer.Instance.GetCurrentMusic()?.Name);
        Frames(3);
        // Loading again replaces what is in memory, so the checks below prove that the results
        // reached the disk.
        LoadSlot();
        Assert.True(Lessons.IsLessonFinished("p1g1") && Words.IsDiscovered("K00022") && Words.IsKanaUnlocked("か"));
        // Ten is the number of topics in the journal above, from ありがとう to ではありません; each becomes a
        // known word and a new review.
        Assert.Equal((10, 10, LearningStatus.New), (Words.WordCount, Reviews.Count, Reviews.Get("K00022")!.GetHighestPriorityLearnStatus()));
    }

    [Fact]
    public void A_lesson_that_was_left_goes_on_where_it_was()
    {
        Start("p1g1");
        Play(exercices: 5);
        // Play has solved five exercises and stopped at the page of あれ. This solves the sixth from
        // its page, and the screen closes without the usual wait, so the saved count must be 6 of
        // 13 and not 5.
        Run.CurrentExercice.Value!.AutoFinish();
        Screen.Close();
        Seconds(1);

        AssertEnd("end", "left");
        Assert.Equal(new LessonSavedData("p1g1", 6, 13), Lessons.GetNotCompletedLesson("p1g1"));
        // A lesson that was left gives neither words nor reviews, even for exercises already
        // solved.
        Assert.Equal((0, 0), (Words.WordCount, Reviews.Count));

        LoadSlot();
        Start("p1g1");
        Play(exercices: 1);
        // The explanation is shown again, but then the lesson goes on with the seventh exercise.
        // Solving it makes the count 7, which must also survive the restart below.
        AssertEnd("explanation", "page かばん", "write かばん", "page どこ");
        Screen.Close();
        Seconds(1);

        Restart();
        LoadSlot();
        Assert.Equal(7, Lessons.GetNotCompletedLesson("p1g1")!.NStepFinished);
    }

    [Fact]
    public void The_player_can_look_at_earlier_pages_and_skip_a_word()
    {
        Start("p1g1");
        Play(exercices: 3);
        // From the page of それ this goes to its exercise. The first step back returns to that page,
        // the second to the page of これ, whose solved exercise is passed over.
        Run.ContinueLesson();
        Run.BackAction();
        Run.BackAction();
        Assert.Equal("これ", Run.CurrentTopic.Value!.ToString());
        Run.ContinueLesson();
        Run.ContinueLesson();
        AssertEnd("page それ", "write それ", "page それ", "write それ");

        Run.BackAction();
        // Four steps lead over これ, おねがいします and ありがとう to the explanation; the fifth has nowhere to
        // go and must change nothing.
        for (var i = 0; i < 5; i++)
            Run.BackAction();
        AssertEnd("page それ", "explanation");
        // One step leaves the explanation and three more reach the page of それ, as solved exercises
        // do not come again. Skipping それ therefore leads straight to the cards.
        for (var i = 0; i < 4; i++)
            Run.ContinueLesson();
        AssertEnd("explanation", "page ありがとう");

        Run.SkipAllConsecutiveExerciceFromSameTopic(Run.CurrentExercice.Value, Run.CurrentExercice.Value!.Topic);
        AssertEnd("cards");
    }

    [Fact]
    public void A_long_explanation_is_read_in_steps()
    {
        Start("teForm");
        var steps = new List<int>();
        // Subscribing adds the current step 0 first. Then follow 1, back to 0, and 1 and 2; the
        // last of the three steps forward leaves the explanation for the exercise. Going back from
        // there returns to step 2, which is no change and adds nothing.
        Run.ExplanationStep.Subscribe(steps.Add);
        Run.ContinueLesson();
        Run.BackAction();
        for (var i = 0; i < 3; i++)
            Run.ContinueLesson();
        Run.BackAction();
        Run.ContinueLesson();

        Assert.Equal([0, 1, 0, 1, 2], steps);
        AssertEnd("explanation", "write たべて", "explanation", "write たべて");
    }

    [Fact]
    public void All_exercises_of_a_form_have_the_same_explanation()
    {
        Start("mashita");
        while (Run.CurrentExercice.Value is not PutSentenceInCorrectOrderExercice)
            Play(exercices: 1);

        var steps = ExplanationLine.CountSteps(Run.LessonData.Description);
        // The first step back leaves the exercise for the last step of the explanation, and the
        // others go down to step 0. Earlier exercises of the form are not visited on the way.
        for (var i = 0; i < steps; i++)
            Run.BackAction();
        Frames(2);
        Assert.Equal((LessonState.LessonExplanationPage, 0), (Run.CurrentLessonState.Value, Run.ExplanationStep.Value));
        Assert.Null(Scenes.Find<LessonBackButton>());
        // One more step back at the beginning must have no effect; otherwise the same number of
        // steps forward would not end at the exercise.
        Run.BackAction();
        for (var i = 0; i < steps; i++)
            Run.ContinueLesson();
        Assert.Equal(LessonState.Exercice, Run.CurrentLessonState.Value);
    }

    [Fact]
    public void A_lesson_left_during_its_opening_does_not_begin()
    {
        // Calls only the manager and not Run.StartLesson, unlike Start, so the opening is still
        // running after three seconds and no explanation reaches the journal.
        LessonManager.Instance.StartLesson(Assets.Load<LessonData>("Lessons/p1g1"));
        Seconds(3);
        Screen.Close();
        Seconds(1);
        AssertJournal("start, end, left");
    }

    [Fact]
    public void A_wrong_sentence_is_taken_apart_but_never_the_next_one()
    {
        Start("p1g1");
        // Ten solved exercises lead to the page of も; one step further is the eleventh, a sentence
        // built from blocks.
        Play(exercices: 10);
        Run.ContinueLesson();
        Frames(2);
        var line = Scenes.Find<AnswerByBlocksDataContainer>()!;
        var sentence = line.OriginalSentence;
        Fill();
        Assert.False(line.IsResultCorrect());
        Seconds(1.1);
        Assert.False(line.AreAllBlocksInResult());
        Seconds(0.5);
        Assert.All(
            Scenes.FindAll<AnswerByBlockPendingElementView>(),
            static block => Assert.Equal(Assets.Load<GameColor>("Colors/Ink").Color, block.GetBelow<AnswerByBlockElementTextView>()!.Get<Label>()!.Color));

        // The second wrong answer is replaced by a fresh line after half a second, before it would
        // be taken apart. One second later the moved block must still be in place, so the pending
        // removal may not touch the new line. BlocksPending goes on listing a block after it was
        // moved, which is why index 0 still finds it.
        Fill();
        Seconds(0.5);
        line.Init(sentence);
        line.MoveBlock(line.BlocksPending.Value[0]);
        Seconds(1);
        Assert.True(line.IsBlockInResult(line.BlocksPending.Value[0]));

        void Fill()
        {
            // Going from the last position to the first puts the blocks down in reverse, which
            // makes the answer wrong.
            foreach (var block in line.BlocksPending.Value.OrderByDescending(block => line.GetBlock(block)!.Position))
                if (!line.AreAllBlocksInResult())
                {
                    line.MoveBlock(block);
                    Frames(2);
                }
        }
    }

    [Fact]
    public void Forms_are_practised_on_known_words()
    {
        Start("kagawaMaster");
        Play();

        AssertJournal("start, explanation, write たべません, write のみません, write いきません, end, passed");
        Assert.Contains(Forms.GetUnlockedFormsForTest(), form => form.Key == "verbPoliteNegative");
    }

    [Fact]
    public void A_lesson_with_only_a_page_is_passed_by_reading_it()
    {
        Words.UnlockWord("K00022", save: false);
        Start("dakuten");
        // Stepping forward and back adds no state to the journal, and closing the screen
        // afterwards must give "passed", not "left".
        Run.ContinueLesson();
        Run.BackAction();
        Screen.Close();
        Frames(4);

        AssertJournal("start, explanation, end, passed");
        Assert.True(Lessons.IsLessonFinished("dakuten") && Words.IsKanaUnlocked("が"));
    }

    [Fact]
    public void Every_lesson_practises_all_of_its_words()
    {
        var generator = LessonManager.Instance.Get<LessonExercicesGenerator>()!;
        foreach (var lesson in Assets.Load<LessonDataList>("Lessons/All").Value.OfType<WordLessonData>())
        {
            var words = Assets.Load<JapaneseWordDictionary>("Text/Words").GetWordsFromLesson(lesson)!;
            var exercices = generator.GenerateExerciceSequence(lesson).Exercices;
            var cards = exercices.OfType<FlashCardAssociationExercice>().ToArray();

            // Compares in order and with repeats: each word that is neither grammar nor a proper
            // noun is on exactly one card, in the order of the lesson.
            Assert.Equal(words.Where(word => !word.IsGrammar && !word.IsProperNoun()), cards.SelectMany(card => card.Entries));
            Assert.All(cards, card => Assert.InRange(card.Entries.Length, 2, 4));
            // Covers the words without cards as well, since each word must be the topic of at
            // least one exercise.
            Assert.Empty(words.Except(exercices.Select(exercice => exercice.Topic)));
        }
    }

    [Fact]
    public void A_card_whose_picture_fits_another_word_beside_it_shows_its_meaning()
    {
        Start("p2g6");
        while (Run.CurrentExercice.Value is not FlashCardAssociationExercice)
            Play(exercices: 1);
        Seconds(1);
        SavePicture("cards of a lesson");

        var shown = Scenes.FindAll<AssociationExerciceFlashCardElementView>()
            .ToDictionary(static view => view.Get<AssociationExerciceFlashCardElementDataContainer>()!.FlashCard.Value!.Entry.Word.Word, static view => view.GetAllBelow<Label>().Select(static label => label.Text));
        Assert.Contains("rain", shown["雨"]);
        Assert.DoesNotContain("umbrella", shown["傘"]);
    }

    [Fact]
    public void After_a_word_keys_go_on_at_the_cards_and_a_second_press_takes_nothing_back()
    {
        Start("p2g6");
        while (Run.CurrentExercice.Value is not FlashCardAssociationExercice)
            Play(exercices: 1);
        Seconds(1);
        Tap(Key.Down);
        Read();
        // The first press selects the word and moves the highlight to a card. The second follows
        // at once and must neither select that card nor undo the choice of the word.
        Tap(Key.Enter);
        Tap(Key.Enter);

        Assert.NotNull(Focus.Highlighted!.Get<AssociationExerciceFlashCardAssociableElement>());
        Assert.Single(Scenes.FindAll<AssociationExerciceWordAssociableElement>(), static word => word.IsSelected);
        Assert.DoesNotContain(Scenes.FindAll<AssociationExerciceFlashCardAssociableElement>(), static card => card.IsSelected);
    }

    [Fact]
    public void The_last_sounds_are_those_of_what_was_done_last()
    {
        Start("p2g6");
        while (Run.CurrentExercice.Value is not FlashCardAssociationExercice)
            Play(exercices: 1);
        Seconds(1);
        var voice = Scenes.Find<VoiceAudioSourceHandler>()!.GetAudioSource();
        var cards = Scenes.FindAll<AssociationExerciceFlashCardElementDataContainer>();
        foreach (var word in Scenes.FindAll<AssociationExerciceWordAssociableElement>())
        {
            word.Get<Button>()!.Click();
            Frames(3);
            // Starts the sound of a wrong card just before the right card is clicked, so the check
            // fails if that earlier sound wins over the word's own.
            cards.First(card => card.FlashCard.Value!.Entry != word.Word).GetBelow<AssociationExerciceFlashCardAudioButton>()!.Button.Click();
            cards.First(card => card.FlashCard.Value!.Entry == word.Word).Get<Button>()!.Click();
            Frames(3);
            Assert.True(voice.IsPlayingClip(word.Word!.Audio), word.Word.Reading);
        }

        // The next page comes by itself.
        Run.BackAction();
        AssertEnd("cards");

        Play();
        Assert.False(Screen.IsInStack.Value);
        Assert.True(Scenes.Find<LessonMinigameCompletedSoundHandler>()!.Get<AudioSource>()!.IsPlaying);
    }

    /// <summary>Continues on every page and solves so many exercises.</summary>
    private static void Play(int exercices = int.MaxValue)
    {
        // Pages are free and only exercises count, so the loop stops at whatever follows the last
        // solved exercise, often a page. The wait after AutoFinish gives the lesson time to move
        // on. By default it runs until the lesson has ended.
        while (Run.CurrentLessonState.Value != LessonState.NotStarted && exercices > 0)
            if (Run.CurrentLessonState.Value.IsLessonPage())
                Run.ContinueLesson();
            else
            {
                Run.CurrentExercice.Value!.AutoFinish();
                exercices--;
                Seconds(0.6);
            }
    }

    /// <summary>
    /// Run.StartLesson goes directly to the explanation, so tests need not wait for the opening to
    /// pass.
    /// </summary>
    private static void Start(string lesson)
    {
        LessonManager.Instance.StartLesson(Assets.Load<LessonData>($"Lessons/{lesson}"));
        Run.StartLesson();
    }

    private static void LoadSlot()
    {
        foreach (var holder in (BasicSaveData[])[Lessons, Words, Reviews, Forms])
            holder.Load(Slot);
    }

    /// <summary>
    /// Entries are trimmed, so the expected text may run over several lines, but no entry may
    /// itself contain a comma.
    /// </summary>
    private void AssertJournal(string expected) =>
        Assert.Equal(expected.Split(',', StringSplitOptions.TrimEntries), _journal);

    private void AssertEnd(params string[] expected) => Assert.Equal(expected, _journal.TakeLast(expected.Length));
}
