/*
 * Compares the end of a scripted scene that is watched with the end of one that is skipped, and
 * checks what the player may do during and after it. The constructor opens the sample scene, which
 * starts the sequence by itself, and World puts everything the sequence changes into one string.
 * The tests drive it by time, by keys and by skipping the running sequence.
 */
using ActionSequence;
using Dialogue;
using RPG2D;
using Tools2D;

namespace Tests.RPG2DTests;

/// <summary>Mio walks to the player, asks something and leaves a lantern. The player may skip it all.</summary>
public sealed class ScenesOfTheStory : GameTest
{
    private readonly Scene _scene;

    public ScenesOfTheStory() => _scene = Scenes.OpenOnTopNow("Scenes/Samples/Story");

    private static bool IsPlaying => ActionSequenceEvents.Instance.CurrentActionSequences.Count > 0;

    /// <summary>
    /// Looks in this test's own scene, because the skip test opens the same scene a second time and
    /// the names exist in both.
    /// </summary>
    private SceneObject Find(string name) => _scene.Roots.Single(root => root.Name == name);

    private string World()
    {
        var (mio, player) = (Find("Mio"), Find("Player"));
        // Mio's place is rounded to eighths of a unit, so small differences between walking there
        // and being put there don't count. The player's place has to match exactly.
        return $"Mio at {Vector2.Round(mio.Transform.Position * 8)} looks {Look(mio)}, player at {player.Transform.Position} looks {Look(player)}, "
            + $"lantern {Find("Lantern").ActiveSelf}, camera on {Find("Camera").Get<CameraTargetFollowerWithinConstraintArea>()!.Target!.Name}, "
            + $"blocked {!mio.Get<Collider>()!.Enabled}, talking {DialogueManager.Instance.IsDialogueRunning}";

        static Direction2D Look(SceneObject somebody) => somebody.Get<DirectionDataContainer>()!.CurrentDirection;
    }

    private static void AnswerEverything()
    {
        // Gives up after 40 rounds, or 20 s, so that a scene that hangs can't hang the test.
        for (var i = 0; i < 40 && IsPlaying; i++)
        {
            Tap(Key.Enter);
            Seconds(0.5);
        }
    }

    [Theory]
    [InlineData(0.1)]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(5.5)]
    [InlineData(9)]
    public void A_scene_that_is_skipped_leaves_the_same_world_as_one_that_is_watched(double skippedAfter)
    {
        // After 9 s the dialogue is running, so the last case of the theory skips in the middle of
        // it and the earlier ones before or on the way to it.
        Seconds(9);
        Assert.True(DialogueManager.Instance.IsDialogueRunning);
        AnswerEverything();
        Seconds(1);
        var watched = World();
        // Makes sure the watched scene really got to its end. Otherwise two unfinished worlds
        // could be equal.
        Assert.Contains("lantern True", watched);

        using var again = new ScenesOfTheStory();
        Seconds(skippedAfter);
        Assert.True(IsPlaying);
        ActionSequenceEvents.Instance.CurrentActionSequences[0].SkipCurrentSequence();
        Seconds(1);
        Assert.Equal((false, watched), (IsPlaying, again.World()));
    }

    [Fact]
    public void The_player_can_only_watch_until_the_end_and_then_talk_to_anybody()
    {
        var (player, interactor) = (Find("Player"), Find("Player").Get<Interactor>()!);
        Seconds(0.5);
        var place = player.Transform.Position;
        Hold(Key.D);
        Seconds(1);
        Release(Key.D);
        // A second of D moves nobody, and the interactor is off while the sequence plays.
        Assert.Equal((place, false), (player.Transform.Position, interactor.Enabled.Value));

        // X skips the sequence. Afterwards the interactor has Mio as its target without a step
        // being taken.
        Tap(Key.X);
        Seconds(1);
        Assert.False(IsPlaying);
        Assert.Same(Find("Mio").Get<NPCInteractable>(), interactor.Target.Value);
        Tap(Key.E);
        Frames(3);
        Assert.Equal("mio", NPCDialogueManager.Instance.CurrentNPC!.Key);
        Assert.False(interactor.Enabled.Value);
    }
}
