/*
 * Plays lessons on their real screen with mouse, keyboard or gamepad and checks what the player
 * sees, hears and keeps. A test calls Start, which waits out the opening, and then often
 * PlayWhile, which turns pages and solves exercises until the test's condition fails, so that it
 * stops just at the exercise it wants. Solve answers wrongly or incompletely first and rightly
 * afterwards. Run, State and the holders are looked up anew at each use, since the lesson
 * container belongs to the lesson that is running.
 */
using Audio;
using FeatureUnlock;
using SaveSystem;
using UIFlow;

namespace Tests.LessonTests;

/// <summary>A lesson on its screen, played with whatever is at hand.</summary>
public sealed class LessonsByHand : GameTest
{
    public LessonsByHand()
    {
        Scenes.OpenOnTopNow("Scenes/Start");
        Frames(2);
        // The folder has to exist before the three holders load from it.
        Directory.CreateDirectory($"{Files.DataFolder}/slot");
        foreach (var holder in (BasicSaveData[])[Lessons, Words, Reviews])
            holder.Load($"{Files.DataFolder}/slot");
    }

    private static LessonDataContainer Run => LessonManager.Instance.Get<LessonDataContainer>()!;

    private static LessonState State => Run.CurrentLessonState.Value;

    private static LessonsSavedDataHolder Lessons => Assets.Load<LessonsSavedDataHolder>("Saves/Lessons");

    private static WordsSavedDataHolder Words => Assets.Load<WordsSavedDataHolder>("Saves/Words");

    private static LearningWordsSaveDataHolder Reviews => Assets.Load<LearningWordsSaveDataHolder>("Saves/Reviews");

    [Theory]
    [InlineData("mouse")]
    [InlineData("slow mouse")]
    [InlineData("keyboard")]
    [InlineData("mouse and keyboard")]
    [InlineData("gamepad")]
    public void A_lesson_is_played_left_and_finished(string device)
    {
        var player = HandsWith(device);
        // Adds up the voices that still run at the moment a card exercise finishes. The sum must
        // stay 0, or the end of the exercise would cut a word off.
        var cutOff = 0;
        using var ears = new Ears();
        using var steps = LessonsEvents.Instance.OnCurrentExerciceFinished
            .Where(static _ => Run.CurrentExercice.Value is FlashCardAssociationExercice)
            .Subscribe(_ => cutOff += AudioEvents.Instance.CurrentVoicesRunningCount);
        Start("p1g1");
        PlayWhile(player, () => Run.ExerciceSequence!.GetFinishedCount() < 6);
        // There may be several such buttons, and only one that is interactable can be pressed.
        player.Press(Scenes.FindAll<CloseThisScreenButton>().First(button => button.IsInteractable()).Button);
        Seconds(0.5);
        // 6 of 13 exercises are kept when the lesson is left, while its words are not yet counted
        // as learned.
        Assert.Equal(new LessonSavedData("p1g1", 6, 13), Lessons.GetNotCompletedLesson("p1g1"));
        Assert.Equal(0, Words.WordCount);

        Start("p1g1");
        // The second start goes on after the 6 exercises done instead of at the beginning.
        Assert.Equal(6, Run.ExerciceSequence!.GetFinishedCount());
        PlayWhile(player, static () => State != LessonState.NotStarted);
        Seconds(0.5);
        Assert.True(Lessons.IsLessonFinished("p1g1"));
        Assert.Equal((10, 10), (Words.WordCount, Reviews.Count));
        Assert.False(Assets.Load<UIScreen>("Screens/Lesson").IsInStack.Value);
        ears.AssertOneVoiceAtATime();
        Assert.Equal(0, cutOff);
    }

    [Fact]
    public void Who_types_as_a_newcomer_is_told_which_letters_are_meant()
    {
        Start("p0g1");
        // The order of the tests matters: a page has no exercise to look at, and text exists only
        // once the type has matched.
        PlayWhile(HandsWith("keyboard"), static () => State.IsLessonPage() || Run.CurrentExercice.Value is not TextAnswerBasedExercice text || text.GetCorrectAnswer() != "こんにちは");
        // The letters come in the order of the kana table, こちにはん, and not in that of the word, so
        // they don't give the answer away.
        Assert.Equal(["ko", "chi", "ni", "ha", "nn"], Scenes.FindAll<KeyNewKanaRomajiView>().Select(static romaji => romaji.Get<Label>()!.Text).Where(static text => text.Length > 0));

        Assert.True(Scenes.Find<DictionaryEntryWordAutoAudioPlayer>()!.IsPlayingAudio);

        // After "konn" the ん is complete, so "ichiwa" makes こんいちわ, and the help asks for n i.
        // Three Backspaces take いちわ away and leave こん.
        Write("konn");
        Assert.Null(Help);
        Write("ichiwa");
        Assert.Contains("press n i", Help);
        for (var kana = 0; kana < 3; kana++)
            Tap(Key.Backspace);
        // Now the word reads こんにちわ: it sounds right but is written with は, typed h a. One
        // Backspace removes the わ.
        Write("nichiwa");
        Assert.Contains("h a", Help);
        Tap(Key.Backspace);
        Write("ha");
        Assert.Null(Help);
        // The right letters alone don't finish the exercise here; Enter hands them in.
        Tap(Key.Enter);
        Frames(2);
        Assert.True(Run.CurrentExercice.Value!.IsFinished());

        static void Write(string letters)
        {
            foreach (var letter in letters)
            {
                Type($"{letter}");
                Frames(2);
            }
        }
    }

    [Fact]
    public void Another_word_of_that_meaning_is_no_mistake()
    {
        Start("p0g2");
        PlayWhile(HandsWith("keyboard"), static () => State.IsLessonPage() || Run.CurrentExercice.Value is not TextAnswerBasedExercice text || text.GetCorrectAnswer() != "なん");
        HandsWith("keyboard").Write("なに");
        Frames(2);
        Assert.Equal("Almost! Here, write なん.", Help);
        // The other reading is neither accepted nor treated as wrong: the exercise stays open and
        // the sound for mistakes is silent.
        Assert.False(Run.CurrentExercice.Value!.IsFinished() || Scenes.Find<TextExerciceWrongAnswerSoundHandler>()!.Get<AudioSource>()!.IsPlaying);

        // A second press of Enter doesn't shorten what was too long.
        HandsWith("keyboard").Write("なんです");
        Frames(2);
        Tap(Key.Enter);
        Assert.False(Run.CurrentExercice.Value!.IsFinished());
        // One Backspace is enough for the next Enter to be accepted, although なんです is two kana
        // longer than なん.
        Tap(Key.Backspace);
        Tap(Key.Enter);
        Assert.True(Run.CurrentExercice.Value!.IsFinished());
    }

    [Theory]
    [InlineData("mouse")]
    [InlineData("keyboard")]
    public void Who_left_out_the_end_of_a_long_vowel_writes_only_that(string device)
    {
        var player = HandsWith(device);
        Start("p1g1");
        PlayWhile(player, static () => State.IsLessonPage());
        // The answer is ありがとう, so only the last う is missing.
        player.Write("ありがと");
        Assert.Contains("key u", Help);
        Seconds(0.4);

        // Writing that one kana finishes the exercise, which shows that the four before it were
        // kept.
        player.Write("う");

        Assert.True(Run.CurrentExercice.Value!.IsFinished());
    }

    /// <summary>
    /// A key is held for one frame, or for six, long enough to be still down in the frames after
    /// its letter was typed.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void Letters_that_also_move_the_selection_are_written_after_the_page_was_turned_with_Enter(int framesHeld)
    {
        Start("p0g1");
        while (State.IsLessonPage())
        {
            Tap(Key.Enter);
            Seconds(0.5);
        }

        foreach (var letter in "sushi")
        {
            var key = Enum.Parse<Key>($"{letter}", ignoreCase: true);
            // The press of the key and the letter it types are separate events, and both are fed
            // before a frame passes. The press could move the selection, the letter belongs in the
            // field.
            Input.Feed(InputEvent.Press(Input.Keyboard[key]));
            Input.Feed(InputEvent.Type(letter));
            Frames(framesHeld);
            Release(key);
        }

        Assert.Equal("すし", Scenes.Find<TextField>()!.Text);
    }

    [Fact]
    public void Skipping_the_explanation_leads_to_the_first_word()
    {
        Start("p0g1");
        // The button is hidden at this point, so the search includes inactive ones, and its parent
        // must be activated as well for it to count as shown.
        var skip = Scenes.FindAll<LessonSkipTopicButton>(includeInactive: true)[0];
        skip.Object.Parent!.SetActive(true);
        skip.Object.SetActive(true);

        skip.ClickAction();

        // Skipping the explanation finishes no exercise, hence the 0.
        Assert.Equal((LessonState.WordLessonPage, 0), (State, Run.ExerciceSequence!.GetFinishedCount()));
    }

    [Fact]
    public void Typing_after_a_wrong_answer_begins_the_next_one()
    {
        var player = HandsWith("keyboard");
        Start("p1g1");
        for (var word = 0; word < 2; word++)
        {
            while (State.IsLessonPage())
            {
                player.Press(Scenes.Find<LessonContinueButton>()!.Button);
                Seconds(0.8);
            }

            var exercice = (TextAnswerBasedExercice)Run.CurrentExercice.Value!;
            // As many kana as the answer has, so that it is judged as wrong and not as too short.
            player.Write(new string('な', exercice.GetCorrectAnswer().Length));
            Assert.False(exercice.IsFinished());
            Seconds(0.4);
            // The whole answer is written without deleting anything: the wrong letters must give
            // way to the first new one.
            player.Write(exercice.GetCorrectAnswer());
            Assert.True(exercice.IsFinished());
            Seconds(2);
        }
    }

    [Fact]
    public void Keys_take_the_last_block_back_and_pass_over_fixed_ones()
    {
        var player = HandsWith("keyboard");
        Start("p1g1");
        PlayWhile(player, static () => State.IsLessonPage() || Run.CurrentExercice.Value is not PutSentenceInCorrectOrderExercice);
        var line = Scenes.Find<AnswerByBlocksDataContainer>()!;
        // Replaces the sentence of the exercise with a known one, so that the counts below don't
        // depend on the lesson.
        line.Init(new("$それ|$は|みず|です|。"));
        Frames(5);
        player.Press(Scenes.FindAll<AnswerByBlockElementDataContainer>().First(static block => !block.IsResult).Get<Button>()!);
        Frames(5);
        // The block just pressed and three others that no Backspace removes: the first leaves 3,
        // and so does the second.
        Assert.Equal(4, Placed());

        Tap(Key.Up);
        Tap(Key.Left);
        // Moving left from the end stops at a block that can be taken back.
        Assert.False(Focus.Highlighted!.Get<AnswerByBlockElementDataContainer>()!.Block.Value!.IsFixed);
        Tap(Key.Backspace);
        Assert.Equal(3, Placed());
        Tap(Key.Backspace);
        Assert.Equal(3, Placed());

        // A place without a block holds a negative value.
        int Placed() => line.BlocksInResult.Count(static place => place.Value >= 0);
    }

    [Fact]
    public void Whoever_goes_on_does_not_wait_for_the_rest_of_the_sentence()
    {
        var player = HandsWith("slow mouse");
        Start("p1g1");
        PlayWhile(player, static () => State.IsLessonPage() || Run.CurrentExercice.Value is not PutSentenceInCorrectOrderExercice);
        // Kept for the comparison at the end, as the current exercise will have changed by then.
        var exercice = Run.CurrentExercice.Value;
        player.PutInOrder();
        var voice = Scenes.Find<AnswerByBlockSentenceAudioAutoPlayer>()!.GetAbove<AudioSource>()!;
        // Waits until the recording of the sentence itself is heard, told from the others by a
        // name made of digits only. Going on earlier would not show that it is interrupted.
        while (!voice.Voices.Any(static heard => !heard.HasEnded && heard.Clip.Name.All(char.IsDigit)))
            Frames();

        player.GoOn();
        Seconds(0.6);

        Assert.NotEqual(exercice, Run.CurrentExercice.Value);
    }

    [Fact]
    public void Pages_offer_only_ways_that_lead_somewhere()
    {
        Start("p1g1");
        Frames(2);
        // Nothing lies before the first page, so there is no way back.
        Assert.Equal("continue", Ways);
        Run.ContinueLesson();
        Frames(2);
        Assert.Equal("back continue", Ways);
        // The five kana of ありがとう, in the order of the kana table.
        Assert.Equal("あうがとり", string.Concat(Scenes.FindAll<KanaTextView>().Select(static kana => kana.Get<Label>()!.Text)));

        Assets.Load<FeaturesSavedDataHolder>("Saves/Features").UnlockFeature(Assets.Load<FeatureData>("Story/Features/dictionary"), save: false);
        // Going back and forth shows the page anew, now with the dictionary unlocked, which brings
        // the way to skip.
        Run.BackAction();
        Run.ContinueLesson();
        Frames(2);
        Assert.Equal("back continue skip", Ways);
        Scenes.Find<LessonSkipTopicButton>()!.TriggerAction();
        // Skipping a word counts its exercise as finished, unlike skipping an explanation, and the
        // next word is the topic.
        Assert.Equal((1, "おねがいします"), (Run.ExerciceSequence!.GetFinishedCount(), Run.CurrentTopic.Value!.ToString()));

        Run.FinishLesson();
        Seconds(1);
        Start("dakuten");
        Frames(40);
        Assert.Equal("", Ways);
        // With no other way to offer, the exit button draws attention by its size; at rest its
        // scale would be 1.
        Assert.NotEqual(1, Scenes.Find<LessonExitButtonScaleAnimator>()!.Rect.LocalScale.X);
    }

    /// <summary>
    /// Null both when there is no such view and when it is hidden.
    /// </summary>
    private static string? Help => Scenes.Find<LessonTypingSlipHelpView>() is { } help && help.IsShown() ? help.GetBelow<Label>()!.Text : null;

    /// <summary>
    /// Names in a fixed order, whatever the order on the screen; a button that isn't found is left
    /// out.
    /// </summary>
    private static string Ways => string.Join(' ', new (string Name, Component? Button)[]
    {
        ("back", Scenes.Find<LessonBackButton>()), ("continue", Scenes.Find<LessonContinueButton>()), ("skip", Scenes.Find<LessonSkipTopicButton>()),
    }.Where(static way => way.Button != null).Select(static way => way.Name));

    /// <summary>The opening lasts 3.1 seconds.</summary>
    private static void Start(string lesson)
    {
        LessonManager.Instance.StartLesson(Assets.Load<LessonData>($"Lessons/{lesson}"));
        // At 3 seconds the lesson is still opening, at 3.5 it shows a page, so a changed length of
        // the opening fails here and not somewhere later.
        Seconds(3);
        Assert.Equal(LessonState.Started, State);
        Seconds(0.5);
        Assert.True(State.IsLessonPage());
    }

    /// <summary>
    /// The condition is asked only between steps, so the page or exercise at which it fails is left
    /// untouched for the test. 100 steps are the limit for a lesson that is stuck.
    /// </summary>
    private static void PlayWhile(Hands player, Func<bool> goesOn)
    {
        for (var steps = 0; goesOn(); steps++)
        {
            Assert.True(steps < 100, "The lesson does not get on.");
            if (State.IsLessonPage())
                player.GoOn();
            else
                Solve(Run.CurrentExercice.Value!, player);
            Seconds(0.8);
            // A finished exercise stays current for a while. Without this wait the next round
            // would try to solve it again.
            while (State == LessonState.Exercice && Run.CurrentExercice.Value!.IsFinished())
                Frames();
        }
    }

    /// <summary>
    /// The first attempt must leave the exercise open, and the pauses let the screen take it in
    /// before the right one. An exercise of a kind without a case fails at the last assertion,
    /// which names it.
    /// </summary>
    private static void Solve(Exercice exercice, Hands player)
    {
        switch (exercice)
        {
            case FlashCardAssociationExercice cards:
                PutOnCards(cards, player);
                break;
            case PutSentenceInCorrectOrderExercice:
                player.PutInOrder(isRight: false);
                Assert.False(exercice.IsFinished());
                Seconds(1.2);
                player.PutInOrder();
                Seconds(0.5);
                player.GoOn();
                break;
            case TextAnswerBasedExercice text:
                // Leaves out the last kana: こんにちは becomes こんにち.
                player.Write(text.GetCorrectAnswer()[..^1]);
                Assert.False(exercice.IsFinished());
                Seconds(0.4);
                player.Write(text.GetCorrectAnswer());
                break;
        }

        Frames(2);
        Assert.True(exercice.IsFinished(), $"{exercice.GetType().Name} {exercice.Topic}");
    }

    /// <summary>
    /// Pairs words with cards in both orders: the wrong pair begins with the word, the right ones
    /// with the card.
    /// </summary>
    private static void PutOnCards(FlashCardAssociationExercice exercice, Hands player)
    {
        var words = Scenes.FindAll<AssociationExerciceWordAssociableElement>().ToArray();
        var cards = Scenes.FindAll<AssociationExerciceFlashCardAssociableElement>().ToArray();
        Assert.Equal((exercice.Entries.Length, exercice.Entries.Length), (words.Length, cards.Length));
        // With keys the first word is highlighted from the start; with a pointer nothing needs to
        // be.
        if (Focus.IsByKeys)
            Assert.Equal(words[0].Object, Focus.Highlighted?.Object);

        // The key for listening says the word of the highlighted card alone.
        var heard = new List<int>();
        // Each card's listening button reports its card's index, so the list shows which cards
        // spoke. The subscription ends with the block, before cards are pressed for the answer.
        using (Observable.Merge(cards.Select(card => card.GetBelow<AssociationExerciceFlashCardAudioButton>()!.Button.Clicked.Select(_ => card.FlashCardIndex))).Subscribe(heard.Add))
        {
            Focus.SelectByKeys(cards[^1].Object);
            Frames(3);
            Tap(Key.R);
        }

        Assert.Equal([cards[^1].FlashCardIndex], heard);

        // The first word goes on a wrong card, after which both rest for a second.
        var wrong = cards.First(card => exercice.GetFlashCard(card.FlashCardIndex).Entry != words[0].Word);
        Choose(words[0], wrong);
        Assert.False(words[0].Get<Button>()!.IsInteractable || wrong.Get<Button>()!.IsInteractable);
        // Slightly more than the second of rest, as both are needed again below.
        Seconds(1.1);

        // Whoever chooses another card no longer means the first.
        foreach (var word in words)
        {
            // For the last word no wrong card is left to press, so this step is passed over.
            if (cards.FirstOrDefault(card => card.Get<Button>()!.IsInteractable && exercice.GetFlashCard(card.FlashCardIndex).Entry != word.Word) is { } other)
                player.Press(other.Get<Button>()!);
            Choose(cards.First(card => exercice.GetFlashCard(card.FlashCardIndex).Entry == word.Word), word);
            // After a pair the highlight moves to the next word in line. The last word has none
            // after it.
            if (Focus.IsByKeys && word != words[^1])
                Assert.Equal(words[Array.IndexOf(words, word) + 1].Object, Focus.Highlighted?.Object);
        }

        void Choose(Component first, Component then)
        {
            player.Press(first.Get<Button>()!);
            // A double click chooses too.
            if (player is MouseHands)
                Tap(Input.Mouse.Primary);
            // And the confirm key takes no other word unseen.
            if (player is BothHands)
                Tap(Key.Enter);
            // Completes the pair; what was pressed in between must not have undone the first
            // choice.
            player.Press(then.Get<Button>()!);
            Frames(3);
            // After the last pair the exercise is over, and there are no words left to check.
            if (player is BothHands && !exercice.IsFinished())
            {
                // After the pair, it only shows where the keys are.
                Read();
                Tap(Key.Enter);
                Assert.DoesNotContain(words, static word => word.IsSelected);
                Assert.NotNull(Focus.Highlighted);
            }
        }
    }
}
