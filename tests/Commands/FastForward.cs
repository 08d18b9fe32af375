/*
 * Runs console commands inside a game started from the title screen and checks what they do to the
 * story and the saves. BeginGame gets past the menu, Run hands arguments straight to a command
 * asset, and the waits between them let scenes load and quests react before a save is read. The
 * tests read their results from the save assets, so a command that returns OK without changing the
 * save still fails. Only the test of refused arguments stays at the title.
 */
using DevConsole;
using Quest;
using SceneTools;
using Tests.GameFlowTests;

namespace Tests.CommandsTests;

public sealed class FastForward : TitleTest
{
    private static QuestSaveDataHolder Quests => Assets.Load<QuestSaveDataHolder>("Saves/Quests");

    private static string Scene => Assets.Load<SceneTagSaveData>("Travel/CurrentScene").SceneTag;

    /// <summary>
    /// Splits on spaces and drops empty parts, so "" becomes no arguments and "p 3 g 1" becomes
    /// four. Quotes mean nothing here, as the console's own parser is not involved. A caller that
    /// ignores the result will notice a refused command only by its missing effect.
    /// </summary>
    private static int Run(string command, string args) =>
        Assets.Load<ConsoleCommand>("Commands/" + command).Process(args.Split(' ', StringSplitOptions.RemoveEmptyEntries));

    /// <summary>
    /// The wait belongs to the start: UnlockUntil answers with Error while a scene is still
    /// loading.
    /// </summary>
    private static void BeginGame()
    {
        StartGame();
        ClickOn("New game");
        Seconds(4);
    }

    [Fact]
    public void Every_place_is_reached_with_a_task_of_the_main_story_that_lies_ahead()
    {
        BeginGame();
        var stuck = new List<string>();
        // One game goes through the places in their order, so each jump builds on the progress
        // left by the one before.
        foreach (var location in Assets.Load<LocationDataList>("Story/Locations").GetOrderedLocation())
        {
            Assert.Equal(ErrorCodes.OK, Run("UnlockUntil", location.Key + " -noOptional"));
            Seconds(7);

            Assert.Equal(location.GetMainScene()!.Tag, Scene);
            var tasks = Quests.GetCurrentQuests().Where(static quest => !quest!.IsOptional).Select(quest => Quests.GetCurrentObjectiveFromQuest(quest)).ToArray();
            // Passes only if exactly one required quest is current and it has an objective. No
            // quest, two quests or a null objective counts as stuck, and so does an opening
            // objective that is not completed. Keys are collected so that one failure names the
            // stuck places together.
            if (tasks is not [not null] || location.OpenedBy is { } way && !Quests.IsObjectiveCompleted(way))
                stuck.Add(location.Key);
            Stack.CloseAll();
        }

        Assert.Empty(stuck);
    }

    [Fact]
    public void Lessons_and_victories_from_the_console_move_the_story_at_once()
    {
        BeginGame();
        Run("UnlockUntil", "noodleHouse -noOptional");
        Seconds(7);
        foreach (var objective in new[] { "learnEating", "orderUdon", "learnDots" })
            Run("CompleteObjective", "noodleDebt." + objective);
        Seconds(3);
        Assert.Equal("noodleDebt.followCat", Quests.CurrentObjective.Value?.Key);

        // No objective is completed by hand from here on: finishing the lesson must itself carry
        // the quest from followCat to beatRival, and the score of 900 must carry it on to
        // learnNumbers.
        Run("StartLesson", "unlock p1g4");
        Seconds(3);
        Assert.Equal("noodleDebt.beatRival", Quests.CurrentObjective.Value?.Key);

        Run("StartBattle", "rival1 900");
        Seconds(3);
        Assert.Equal("noodleDebt.learnNumbers", Quests.CurrentObjective.Value?.Key);

        Run("StartLesson", "unlock all");
        Run("StartBattle", "all 900");
        Seconds(3);
        Assert.True(LoggedFaults.Count == 0, string.Join('\n', LoggedFaults));
    }

    [Fact]
    public void The_console_makes_way_for_the_lesson_that_it_starts()
    {
        BeginGame();
        Run("UnlockUntil", "onomichi");
        Seconds(16);

        // Typed into the open console instead of going through Run, because the console's own
        // screen has to be gone when the lesson stands alone on the stack.
        Tap(Key.F1);
        Seconds(0.5);
        Type("lesson p3g1");
        Tap(Key.Enter);
        Seconds(1);

        Assert.Equal(["Lesson"], Assets.Load<UIFlow.UIScreenStack>("Screens/Stack").Stack.Select(static screen => screen.Name));
    }

    [Fact]
    public void The_opening_can_be_skipped_on_its_first_page()
    {
        BeginGame();
        Run("GoToScene", "takeOff");
        Seconds(6);
        Tap(Key.Tab);
        ClickOn("SkipButton");
        Seconds(0.5);
        SavePicture("skipping the opening");
        // Refusing must leave the opening running, so the scene is checked again after a wait long
        // enough for a jump to have happened.
        ClickOn("No");
        Seconds(7);
        Assert.Equal("takeOff", Scene);

        Tap(Key.X);
        Seconds(0.5);
        ClickOn("Yes");
        Seconds(7);

        // Skipping has to leave what the player would otherwise lack: the place, the objective, a
        // finished lesson, the dictionary and the rival's name.
        Assert.Equal(("takamatsu_square", "busStation.learnPeople"), (Scene, Quests.CurrentObjective.Value?.Key));
        Assert.True(Assets.Load<LessonsSavedDataHolder>("Saves/Lessons").IsLessonFinished("p1g1"));
        Assert.True(Assets.Load<FeatureUnlock.FeaturesSavedDataHolder>("Saves/Features").IsFeatureUnlocked("dictionary"));
        Assert.Equal("Noa", Assets.Load<SaveSystem.CharacterNameSavedDataHolder>("Saves/RivalName").CharacterName);
        Seconds(5);
        Assert.True(Assets.Load<UIFlow.UIScreenStack>("Screens/Stack").IsEmpty());
        // Its switch is how the mouse learns to walk.
        Assert.Equal("walking", Tutorial.TutorialManager.Instance.CurrentTutorial.Value?.Key);
    }

    [Fact]
    public void Nothing_is_skipped_while_a_scene_loads()
    {
        BeginGame();
        Run("UnlockUntil", "takamatsu");

        // There is no wait after the first command, so this one meets a scene that is still
        // loading. It must fail whole, leaving lesson p1g3 unfinished.
        Assert.Equal(ErrorCodes.Error, Run("UnlockUntil", "ritsurin"));
        Assert.False(Assets.Load<LessonsSavedDataHolder>("Saves/Lessons").IsLessonFinished("p1g3"));
    }

    [Theory]
    [InlineData("UnlockUntil", "oliveIsland", ErrorCodes.WrongArgument)]
    [InlineData("UnlockWords", "p", ErrorCodes.MissingArgument)]
    [InlineData("UnlockWords", "p x", ErrorCodes.WrongArgument)]
    [InlineData("UnlockWords", "-list", ErrorCodes.WrongArgument)]
    [InlineData("StartLesson", "unlock", ErrorCodes.MissingArgument)]
    [InlineData("StartLesson", "unlock nothing", ErrorCodes.WrongArgument)]
    [InlineData("StartBattle", "all", ErrorCodes.WrongArgument)]
    [InlineData("StartBattle", "rival1", ErrorCodes.Error)]
    [InlineData("UnlockConjugation", "nothing", ErrorCodes.WrongArgument)]
    public void What_names_nothing_is_refused(string command, string args, int expected)
    {
        StartGame();
        Assert.Equal(expected, Run(command, args));
    }

    [Fact]
    public void What_the_commands_unlock_is_kept()
    {
        BeginGame();
        Run("UnlockWords", "p 3 g 1");
        var words = Assets.Load<JapaneseWordDictionary>("Text/Words");
        // Both sides are sorted, so only the set of words counts. A word too many fails as surely
        // as a missing one.
        Assert.Equal(
            words.GetAllWordsFromPrefecture(3, 1).Select(static word => word.Key).Order(),
            Assets.Load<WordsSavedDataHolder>("Saves/Words").GetWords(includeBonus: true).Select(static word => word.Key).Order());

        Run("UnlockAll", "");
        Run("StartBattle", "all 500");
        // Restarting and choosing "Continue" makes the checks below read what was saved, not what
        // was still in memory.
        Restart();
        StartGame();
        ClickOn("Continue");
        Seconds(5);

        Assert.Equal(1000, Assets.Load<BattleSavedDataHolder>("Saves/Battles").GetBestScore("kuroda"));
        Assert.Equal(8, Assets.Load<HankoSavedDataHolder>("Saves/Hankos").Count);
        Assert.All(Assets.Load<LessonDataList>("Lessons/All").Value, lesson => Assert.True(Assets.Load<LessonsSavedDataHolder>("Saves/Lessons").IsLessonFinished(lesson)));
    }
}
