/*
 * Checks that a second confirm press soon after the first does nothing the player didn't mean, in
 * sentence blocks, lesson pages, the card table, closed screens, the wardrobe and talks. Each test
 * goes home, opens one of these, presses twice in quick succession and compares the game's state
 * with that of a single press. Several then wait and press again, to show that a deliberate press
 * still counts.
 */
using CharacterSkins;
using Dialogue;
using RPG2D;
using Tests.MinigameTests;
using Tools2D;
using VelmiraKanji;

namespace Tests.UIFlowTests;

/// <summary>Many players press the confirm key once more than needed. The second press reaches nothing that they haven't seen.</summary>
public sealed class ConfirmingTwice : OpenedScreen
{
    [Fact]
    public void Places_one_block_of_a_sentence()
    {
        GoHome();
        Tap(Key.Down);
        Open("a question in blocks");
        Read();
        Tap(Key.Enter);
        Tap(Key.Enter);
        // A place in the result holds a value of 0 or more once a block lies in it, so counting
        // these gives the number of placed blocks.
        Assert.Single(Scenes.Find<AnswerByBlocksDataContainer>()!.BlocksInResult, static place => place.Value >= 0);

        Read();
        Tap(Key.Enter);
        Assert.Equal(2, Scenes.Find<AnswerByBlocksDataContainer>()!.BlocksInResult.Count(static place => place.Value >= 0));
    }

    [Fact]
    public void Never_takes_a_block_of_a_sentence_back()
    {
        GoHome();
        Tap(Key.Down);
        Open("a question in blocks");
        // The first block is left for the end. From the last one it is further away than the finished part above.
        Read();
        Tap(Key.Right);
        // The count has to rise by one with each Enter, from 1 to 4. If the highlight went to the
        // finished part, Enter would take a block back and the count would fall.
        for (var placed = 1; placed <= 4; placed++)
        {
            Tap(Key.Enter);
            Assert.Equal(placed, Scenes.Find<AnswerByBlocksDataContainer>()!.BlocksInResult.Count(static place => place.Value >= 0));
            Read();
        }
    }

    [Fact]
    public void Goes_on_beside_a_block_that_was_clicked()
    {
        GoHome();
        Open("a question in blocks");
        Seconds(1);
        // Blocks already in the result are left out, so this is the second one still on offer.
        // Right and Enter must then go on from it and place another.
        HandsWith("mouse").Press(Scenes.FindAll<AnswerByBlockElementDataContainer>().Where(static element => !element.IsResult).ElementAt(1).Get<Button>()!);
        Seconds(1);
        Tap(Key.Right);
        Tap(Key.Enter);
        Assert.Equal(2, Scenes.Find<AnswerByBlocksDataContainer>()!.BlocksInResult.Count(static place => place.Value >= 0));
    }

    [Theory, InlineData("mouse"), InlineData("keyboard")]
    public void Turns_one_page_of_an_explanation(string device)
    {
        GoHome();
        LessonManager.Instance.StartLesson(Assets.Load<LessonData>("Lessons/velmiraDictionary"));
        Seconds(6);
        var lesson = LessonManager.Instance.Get<LessonDataContainer>()!;
        for (var page = 0; page < 2; page++)
        {
            // Each round ends with two presses 0.1 s apart. If both counted in round 0, round 1
            // would find page 2 instead of 1.
            Assert.Equal((LessonState.LessonExplanationPage, page), (lesson.CurrentLessonState.Value, lesson.ExplanationStep.Value));
            Seconds(1);
            HandsWith(device).Press(Widget("Continue"));
            Seconds(0.1);
            Tap(device == "mouse" ? Input.Mouse.Primary : Input.Keyboard[Key.Enter]);
        }
    }

    [Fact]
    public void Joins_two_cards_of_Velmiras_table_and_picks_up_no_other()
    {
        GoHome();
        Tap(Key.Down);
        Open("Velmira's game");
        Assert.Equal(CardTable.Cards[0].Object, Focus.Highlighted?.Object);
        var dragged = Assets.Load<KanjiNoteReactiveVariable>("Minigames/VelmiraKanji/DraggedNote");
        // Cards that belong together share a key. Intruders are left out, and the first group
        // supplies the two cards to join.
        var word = CardTable.Cards.Where(static card => !CardTable.NoteOf(card).IsIntruder()).GroupBy(static card => CardTable.NoteOf(card).Key).First().ToArray();
        // Every round presses Enter twice. The first must leave card 0 held, not put down again.
        // The second joins it with its partner and must leave nothing held. The third shows that
        // the partner can still be picked up after a pause.
        foreach (var (pressed, held) in ((Button, SceneObject?)[])[(word[0], word[0].Object), (word[1], null), (word[1], word[1].Object)])
        {
            Focus.SelectByKeys(pressed.Object);
            Read();
            Tap(Key.Enter);
            Tap(Key.Enter);
            Assert.Equal(held, dragged.Card);
        }
    }

    [Fact]
    public void Clicks_only_what_was_there_at_the_first_click()
    {
        GoHome();
        // Walking by click is switched on so that a click which falls through the closed bag would
        // move the player.
        WalkOptions.Instance.ClickToMoveEnabled.Value = true;
        var player = Scenes.Find<Interactor>()!.Transform;
        var place = player.Position;
        Open("Bag");
        Seconds(1);
        HandsWith("mouse").Press(Widget("Done"));
        Seconds(0.3);
        Assert.Equal("", OpenScreens);
        Tap(Input.Mouse.Primary);
        Seconds(1);
        Assert.Equal(place, player.Position);

        // The same click, a second later, does move the player. This proves that the earlier one
        // was held back and did not merely hit a spot without effect.
        Tap(Input.Mouse.Primary);
        Seconds(1);
        Assert.NotEqual(place, player.Position);
    }

    [Fact]
    public void Opens_the_colours_of_the_wardrobe_and_does_not_close_them()
    {
        GoHome();
        Open("Wardrobe");
        Seconds(1);
        // For the second colour the screen is already open, and it has to stay on the stack there
        // as well.
        foreach (var colour in Scenes.FindAll<SkinElementColorPickerButton>().Where(static colour => colour.IsInteractable()).Take(2))
        {
            HandsWith("mouse").Press(colour.Button);
            Seconds(0.1);
            Tap(Input.Mouse.Primary);
            Seconds(1);
            Assert.True(Assets.Load<UIFlow.UIScreen>("Screens/WardrobeColors").IsInStack.Value);
        }
    }

    [Fact]
    public void Ends_a_talk_and_begins_no_other()
    {
        GoHome();
        var (player, person) = (Scenes.Find<Interactor>()!, Scenes.Find<NPCInteractable>()!);
        player.Transform.Position = person.Transform.Position - new Vector2(0, 1);
        Seconds(0.5);
        Tap(Key.E);
        Assert.True(DialogueManager.Instance.IsDialogueRunning);

        // E is pressed at a readable pace until the talk is over, so the last press is the one
        // that ended it.
        while (DialogueManager.Instance.IsDialogueRunning)
        {
            Seconds(0.6);
            Tap(Key.E);
        }

        // The player still stands beside the same person, so any of these presses could begin the
        // talk again if it were let through.
        for (var presses = 0; presses < 3; presses++)
            Tap(Key.E);
        Seconds(0.5);
        Assert.False(DialogueManager.Instance.IsDialogueRunning);
    }
}
