/*
 * Checks side features such as lifts, ships, secrets and credits in a game begun with the keyboard
 * and in English. Each test jumps to a stage of the story with SkipTo, brings about a situation
 * through Run commands, saved data or a placed player, and then compares scene names, positions or
 * saved state. Fixed waits in game seconds stand between an action and its check, because
 * movement, loading and sequences need time to finish.
 */
using ActionSequence;
using CharacterSkins;
using Dialogue;
using Dialogue.Views;
using Floors;
using RPG2D;
using Secrets;
using Tools;
using Tools2D;

namespace Tests.JourneyTests;

/// <summary>The features of locations that are not needed to finish the story.</summary>
public sealed class OnTheWay : Newcomer
{
    /// <summary>
    /// xUnit creates a new instance for each fact, so every test begins a game of its own.
    /// </summary>
    public OnTheWay() => BeginGame("keyboard", "en");

    [Fact]
    public void The_lift_shows_the_new_floor_before_it_opens_and_stays_when_its_own_floor_is_chosen()
    {
        SkipTo("airport");
        var (shown, told) = (new List<string>(), 0);
        // Looks one frame after the change, so that the display has had time to take over the new
        // number. Each entry joins the scene and the digit shown in it.
        using var floors = Assets.Load<IntReactiveVariable>("World/Floors/Current").Property.DelayFrames(1)
            .Subscribe(_ => shown.Add($"{Here} {Scenes.Find<FloorDisplayView>()!.GetBelow<SpriteRenderer>()!.Sprite!.Name}"));

        Run("node lift.two");
        // Both digits were seen on the ground floor, so the display changed to 2 before the scene
        // did.
        Assert.Equal(["airport_ground digit_1", "airport_ground digit_2"], shown);
        Assert.Equal("airport_upper", Here);

        Run("restart");
        // Subscribed only now, so that texts from the first ride are not counted. Choosing the
        // floor the player is already on must give one text and no change of scene.
        using var texts = DialogueManager.Instance.OnInfoDialogueStarted.Subscribe(_ => told++);
        Run("node lift.two");
        Assert.Equal(("airport_upper", 1), (Here, told));
    }

    [Fact]
    public void The_stamp_is_given_once()
    {
        SkipTo("okayamaStation");
        var played = 0;
        // Subscribed after the skip, so only sequences started by the coming arrival count; there
        // must be none.
        using var sequences = ActionSequenceEvents.Instance.OnActionSequenceStarted.Subscribe(_ => played++);

        Assets.Load<SceneTools.GoToSceneCommand>("Commands/GoToScene").Process(["harbour_pier"]);
        Seconds(15);

        Assert.Equal(("harbour_pier", 0), (Here, played));
    }

    [Fact]
    public void People_notice_what_the_player_wears_and_has_found()
    {
        SkipTo("castle");
        var said = Assets.Load<ReactiveDialogueNodeDataHolder>("Dialogue/EndNode");
        var hat = Assets.Load<SkinElementData>("Wardrobe/Elements/hat_crane");
        // Clothing and secret are written straight into the saved data before the visits, as the
        // dialogue nodes reached below depend on them: the guard's on the pot, the apprentice's on
        // the crane hat.
        Assets.Load<SkinSavedDataHolder>("Saves/Skin").Skin.AddSkin(hat, Color.White);
        Assets.Load<SecretsSavedDataHolder>("Saves/Secrets").UnlockSecret("potSecret", save: true);

        Run("visit castle.gate talk/door");
        Assert.Equal("Story/Nodes/guard/pot", said.Value!.Id);
        Run("visit bizen.kiln talk/logs");
        Assert.Equal("Story/Nodes/apprentice/crane", said.Value!.Id);
    }

    [Fact]
    public void The_turning_stage_sends_the_player_to_each_of_its_exits()
    {
        SkipTo("kotohira");
        Run("reach kotohira.theatre");
        var reached = new HashSet<string>();
        // Repeats until three different stops were reached, with twelve rides as the limit; the
        // set ignores a stop that comes up again.
        for (var rides = 0; rides < 12 && reached.Count < 3; rides++)
        {
            Player.Transform.Position = Spot("spin/turntable").Position - new Vector2(0, 1);
            Seconds(0.2);
            Assert.True(Player.Get<DirectionDataContainer>()!.IsSpinning.Value);
            // Each ride waits 0.3 seconds longer than the one before, from 2 seconds up to 5.3 on
            // the twelfth, so that the rides do not all follow the same timing.
            Seconds(2 + 0.3 * rides);
            Assert.True(CanWalk);
            // Single also demands that the player ends up inside exactly one stop area.
            reached.Add(Scenes.Find<SceneMap>()!.Map.OfKind("stop").Single(stop => stop.Area.Contains(Player.Transform.Position)).Name);
            // Leaving and coming back puts the player in front of the stage again for the next
            // ride.
            Run("reach kotohira.steps", "reach kotohira.theatre");
            Seconds(0.3 * rides);
        }

        Assert.Equal(3, reached.Count);
    }

    [Fact]
    public void The_short_way_leads_up_the_corridor_and_down_again()
    {
        SkipTo("bizen");
        Run("reach kibitsuJinja.corridor");
        var scene = Scenes.Active;
        foreach (var (door, arrival) in ((string, string)[])[("door/shortWayUp", "spawn/4"), ("door/shortWayDown", "spawn/5")])
        {
            Visit(door);
            // Allows some distance, since the player need not stand exactly on the arrival point.
            Assert.True(Vector2.Distance(Spot(arrival).Position, Player.Transform.Position) < 1.5f, $"{door} led to {Player.Transform.Position}.");
        }

        // The same scene object is still active, so both short ways move the player within one map
        // and load nothing.
        Assert.Same(scene, Scenes.Active);
    }

    [Fact]
    public void The_hot_plate_lands_on_the_shelf_when_its_middle_is_clicked()
    {
        SkipTo("bizen");
        var (quest, quests) = (Assets.Load<Quest.Quest>("Story/Quests/bizen"), Assets.Load<Quest.QuestSaveDataHolder>("Saves/Quests"));
        // Brings the quest to the point where the plate has been taken and can be baked, without
        // playing that part.
        quests.CompleteObjective(quest, quest.GetObjective("bizen.takePlate")!, autoSwitchToQuest: false);
        WalkOptions.Instance.ClickToMoveEnabled.Value = true;
        // The mark lies in front of the shelf, so the shelf is the numbered picture that covers
        // the point one unit above the mark.
        var shelf = Scenes.Find<SceneMap>()!.Map.Objects.First(static picture => picture.Number > 0 && picture.Area.Contains(Spot("mark/shelf").Position + new Vector2(0, 1))).Area;
        // Starts above the shelf, while the last check wants the player below its bottom edge; the
        // click must therefore have made the player walk around it.
        Player.Transform.Position = shelf.Center + new Vector2(-3, 3);
        Seconds(2);

        // Converted only after the wait, because the screen point depends on where the camera has
        // come to rest.
        var (x, y) = Camera.Main!.ToScreen(shelf.Center);
        Click(x, y);
        Seconds(4);
        Assert.True(quests.IsObjectiveCompleted(quest.GetObjective("bizen.bakePlate")!));
        Assert.True(Player.Transform.Position.Y < shelf.Bottom);
    }

    [Fact]
    public void A_click_on_a_ship_leads_aboard()
    {
        SkipTo("dunes");
        WalkOptions.Instance.ClickToMoveEnabled.Value = true;
        // lemonIsland_road appears twice because it has both a boat and a ferry.
        foreach (var (scene, ship) in new[] { ("oki_pasture", "ferry"), ("matsue_shore", "ferry"), ("miyajima_shore", "boat"), ("lemonIsland_road", "boat"), ("lemonIsland_road", "ferry") })
        {
            Assets.Load<SceneTools.GoToSceneCommand>("Commands/GoToScene").Process([scene]);
            Seconds(2);
            // Plays through anything that opens on arrival, so that the click reaches the map.
            PlayUntil(HasTime, scene);
            var (door, map) = (Spot("door/" + ship), Scenes.Find<SceneMap>()!);
            // Starts from the arrival point nearest to the ship's door, to have the ship in reach
            // of a click.
            Player.Transform.Position = map.Map.OfKind("spawn").MinBy(arrival => Vector2.Distance(arrival.Position, door.Position))!.Position;
            Seconds(1);

            // Several map objects can share the ship's name; the one that has an object in the
            // scene is the picture to click.
            var (x, y) = Camera.Main!.ToScreen(map.Map.Objects.Single(picture => picture.Name == ship && map.ObjectOf(picture) != null).Area.Center);
            Click(x, y);
            Seconds(4);
            Assert.NotEqual(scene, Here);
        }
    }

    [Fact]
    public void What_was_found_or_told_once_stays_so()
    {
        SkipTo("castle");
        Run("node bench.take", "has loot harmonica");
        // The guide finds no way to the node any more, so the item cannot be taken a second time.
        Assert.Empty(Guide.FindLeads("node", "bench.take"));
        Assert.False(Scenes.FindNamed("underBench")!.ActiveInHierarchy);

        // A restart and two more trips show that the object stays hidden from saved state and not
        // just in the loaded scene.
        Run("restart", "reach hinase.grill", "reach hinase.harbour");
        Assert.False(Scenes.FindNamed("underBench")!.ActiveInHierarchy);
    }

    [Fact]
    public void A_mistake_on_the_wall_of_pictures_begins_it_again()
    {
        SkipTo("kurashiki");
        var (lesson, lessons) = (Assets.Load<LessonData>("Lessons/kanjiPictures"), Assets.Load<LessonsSavedDataHolder>("Saves/Lessons"));
        LessonManager.Instance.StartLesson(lesson);
        Seconds(9);
        void Choose(Func<string, bool> isMeant)
        {
            Press(Scenes.FindAll<TextQuestionAnswerer>().First(choice => isMeant(choice.Get<ReactiveStringDataContainer>()!.Value!)).Get<Button>()!);
            Seconds(0.5);
        }

        Choose(static kanji => kanji == "山");
        // After one right choice, any kanji but the expected one is the mistake; the choices must
        // then be gone from the screen.
        Choose(static kanji => kanji != "木");
        Assert.Empty(Scenes.FindAll<TextQuestionAnswerer>());
        Tap(Key.Enter);
        Seconds(0.5);

        // All 16 choices are back, including the one already solved, so the wall starts from the
        // beginning.
        Assert.Equal(16, Scenes.FindAll<TextQuestionAnswerer>().Count);
        Assert.False(lessons.IsLessonFinished(lesson));
        // The ordinary turns now solve the wall through MatchPicture, which shows that it can
        // still be finished after a mistake.
        PlayUntil(HasTime, "the end of the lesson");
        Assert.True(lessons.IsLessonFinished(lesson));
    }

    [Fact]
    public void Each_door_of_the_corridor_names_its_maker_and_the_star_door_opens_the_credits()
    {
        SkipTo("takamatsu");
        Run("reach takamatsu.corridor");
        var doors = Scenes.FindNamed("Libraries")!.GetAllBelow<ObjectInteractable>();
        // Ties the doors to the credits data: an entry added to the list needs a door in the
        // corridor as well.
        Assert.Equal(Assets.Load<StringArrayDataHolder>("Credits/Libraries").Value.Length, doors.Count);

        Player.Transform.Position = doors[0].Transform.Position - new Vector2(0, 0.75f);
        Seconds(0.5);
        Tap(Key.E);
        Seconds(2);
        Assert.StartsWith("MonoGame", Scenes.Find<DialogueTextView>()!.Get<Label>()!.Text, StringComparison.Ordinal);

        var opened = false;
        // Remembers that the screen was open at some moment, since it may be closed again before
        // Run returns.
        using var screen = Assets.Load<UIFlow.UIScreen>("Screens/Credits").IsInStack.Subscribe(isOpen => opened |= isOpen);
        Run("node starDoor.open");
        Assert.True(opened);
    }
}
