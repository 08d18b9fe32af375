/*
 * Plays the kanji card minigame through its interface and questions its card generator directly.
 * Tests of play call Begin, which opens and starts the game, then act through Move and DoubleClick
 * at the places where the cards are. Tests of the generator open the game without starting it,
 * because they need just the objects of its scene. Step, Lives and Words read assets that the
 * running game uses too, so a test that narrows Words has to do so before it asks for a deal.
 */
using Minigames;
using Tools;
using VelmiraKanji;
using VelmiraKanji.Views;
using static Tests.MinigameTests.CardTable;

namespace Tests.MinigameTests;

public sealed class CardGame : MinigameTest
{
    /// <summary>
    /// The asset's value is read at every use, so the loop in Goes_on_to_larger_steps_with sees the
    /// step change while it plays.
    /// </summary>
    private static int Step => Assets.Load<IntReactiveVariable>("Minigames/VelmiraKanji/Step").Value;

    private static int Lives => Assets.Load<GameLife>("Minigames/VelmiraKanji/Lives").Value;

    private static WordPool Words => Assets.Load<WordPool>("Minigames/VelmiraKanji/Words");

    [Theory]
    [InlineData("mouse")]
    [InlineData("keyboard")]
    [InlineData("gamepad")]
    [InlineData("virtual mouse")]
    public void Goes_on_to_larger_steps_with(string device)
    {
        // The virtual mouse is moved by a gamepad, so this case gets no hands, and a non-null
        // gamepad later picks its branch. The other three devices leave gamepad null.
        var hands = device == "virtual mouse" ? null : HandsWith(device);
        var gamepad = hands == null ? PlugInGamepad() : null;
        Begin();
        Assert.Equal(6, Cards.Count);
        while (Step < 4)
        {
            var (card, target) = FindRightMove();
            if (gamepad != null)
            {
                PointWithGamepad(gamepad, card.Transform.Position);
                // The trigger is held before the pointer travels and released at the target, which
                // makes a drag. Pointing at the target first would leave nothing to drag.
                Hold(gamepad.RightTrigger);
                PointWithGamepad(gamepad, target.Transform.Position);
                Release(gamepad.RightTrigger);
            }
            else if (device == "mouse")
                Move(card, target);
            else
            {
                // Keyboard and gamepad do not drag: the card is pressed to choose it and the
                // target is pressed to receive it.
                hands!.Press(card);
                hands.Press(target);
            }

            // Gives the game a few frames to take in the move before Step and the next right move
            // are read from the table.
            Frames(5);
        }

        Assert.Equal((12, 3), (Cards.Count, Lives));
        Assert.True(Score > 0);
    }

    [Fact]
    public void Wrong_moves_cost_a_heart_each_and_empty_places_cost_nothing()
    {
        Begin();
        var (empty, stack) = FindRightMove();
        Move(empty, stack);
        // The score is noted after the one right move, so the later comparisons show that neither
        // free moves nor wrong ones change it.
        var (score, other) = (Score, Cards.First(card => card != stack));
        Move(empty, other);
        Move(empty, Bin);
        DoubleClick(empty);
        Move(stack, empty);
        // Two drags and a double click from the vacated place cost no life. The pile was then
        // moved there, so that place now holds its 2 notes.
        Assert.Equal((3, score, 2), (Lives, Score, NoteOf(empty).GetNumberOfNotes()));

        // Three wrong moves in a row spend the three lives: a pair that does not match, a word's
        // card in the bin, and a double click on such a card. That ends the game, and the
        // unchanged score becomes the best score.
        Move(empty, other);
        Move(other, Bin);
        DoubleClick(other);
        Read();
        Assert.Equal((GameState.GameOver, score), (State, Scores.GetBestScore("velmiraKanji")));
        Assert.Empty(Scenes.FindAll<MinigameHeartView>());

        // The cards of a word have its number, intruders have none.
        var solution = Scenes.FindAll<KanjiNoteSolutionView>().Where(static card => card.GetModel<IKanjiNote>() is not EmptyNote)
            .Select(static card => (card.GetModel<IKanjiNote>()!.Key, Number: card.Object.Child("Solution")!.GetBelow<Label>()?.Text)).Distinct().ToArray();
        // Distinct has already merged cards that agree in key and number. A key that still occurs
        // twice would be a word with two numbers, and a number that occurs twice would be shared
        // by two words.
        Assert.Distinct(solution.Select(static word => word.Key));
        Assert.Distinct(solution.Select(static word => word.Number));

        ClickOn("Again");
        Assert.Equal((3, 3, 1, 0, 6), (Lives, Scenes.FindAll<MinigameHeartView>().Count, Step, Score, Cards.Count));
    }

    [Fact]
    public void An_intruder_that_goes_first_earns_its_bonus_in_every_play()
    {
        Begin();
        var dealt = Scenes.Find<KanjiNotesDataContainer>()!;
        for (var play = 0; play < 2; play++)
        {
            Events.StartGame();
            // The hand-made deal is set after StartGame so that it stands in place of the cards of
            // that start. The "garbage" card is the intruder, and the two cards with key "a" form
            // the single word.
            dealt.SetValue([new ReadingKanjiNote("garbage", "あ"), new ReadingKanjiNote("a", "い"), new WordKanjiNote("a", "胃", "い")]);
            Seconds(1);
            DoubleClick(Cards[0]);
            Assert.Contains("1/1", Texts);
            Assert.Equal(Scenes.Find<VelmiraKanjiScoreComputer>()!.GetScoreOnSuccess(isFirstIntruder: true, step: 1), Score);
            // With the intruder gone, Cards[0] is now a card of the word. Joining it to the other
            // one clears the table, so the step goes from 1 to 2, and the next pass has to begin
            // at step 1 again for its expected score to hold.
            Move(Cards[0], Cards[1]);
            Assert.Equal(2, Step);
        }
    }

    [Fact]
    public void Velmira_answers_any_card_and_keeps_a_secret_for_one()
    {
        Begin();
        Scenes.Find<KanjiNotesDataContainer>()!.SetValue([new ReadingKanjiNote("garbage", "やま"), new ReadingKanjiNote("garbage", "すき")]);
        Seconds(1);
        Move(Cards[0], (Button)Widget("Velmira"));
        // Any one of the remarks will do, since the test does not know which is picked.
        Assert.Contains(Assets.Load<GameTextArrayDataHolder>("Story/Reactions/velmira").Value, static remark => Texts.Contains(remark));
        Assert.False(HasSecret("velmiraLove"));

        Move(Cards[1], (Button)Widget("Velmira"));
        // The second reading, すき, reveals the secret where やま did not. Both cards are still on the
        // table and no life or point has changed, so showing a card to her does not count as a
        // move.
        Assert.Equal((true, 3, 0, 2), (HasSecret("velmiraLove"), Lives, Score, Cards.Count));
    }

    [Fact]
    public void Every_deal_has_exactly_one_solution_however_few_words_are_known()
    {
        OpenGame("velmiraKanji");
        // The full word list is taken before the loop overwrites the pool. Reading it inside the
        // loop would pick from an already narrowed pool.
        var (generator, config, all) = (Scenes.Find<KanjiNotesGenerator>()!, Assets.Load<GameConfig>("Minigames/VelmiraKanji/Config"), Words.Value!);
        foreach (var known in (int[])[1, 2, 7, all.Length])
            for (var deal = 0; deal < 200; deal++)
            {
                Words.SetValue(all.PickNRandomElements(known));
                // The steps run from 1 to 10 and round again, so 200 deals try each step 20 times
                // for each number of known words.
                var parameters = config.GetStepParameters(1 + deal % 10);
                var notes = generator.GenerateNotes(parameters);
                // With all words known, a deal may fall at most 3 cards short of the maximum. With
                // fewer words, 2 cards are enough.
                Assert.InRange(notes.Length, known == all.Length ? parameters.MaxElements - 3 : 2, parameters.MaxElements);
                Assert.All(notes.Where(static note => !note.IsIntruder()).GroupBy(static note => note.Key), static word => Assert.InRange(word.Count(), 2, 3));
                // Compares what a card shows, its text if it has one and otherwise its image. Two
                // cards with the same face would be interchangeable and allow a second solution.
                Assert.Distinct(notes.Select(static note => (object?)(note as IText)?.Text ?? ((IImage)note).Image));
            }
    }

    [Theory]
    [InlineData("教室", "授業")]
    [InlineData("生徒", "教室")]
    [InlineData("雨", "天気")]
    [InlineData("歌", "歌う")]
    public void Words_of_which_one_picture_shows_both_are_never_dealt_together(string one, string other)
    {
        OpenGame("velmiraKanji");
        Words.SetValue([.. Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues().Where(word => word.DictionaryFormWord.Word == one || word.DictionaryFormWord.Word == other)]);
        // Makes sure that both words are in the pool. If one were missing, the checks below would
        // pass with a single word for the wrong reason.
        Assert.Equal(2, Words.Value!.Length);
        Assert.Single(Scenes.Find<KanjiNotesGenerator>()!.SelectWords(2, takeSimilarWords: false));
        Assert.Single(Scenes.Find<KanjiNotesGenerator>()!.SelectWords(2, takeSimilarWords: true));
    }

    [Fact]
    public void A_made_up_reading_is_that_of_no_word_with_the_same_writing()
    {
        OpenGame("velmiraKanji");
        // The writing 降ります can be read ふります or おります. A made-up reading for this word must
        // therefore not be おります, which would be correct too. The draw is repeated 500 times
        // because a single one could miss the clash.
        var (generator, snow) = (Scenes.Find<KanjiNotesGenerator>()!, Assets.Load<JapaneseWordDictionary>("Text/Words").Get("K00184")!);
        Assert.Equal(("降ります", "ふります"), (snow.Word.Word, snow.Reading));
        for (var deal = 0; deal < 500; deal++)
            Assert.DoesNotContain("おります", generator.GenerateIntruderNotRealWord([snow], 3).Select(static note => ((IText)note).Text));
    }

    [Fact]
    public void Without_words_the_table_is_empty_and_can_be_left()
    {
        OpenGame("velmiraKanji");
        Words.SetValue([]);
        ClickOn("Start");
        Assert.Contains(Texts, static text => text.Contains("Come back", StringComparison.Ordinal));
        ClickOn("Pause");
        ClickOn("Leave");
        WaitForScene();
        Assert.NotNull(Scenes.FindTagged("Player"));
    }

    private static void Begin()
    {
        OpenGame("velmiraKanji");
        ClickOn("Start");
        Seconds(1);
    }

    private static void Move(Button card, Button target) => Drag(card.Transform.Position, target.Transform.Position);

    private static void DoubleClick(Button card)
    {
        // The pause keeps an earlier click from being counted as the first half of this double
        // click.
        Seconds(0.5);
        for (var i = 0; i < 2; i++)
            Click(card.Transform.Position.X, card.Transform.Position.Y);
    }
}
