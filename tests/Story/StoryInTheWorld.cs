/*
 * Plays the game by keys, positions and completed objectives, and checks who talks, what is shown
 * and where doors lead. The constructor opens the square of Takamatsu with tutorials off; tests
 * set elsewhere load their own scene on top of that start and wait for it to settle. Approach puts
 * the player before a spot of the map, Meet also presses the key to interact, and Leave cancels
 * the talk, which has to happen before the next Meet. Progress is moved directly through the quest
 * data, either before a scene is loaded or while it is open, depending on which of the two a test
 * is about.
 */
using Dialogue;
using Quest;
using Tools;
using RPG2D;
using Tools2D;
using Tutorial;

namespace Tests.StoryTests;

/// <summary>The square of Takamatsu, where Torbek waits below the clock until the right bus is found.</summary>
public sealed class StoryInTheWorld : GameTest
{
    private readonly QuestSaveDataHolder _quests;

    public StoryInTheWorld()
    {
        // Switched off before the scene opens, so that no tutorial takes the keys the tests press.
        TutorialOptions.Instance.Enable.Value = false;
        Scenes.OpenOnTopNow("Scenes/takamatsu_square");
        Seconds(1);
        _quests = Assets.Load<QuestSaveDataHolder>("Saves/Quests");
    }

    /// <summary>The lessons shown by the marks above characters.</summary>
    private static IEnumerable<string> LessonsInTheAir => Scenes.FindAll<LessonReactiveDataContainer>()
        .Where(static mark => mark.GetAbove<NPCInteractable>() != null).Select(static mark => mark.Value!.Id);

    /// <summary>
    /// Gives "none" when no node is current, so that tests can compare plain strings and can also
    /// wait for the end of a talk.
    /// </summary>
    private static string Node => Assets.Load<ReactiveDialogueNodeDataHolder>("Dialogue/CurrentNode").Value?.Id ?? "none";

    [Fact]
    public void People_say_what_fits_the_story()
    {
        Assert.Equal(["Lessons/p1g2"], LessonsInTheAir);
        Meet("talk/clock");
        Assert.Equal("Story/Nodes/torbek/clock", Node);
        Assert.Equal("torbek", NPCDialogueManager.Instance.CurrentNPC?.Key);
        SavePicture("people");

        Leave();
        // The scene is not loaded again between these meetings, so the people in it must follow
        // the progress while it is open.
        Complete("learnPeople");
        Meet("talk/clock");
        Assert.Equal("Story/Nodes/torbek/pink", Node);

        Leave();
        Complete("chooseBus");
        Meet("talk/clock");
        // Meet does not fail when nobody answers; the missing node is what shows that Torbek is
        // gone.
        Assert.Equal("none", Node);
    }

    [Fact]
    public void After_a_talk_the_next_task_names_who_answers_until_the_player_turns()
    {
        Scenes.Load("Scenes/plane_cabin");
        Seconds(1);
        Meet("talk/tray");
        Assert.Equal("pombel", NPCDialogueManager.Instance.CurrentNPC?.Key);
        // Completed while the talk is still open, so that the new task is in force at the moment
        // the talk ends.
        CompleteUntil("planeToJapan.learnHello");
        Leave();
        // The player has not moved: the target changed from Pombel to the rival because the next
        // task names him.
        Assert.Equal("rival", Answering());

        // Turning hands the choice back to the direction the player faces.
        Hold(Key.Up);
        Frames(3);
        Release(Key.Up);
        Assert.Equal("pombel", Answering());

        // From the aisle the rival is nearer than Pombel. When the talk is over, the task names neither.
        CompleteUntil("planeToJapan.meetRival");
        Scenes.Find<Interactor>()!.Transform.Position -= new Vector2(0.25f, 0.7f);
        Seconds(0.5);
        Tap(Key.E);
        Seconds(1);
        Assert.Equal("pombel", NPCDialogueManager.Instance.CurrentNPC?.Key);
        CompleteUntil("planeToJapan.learnSeat");
        Leave();
        // The counterpart to the first half: without a name in the task, the target stays with the
        // one just talked to, although the rival is nearer.
        Assert.Equal("pombel", Answering());

        // Null if there is no target or if it is a thing instead of a person.
        static string? Answering() => (Scenes.Find<Interactor>()!.Target.Value as NPCInteractable)?.NpcData.Key;
    }

    [Fact]
    public void Whoever_ended_a_talk_with_an_answer_can_begin_it_again()
    {
        var quest = Assets.Load<Quest.Quest>("Story/Quests/noodleDebt");
        _quests.CompleteObjective(quest, quest.GetObjective("noodleDebt.learnDots")!, autoSwitchToQuest: false);
        _quests.CompleteObjective(quest, quest.GetObjective("noodleDebt.followCat")!, autoSwitchToQuest: false);
        Scenes.Load("Scenes/ritsurin_day");
        Seconds(1);
        Meet("talk/gate");
        Tap(Key.E);
        Seconds(1);
        // Does not assume which answer is highlighted at first, but presses Down until the second
        // one is.
        while (Focus.Highlighted?.Object.Name != "Second")
            Tap(Key.Down);
        Tap(Key.Enter);
        Seconds(1);
        Assert.Equal("none", Node);
        // Pressed without moving or turning, so the target must have survived the end of the talk.
        Tap(Key.E);
        Seconds(1);
        Assert.Equal("Story/Nodes/rival/duel", Node);
    }

    [Fact]
    public void Things_can_be_read_where_the_map_has_them()
    {
        // Spots without a name are passed over. ToString gives the form "sign/squareSign", by
        // which Approach finds the spot again.
        foreach (var spot in Scenes.Find<SceneMap>()!.Map.Objects.Where(static spot => spot.Kind is "look" or "sign" && spot.Name.Length > 0))
        {
            Meet(spot.ToString());
            Assert.NotEqual("none", Node);
            Leave();
        }
    }

    [Fact]
    public void A_balloon_tells_how_to_turn_to_what_is_near()
    {
        foreach (var (place, deed) in new[] { ("talk/clock", "Talk"), ("sign/squareSign", "Look") })
        {
            Approach(place);
            // The widths compared below come from the layout, which has to run after the balloon
            // has changed its text.
            Canvas.LayOut();
            var balloon = Scenes.Find<TargetKindView>()!;
            Assert.Equal(["<sprite name=key_e>", deed], balloon.GetAllBelow<Label>().Select(static label => label.Text));
            // The balloon is as wide as its labels together plus 50: labels of 30 and 60 would
            // give 140.
            Assert.Equal(balloon.GetAllBelow<Label>().Sum(static label => label.Rect.Size.X) + 50, balloon.Rect.Size.X);
        }
    }

    [Fact]
    public void The_panel_of_quests_counts_along()
    {
        var gifts = Assets.Load<NPCGift.NPCGiftSaveData>("Saves/Gifts");
        gifts.Load(Files.DataFolder);
        // Switches to the quest, unlike the helpers below, because the panel shows only the
        // current objective.
        _quests.StartQuest(Assets.Load<Quest.Quest>("Story/Quests/gardenCats"), autoSwitchToQuest: true);
        Seconds(1);
        Assert.EndsWith("(0/3)", Task());

        Meet("talk/clock");
        // Given while a talk is open; the panel is read only after the talk has ended.
        gifts.GiveGift(new(Assets.Load<NPCData>("Story/People/gardenCat"), Assets.Load<Inventory.ItemData>("Story/Items/fishSnack")), 1);
        Leave();
        Assert.EndsWith("(1/3)", Task());

        static string Task() => Scenes.Find<CurrentObjectiveDisplayView>()!.Get<Label>()!.Text;
    }

    [Fact]
    public void The_mark_above_a_teacher_follows_the_language()
    {
        Assert.Equal("Under the bus clock, <space=0.5em>(12 words)", Mark());
        // The scene stays open, so the mark has to change its labels by itself.
        LanguageOptions.Instance.Language.Value = "fr";
        Seconds(0.1);
        Assert.Equal("Sous l'horloge des bus, <space=0.5em>(12 mots)", Mark());

        // Goes up to the parent of the title and joins the labels below it, which brings the
        // number of words into the same string.
        static string Mark() => string.Join(", ", Scenes.Find<LessonTitleText>()!.Object.Parent!.GetAllBelow<Label>().Select(static label => label.Text));
    }

    [Fact]
    public void Answers_follow_the_language_also_in_the_same_talk_again()
    {
        var english = FirstAnswer();
        LanguageOptions.Instance.Language.Value = "fr";
        Assert.NotEqual(english, FirstAnswer());

        static string FirstAnswer()
        {
            Meet("talk/clock");
            // Turns at most nine pages until an answer appears. If none does, the lookup after the
            // loop yields null and the test fails instead of running on.
            for (var pages = 0; pages < 9 && Scenes.Find<Dialogue.Views.DialogueAnswerTextView>() == null; pages++)
            {
                Tap(Key.E);
                Seconds(0.5);
            }

            var answer = Scenes.Find<Dialogue.Views.DialogueAnswerTextView>()!.TextProperty.Value;
            // Closing the talk lets the second call begin the same one from its start, now in the
            // other language.
            Leave();
            return answer;
        }
    }

    [Fact]
    public void Whoever_leaves_the_last_platform_too_early_is_still_where_the_story_goes_on()
    {
        CompleteUntil("mie.answerGrandmother");
        _quests.CompleteObjective(Assets.Load<Quest.Quest>("Story/Quests/hinase"), Assets.Load<QuestObjective>("Story/Quests/hinase/buySalt"), autoSwitchToQuest: false);
        Scenes.Load("Scenes/nightPlatform_platform");
        Seconds(8);
        // Cuts off what is being said after eight seconds; the door must then still lead to the
        // river.
        Leave();
        Approach("door/exit");
        Hold(Key.Up);
        Seconds(5);
        Assert.Equal("ise_river", Scenes.Active.Name);
    }

    [Fact]
    public void The_back_stairs_of_the_theatre_open_once_the_steps_are_climbed()
    {
        CompleteUntil("kagawaStamp.watchPlay");
        Assert.Equal("kotohira_theatre", TakeThem());
        // Starts again at the first objective of the quest, so those completed above are completed
        // a second time.
        CompleteUntil("kagawaStamp.climbSteps");
        Assert.Equal("kotohira_steps", TakeThem());

        static string TakeThem()
        {
            // Loaded for each try, because a successful one ends in another scene.
            Scenes.Load("Scenes/kotohira_theatre");
            Seconds(1);
            Approach("door/backStairs");
            Hold(Key.Up);
            Seconds(3);
            Release(Key.Up);
            Leave();
            return Scenes.Active.Name;
        }
    }

    [Theory]
    [InlineData("kagawaStamp.climbSteps", true)]
    [InlineData("kagawaStamp.learnGarden", false)]
    public void Hanamura_needs_his_signs_also_after_the_cat_was_found(string deed, bool isCatLost)
    {
        CompleteUntil(deed);
        Scenes.Load("Scenes/kotohira_theatre");
        Seconds(1);
        Meet("talk/dressingRoom");
        var heard = "";
        // Each page is read before the key turns it. The limit of ten keeps a talk that never ends
        // from holding up the test.
        for (var presses = 0; presses < 10 && Node != "none"; presses++)
        {
            heard += Scenes.Find<Dialogue.Views.DialogueTextView>()!.Get<Label>()!.Text;
            Tap(Key.E);
            Seconds(1);
        }

        // Compares both facts at once: the cat is mentioned only while it is lost, but the quest
        // starts in either case.
        Assert.Equal((isCatLost, true), (heard.Contains("Ogawa's cat", StringComparison.Ordinal), _quests.IsStarted(Assets.Load<Quest.Quest>("Story/Quests/lostVowel"))));
    }

    [Fact]
    public void Hanamura_hears_of_his_signs_at_the_harbour_too()
    {
        // Two quests matter here: the first brings Hanamura to the pier, the second decides what
        // he says there.
        CompleteUntil("kagawaStamp.sayNo");
        CompleteUntil("lostVowel.findMorning");
        Scenes.Load("Scenes/harbour_pier");
        Seconds(1);
        Meet("talk/crate");
        Assert.Equal("Story/Nodes/hanamura/thanks", Node);
    }

    [Fact]
    public void Who_ran_away_with_a_purse_stays_away()
    {
        Assert.True(IsThereACat());
        _quests.CompleteObjective(
            Assets.Load<Quest.Quest>("Story/Quests/noodleDebt"), Assets.Load<QuestObjective>("Story/Quests/noodleDebt/learnDots"), autoSwitchToQuest: false);
        Assert.False(IsThereACat());

        static bool IsThereACat()
        {
            // Loaded anew on each call, so the second answer shows that the cat does not come back
            // with the scene.
            Scenes.Load("Scenes/noodleHouse_shop");
            Seconds(1);
            return Scenes.FindAll<CharacterSkins.CharacterSkinDataContainer>().Exists(static figure => figure.Object.Name == "gardenCat");
        }
    }

    [Fact]
    public void A_thing_that_changes_takes_its_shadow_along()
    {
        Scenes.Load("Scenes/kobe_harbour");
        Seconds(1);
        // Two means the board and its shadow, zero means neither; a one would betray a shadow left
        // behind.
        Assert.Equal((2, 0), (Seen("menu"), Seen("writtenMenu")));

        _quests.CompleteObjective(Assets.Load<Quest.Quest>("Story/Quests/hyogo"), Assets.Load<QuestObjective>("Story/Quests/hyogo/writeBoard"), autoSwitchToQuest: false);
        // Read without a frame in between, so the exchange has to happen during the completion
        // itself.
        Assert.Equal((0, 2), (Seen("menu"), Seen("writtenMenu")));

        static int Seen(string board)
        {
            var map = Scenes.Find<SceneMap>()!;
            // Both boards have an object in the scene all the time; only being active and having
            // an enabled sprite tells which is seen.
            var shown = map.ObjectOf(map.Map.Find(board)!)!;
            return new[] { shown, shown.Child("Shadow")! }.Count(static part => part.ActiveInHierarchy && part.Get<SpriteRenderer>()!.Enabled);
        }
    }

    /// <summary>
    /// The last two values list object names divided by spaces, in the order in which Seen reports
    /// them. An empty list means that nothing of the place is left to see.
    /// </summary>
    [Theory]
    [InlineData("miyajima_shore", "hiroshima.waitForTide", "highGate", "ebb lowGate leftPool rightPool farPool")]
    [InlineData("templeStay_garden", "nara.sweep", "leaves", "")]
    [InlineData("ise_river", "mie.findBell", "Shine", "")]
    public void A_place_keeps_what_the_player_did_to_it(string scene, string deed, string before, string after)
    {
        Scenes.Load("Scenes/" + scene);
        Seconds(1);
        Assert.Equal(before, Seen());

        var quest = Assets.Load<Quest.Quest>("Story/Quests/" + deed.Split('.')[0]);
        _quests.CompleteObjective(quest, quest.GetObjective(deed)!, autoSwitchToQuest: false);
        Assert.Equal(after, Seen());
        // The first check covers the open scene, this second one the scene as it is built from the
        // progress.
        Scenes.Load("Scenes/" + scene);
        Seconds(1);
        Assert.Equal(after, Seen());

        // Looks for the names of both lists each time, so an old object that stays or a new one
        // that comes too early spoils the result. With "leaves" and "" the only name asked for is
        // "leaves".
        string Seen() => string.Join(' ', $"{before} {after}".Split(' ', StringSplitOptions.RemoveEmptyEntries).Where(static name => Scenes.FindNamed(name)?.ActiveInHierarchy == true));
    }

    private static void Meet(string place)
    {
        Approach(place);
        Tap(Key.E);
        Seconds(1);
    }

    private static void Approach(string place)
    {
        var spot = Scenes.Find<SceneMap>()!.Map.Objects.Single(spot => spot.ToString() == place);
        var player = Scenes.Find<Interactor>()!;
        // One unit below the lower edge of the spot, in its middle, and facing up: a spot whose
        // bottom is at 4 puts the player at 3.
        player.Transform.Position = new Vector2(spot.Area.Center.X, spot.Area.Bottom - 1);
        player.Get<DirectionDataContainer>()!.SetDirection(Direction2D.Up);
        // Gives the interactor time to choose its target before a key is pressed.
        Seconds(0.5);
    }

    private static void Leave()
    {
        DialogueManager.Instance.CancelDialogue();
        Seconds(0.5);
    }

    /// <summary>Completes the objective and those before it in its quest.</summary>
    private void CompleteUntil(string last)
    {
        var quest = Assets.Load<Quest.Quest>("Story/Quests/" + last.Split('.')[0]);
        foreach (var objective in quest.GetObjectives())
        {
            _quests.CompleteObjective(quest, objective, autoSwitchToQuest: false);
            // Asked after completing, so the named objective is included: with a, b, c and the
            // last being b, a and b are completed.
            if (objective.Key == last)
                return;
        }
    }

    /// <summary>
    /// Takes the bare name of an objective of the bus station and loads it as an asset, whereas
    /// CompleteUntil wants the whole key.
    /// </summary>
    private void Complete(string objective) => _quests.CompleteObjective(
        Assets.Load<Quest.Quest>("Story/Quests/busStation"), Assets.Load<QuestObjective>("Story/Quests/busStation/" + objective), autoSwitchToQuest: false);
}
