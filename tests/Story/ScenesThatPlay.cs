using ActionSequence;
using Quest;
using Tools2D;

namespace Tests.StoryTests;

/// <summary>In the plane, the way down begins when the player has asked for water.</summary>
public sealed class ScenesThatPlay : GameTest
{
    [Fact]
    public void A_deed_begins_the_scene_that_the_script_has_for_it()
    {
        Scenes.OpenOnTopNow("Scenes/Plane");
        Seconds(0.5);
        var quest = Assets.Load<global::Quest.Quest>("Story/Quests/planeToJapan");
        Assets.Load<QuestSaveDataHolder>("Saves/Quests").CompleteObjective(quest, quest.GetObjective("planeToJapan.askWater")!, autoSwitchToQuest: true);
        Frames(2);
        var descent = Assert.Single(ActionSequenceEvents.Instance.CurrentActionSequences);
        Assert.Equal(("descent", false), (descent.Tag, descent.AllowSkip));

        Seconds(30);
        Assert.Empty(ActionSequenceEvents.Instance.CurrentActionSequences);
        Assert.Equal(1, UITools.ScreenFader.Instance.Get<CanvasGroup>()!.Alpha);
    }
}
