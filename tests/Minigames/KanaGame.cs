/*
 * Plays the falling kana minigame by typing, and checks its judging, its course, its zen mode and
 * the return to the world. PlayUntil carries the longer rounds: it types the next answer again and
 * again until a condition holds. Other tests put kana into the field themselves or move the clock,
 * so that they need not wait for the game. Options, score, clock and events are shared assets that
 * outlive the game's scene, which is why several tests leave and reopen it to see what is kept and
 * what is reset.
 */
using Audio;
using InputSystemTools;
using Minigames;
using Zephrin;

namespace Tests.MinigameTests;

public sealed class KanaGame : MinigameTest
{
    private static ZephrinOptions Options => ZephrinOptions.Instance;

    private static string[] Pool => Assets.Load<ZephrinPool>("Minigames/Zephrin/Pool").Value;

    /// <summary>
    /// Joins the kana of all targeted kunai in field order, so two equal kana that are both hit
    /// give "ああ", and no hit gives an empty string.
    /// </summary>
    private static string Targeted => string.Concat(ZephrinField.Kunai.Where(static kunai => kunai.IsTargeted).Select(static kunai => kunai.Kana));

    private static float Pitch => GameMusicPlayer.Instance!.Get<AudioSource>()!.Pitch;

    /// <summary>
    /// A lone "n" stays undecided while な is in the field, but hits ん at once when no such kana is
    /// there. A letter that fits nothing clears the input and counts as one failure: in "kaosune"
    /// the "o" fails, after which "sune" still hits す and ね. Consonants alone do not fail, and just
    /// the last three are kept, so "bcdf" leaves "cdf".
    /// </summary>
    [Fact]
    public void Judges_every_letter_in_the_frame_in_which_it_is_typed()
    {
        (string Field, string Typed, string Hit, int Failures, string Left)[] cases =
        [
            ("な ん", "n", "", 0, "n"),
            ("な ん", "nn", "ん", 0, "nn"),
            ("な ん", "na", "な", 0, "na"),
            ("ん か", "n", "ん", 0, "n"),
            ("か", "KA", "か", 0, "ka"),
            ("か", "xka", "か", 0, "xka"),
            ("か", "e", "", 1, ""),
            ("ひ し", "shi", "し", 0, "shi"),
            ("し", "si", "し", 0, "si"),
            ("や きゃ", "kya", "きゃ", 0, "kya"),
            ("か", "kaka", "か", 1, ""),
            ("あ あ", "aa", "ああ", 0, "a"),
            ("か", "kas", "か", 0, "s"),
            ("か", "bcdf", "", 0, "cdf"),
            ("か す ね", "kaosune", "かすね", 1, "ne"),
        ];
        OpenGame("zephrin");
        var failures = 0;
        Events.OnFail.Subscribe(_ => failures++);
        foreach (var (field, typed, hit, failed, left) in cases)
        {
            Events.StartGame();
            Frames(2);
            // Reset after the restart and its two frames, so that just the failures caused by the
            // typed letters are counted.
            failures = 0;
            foreach (var kana in field.Split(' '))
                Scenes.Find<KanaKunaiGenerator>()!.InstantiateKana(kana, new Vector2(900, 400), 0);

            Type(typed);
            // The case's own field and letters stand on both sides, so they never differ, but a
            // failed comparison then names the case.
            Assert.Equal((field, typed, hit, failed, left), (field, typed, Targeted, failures, Scenes.Find<ZephrinInputValidator>()!.Get<VirtualKeyboardInputData>()!.Value));
        }
    }

    [Fact]
    public void Letters_that_also_move_the_selection_only_write()
    {
        OpenGame("zephrin");
        Tap(Key.Enter);
        foreach (var key in (Key[])[Key.S, Key.D, Key.E, Key.W, Key.E])
            Tap(key);

        Assert.Equal((GameState.Started, ""), (State, Scenes.Find<ZephrinInputValidator>()!.Get<VirtualKeyboardInputData>()!.Value));
    }

    [Fact]
    public void Grows_to_three_ninjas_and_ends_at_the_limit_with_a_best_score()
    {
        // The selection is set before the game opens, so that the opening screen already counts
        // the full set.
        Options.KanaSelectionOption.Value = ZephrinOptions.KanaSelection.All;
        OpenGame("zephrin");
        Assert.Contains("206 kana in play", Texts);
        ClickOn("Start");
        PlayUntil(static () => Score > 0);
        // The first point-winning answer earns as many points as there are kana in play, here 206.
        // With one kana in play, as in the zen test, it earns 1.
        Assert.Equal(206, Score);

        // PlayUntil looks about every 0.4 seconds, so this equality relies on the clock showing
        // 120 for longer than that.
        PlayUntil(static () => Clock.ElapsedTimeSeconds == 120);
        Assert.Equal(3, Scenes.FindAll<NinjaSpawner>().Count(static ninja => ninja.Spawned));
        Assert.Equal(1.1f, Pitch, 0.001f);
        Assert.True(HasSecret("realNinja"));

        App.SetFocus(false);
        Frames(3);
        App.SetFocus(true);
        Seconds(20);
        // Losing the focus paused the game, and regaining it did not resume it: after 20 more
        // seconds the clock still shows 120. The music is back at normal speed meanwhile.
        Assert.Equal((GameState.Paused, 120, 1), (State, Clock.ElapsedTimeSeconds, Pitch));

        ClickOn("Resume");
        // Nobody types now, and these 15 seconds are enough for the game to end by itself.
        Seconds(15);
        Assert.Equal((GameState.GameOver, Score), (State, Scores.GetBestScore("zephrin")));
        Assert.Contains("Best score!", Texts);
        Assert.All(ZephrinField.Kunai, static kunai => Assert.Contains(kunai.Romanji, Texts));

        ClickOn("Again");
        Assert.Equal((GameState.Started, 0, 0, 1), (State, Score, ZephrinField.Kunai.Count, Scenes.FindAll<NinjaSpawner>().Count(static ninja => ninja.Spawned)));
    }

    [Fact]
    public void Ends_when_the_time_is_up_and_begins_at_zero_when_it_is_opened_again()
    {
        OpenGame("zephrin");
        ClickOn("Start");
        // Adds the whole 300 seconds at once, and the state is checked directly afterwards, so the
        // end must come with the change of the clock.
        Clock.IncrementInSeconds(300);
        Assert.Equal(GameState.GameOver, State);
        Read();
        ClickOn("Leave");
        WaitForScene();

        OpenGame("zephrin");
        // The clock is an asset and not part of the scene, so it would keep its 300 seconds if
        // opening the game did not reset it.
        Assert.Equal((GameState.NotStarted, 0), (State, Clock.ElapsedTimeMs));
    }

    [Theory, InlineData("Leave"), InlineData("Restart")]
    public void A_round_that_is_left_in_the_pause_keeps_its_score(string button)
    {
        OpenGame("zephrin");
        ClickOn("Start");
        PlayUntil(static () => Score > 0);
        // Noted before the round is left, because Score is 0 afterwards.
        var score = Score;
        ClickOn("Pause");
        ClickOn(button);
        WaitForScene();
        Assert.Equal((0, score), (Score, Scores.GetBestScore("zephrin")));
    }

    [Fact]
    public void In_zen_mode_one_picked_kana_waits_and_shows_its_answer()
    {
        OpenGame("zephrin");
        Options.KanaSelectionOption.Value = ZephrinOptions.KanaSelection.Custom;
        ClickOn("Zen");
        // No start button may be found before a kana has been picked.
        Assert.Null(Scenes.Find<StartGameButton>());
        ClickOn("Pick");
        ClickOn("ケ");
        Tap(Key.Escape);
        Seconds(0.5);
        Assert.Equal("ケ", Assert.Single(Pool));
        Assert.Equal("ケ", Options.CustomKanaOptions.Value);

        ClickOn("Start");
        Seconds(40);
        // After 40 seconds without typing, the one kunai is still there and the clock has not
        // moved, so waiting cannot end a zen round.
        Assert.Equal((GameState.Started, 1, 0), (State, ZephrinField.Kunai.Count, Clock.ElapsedTimeMs));
        Assert.Contains("ke", Texts);
        Events.PauseGame();
        Seconds(1);
        // The answer is hidden during the pause and has to come back on resuming.
        Assert.DoesNotContain("ke", Texts);
        Events.ResumeGame();
        Seconds(0.1);
        Assert.Contains("ke", Texts);

        ClickOn("K");
        ClickOn("E");
        Seconds(1);
        Events.GameOver();
        // The hit kana has been followed by another one, and the point is not stored as a best
        // score.
        Assert.Equal((1, 1, 0), (Score, ZephrinField.Kunai.Count, Scores.GetBestScore("zephrin")));
    }

    [Fact]
    public void Shows_the_answers_also_when_it_is_ended_from_the_pause()
    {
        OpenGame("zephrin");
        ClickOn("Start");
        Seconds(4);
        // The answer is read while the game runs, then looked for once the game was finished from
        // the pause menu.
        var answer = ZephrinField.NextAnswer;
        Events.PauseGame();
        Seconds(1);
        ClickOn("Finish");
        Seconds(0.5);
        Assert.Contains(answer, Texts);
    }

    [Fact]
    public void Gives_the_world_back_as_it_was_when_it_is_left_in_the_middle()
    {
        var (place, music) = (Scenes.FindTagged("Player")!.Transform.Position, GameMusicPlayer.Instance!.GetCurrentMusic());
        var badge = Assets.Load<AllMinigamesBadge>("Badges/Minigames").Property;
        // Collects the badge's values: 0 before the unlock, 1 while the game is new and 0 after it
        // was opened.
        var counts = new List<int>();
        badge.Subscribe(counts.Add);
        Assets.Load<UnlockMinigameCommand>("Commands/UnlockMinigame").Process(["zephrin"]);
        Open("Minigames");
        Assert.True(Scenes.Find<NewMinigameElementIndicatorDisplayer>()!.IsShown());
        ClickOn("Play");
        WaitForScene();
        ClickOn("Start");

        Tap(Key.Escape);
        Seconds(0.5);
        // Escape during play pauses and asks for confirmation without the pause menu, and a second
        // Escape takes both back.
        Assert.Equal((GameState.Paused, "Minigames ConfirmPopup"), (State, OpenScreens));
        Assert.DoesNotContain("Paused", Texts);
        Tap(Key.Escape);
        Seconds(0.5);
        Assert.Equal((GameState.Started, "Minigames"), (State, OpenScreens));

        ClickOn("Pause");
        Seconds(0.5);
        Assert.Contains("Resume", Texts);
        // In the pause menu opened by the button, Escape resumes the game and does not ask whether
        // to leave.
        Tap(Key.Escape);
        Seconds(0.5);
        Assert.Equal(GameState.Started, State);

        Tap(Key.Escape);
        Seconds(0.5);
        ClickOn("Confirm");
        WaitForScene();

        Assert.Equal((place, music, "Minigames"), (Scenes.FindTagged("Player")!.Transform.Position, GameMusicPlayer.Instance.GetCurrentMusic(), OpenScreens));
        Assert.False(Scenes.Find<NewMinigameElementIndicatorDisplayer>()!.IsShown());
        Assert.Equal([0, 1, 0], counts);
    }

    private static void PlayUntil(Func<bool> isReached)
    {
        for (; !isReached(); Seconds(0.4))
        {
            // Stops the test as soon as the game is no longer running. Without it, a round that
            // ended early would keep the loop going for ever.
            Assert.Equal(GameState.Started, State);
            Type(ZephrinField.NextAnswer);
        }
    }
}
