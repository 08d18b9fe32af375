/*
 * Checks in real scenes that panels, signs and the edge of the map don't get in the way of the
 * player or a teacher. The tests go to a place, bring up a dialogue, sign or prompt, wait until it
 * has settled, and compare places on the screen. World points go through the camera to the screen
 * and from there into the space of a panel, because the two can't be compared directly.
 */
using Dialogue;
using RPG2D;
using Tests.MinigameTests;
using Tools2D;
using UITools;

namespace Tests.RPG2DTests;

/// <summary>Panels and pictures don't hide the player.</summary>
public sealed class StayingInSight : GardenTest
{
    /// <summary>
    /// Looked up on each use, since GoTo brings another scene with another player.
    /// </summary>
    private static Transform Player => Scenes.FindTagged("Player")!.Transform;

    [Fact]
    public void The_camera_sinks_for_a_dialogue_at_the_lower_edge_and_returns()
    {
        GoTo("noodleHouse_shop");
        var before = Camera.Main!.Transform.Position;
        // The panel is still closed here, so inactive objects have to be included.
        var page = Scenes.FindAll<CameraShiftOverPanel>(includeInactive: true)[0].Rect;
        var top = page.AnchoredPosition.Y + page.Size.Y;
        // The test needs a player who would be covered: below the upper edge of the panel before
        // the camera moves.
        Assert.True(Camera.Main.ToScreen(Player.Position).Y < top);

        NPCDialogueManager.Instance.StartDialogueWithNPC(Assets.Load<DialogueNodeData>("Story/Nodes/pombel/fifthNote"), Assets.Load<NPCData>("Story/People/pombel"));
        Seconds(1);
        // The camera has to lift the player above the panel, but by no more than 64, so that it
        // doesn't sink further than needed.
        Assert.InRange(Camera.Main.ToScreen(Player.Position).Y, top, top + 64);

        NPCDialogueManager.Instance.StopDialogue();
        Seconds(1);
        Assert.Equal(before, Camera.Main.Transform.Position);
    }

    [PictureFact]
    public void The_ground_goes_on_below_the_map_while_the_camera_sinks()
    {
        GoTo("hiroshimaCity_street");
        // Windows of different shape show different amounts of the map, from nearly square to very
        // wide.
        foreach (var (width, height) in new[] { (1280, 720), (1280, 1024), (2560, 1080) })
        {
            Screen.Resize(width, height);
            Player.Position = new Vector2(24, 1);
            Seconds(0.5);
            NPCDialogueManager.Instance.StartDialogueWithNPC(Assets.Load<DialogueNodeData>("Story/Nodes/pombel/fifthNote"), Assets.Load<NPCData>("Story/People/pombel"));
            Seconds(1);
            // Proves that the view really reaches below the map, which ends at 0. Otherwise the
            // look at the pixels would show nothing.
            Assert.True(Camera.Main!.Area.Bottom < 0);

            // Skips all rows but the last: at 1280 x 720 it starts at pixel 1280 * 719 = 920320
            // and leaves 1280 pixels.
            var lowestRow = Picture.Take().Pixels.AsSpan(width * (height - 1));
            Assert.False(lowestRow.Contains(DB16ColorPalette.VeryDarkViolet), $"It is dark below the map in a window of {width} x {height}.");
            NPCDialogueManager.Instance.StopDialogue();
            Seconds(1);
        }
    }

    [Fact]
    public void The_quest_panel_makes_room_for_a_teacher_and_the_sign_above_her()
    {
        GoTo("buddhistSchool_classroom");
        var panel = Scenes.FindNamed("QuestWidget")!.Child("Panel")!.Rect;
        var teacher = Scenes.FindAll<NPCInteractable>().Single(static somebody => somebody.NpcData?.Key == "kimura").Transform.Position;
        // Three points from the feet upwards, so that the teacher and the space for the sign above
        // her both stay free of the panel.
        Assert.All([0, 1, 2], height => Assert.False(panel.Area.Contains(panel.FromWorld(Camera.Main!.ToScreen(teacher + new Vector2(0, height))))));
    }

    [Fact]
    public void The_sign_of_a_lesson_lies_beside_a_teacher_at_the_upper_edge()
    {
        GoTo("castle_gate");
        var teacher = Scenes.FindAll<NPCInteractable>().Single(static somebody => somebody.NpcData?.Key == "kuroda");
        var sign = teacher.GetBelow<WorldPointFollower>()!.Object.Child("Panel")!.Rect;
        foreach (var height in new[] { 0, 0.7f, 1.4f })
            Assert.False(sign.Area.Contains(sign.FromWorld(Camera.Main!.ToScreen(teacher.Transform.Position + new Vector2(0, height)))), $"The sign covers the teacher {height} above the feet.");
        // The sign must not make room by leaving the window: its upper edge has to stay on the
        // screen.
        Assert.InRange(sign.ToWorld(sign.Area.Max).Y, 0, Screen.Height);
    }

    [Fact]
    public void The_sign_of_a_lesson_lies_above_the_prompt_also_below_the_quest_panel()
    {
        var (quest, quests) = (Assets.Load<Quest.Quest>("Story/Quests/hyogo"), Assets.Load<Quest.QuestSaveDataHolder>("Saves/Quests"));
        // Completes all that comes before this lesson in the list and stops there, so the lesson
        // itself is still open.
        foreach (var objective in quest.GetObjectives().TakeWhile(static objective => objective.Key != "hyogo.p6g3"))
            quests.CompleteObjective(quest, objective, autoSwitchToQuest: true);
        GoTo("kobe_club");
        var teacher = Scenes.FindAll<NPCInteractable>().Single(static somebody => somebody.NpcData?.Key == "nishikawa");
        Seconds(6);
        // Just below the teacher and looking up at her, so that she becomes the target and the
        // prompt appears together with the sign.
        Player.Position = teacher.Transform.Position - new Vector2(0, 1.2f);
        Player.Object.Get<DirectionDataContainer>()!.SetDirection(Direction2D.Up);
        Seconds(1);

        var (sign, prompt) = (teacher.GetBelow<WorldPointFollower>()!.Object.Child("Panel")!.Rect, Scenes.Find<TargetKindView>()!.Rect);
        // The lower edge of the sign has to be above the upper edge of the prompt, both measured
        // in the same space.
        Assert.True(sign.ToWorld(sign.Area.Min).Y > prompt.ToWorld(prompt.Area.Max).Y, $"The sign begins at {sign.ToWorld(sign.Area.Min)}, the prompt ends at {prompt.ToWorld(prompt.Area.Max)}.");
    }

    [Fact]
    public void A_click_on_the_top_of_a_thing_leads_in_front_of_it()
    {
        GoTo("takamatsu_arcade");
        WalkOptions.Instance.ClickToMoveEnabled.Value = true;
        var mirror = Scenes.FindNamed("mirror")!.Transform.Position;
        Player.Position = mirror + new Vector2(-3, -0.5f);
        Seconds(1);

        // The point lies 1.2 above the foot of the mirror. Taken as a spot on the ground it would
        // be behind the mirror, but the player has to end up below its foot with the mirror as
        // target.
        var top = Camera.Main!.ToScreen(mirror + new Vector2(0, 1.2f));
        Click(top.X, top.Y);
        Seconds(3);

        Assert.True(Player.Position.Y < mirror.Y, $"The player stands at {Player.Position}, behind {mirror}.");
        Assert.Equal("mirror", Scenes.Find<Interactor>()!.Target.Value?.Transform.Object.Name);
    }
}
