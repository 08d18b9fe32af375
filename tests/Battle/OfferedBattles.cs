/*
 * Checks when people of the story carry a battle star: from the objective that makes the fight due
 * until the one that settles it. Do completes objectives in the saved progress and lets two frames
 * pass for the scene to react. The first test also follows the talk into the battle itself.
 */
using Dialogue;
using Quest;
using UIFlow;

namespace Tests.BattleTests;

/// <summary>Somebody of the story offers a battle once it is time for it.</summary>
public sealed class OfferedBattles : GameTest
{
    private static QuestSaveDataHolder Progress => Assets.Load<QuestSaveDataHolder>("Saves/Quests");

    [Fact]
    public void The_rival_has_a_star_and_can_be_talked_into_the_battle()
    {
        Scenes.OpenOnTopNow("Scenes/takamatsu_square");
        Do("learnDots");
        var rival = Assets.Load<Template>("Story/Places/ritsurin_day/talk/gate").Copy(Scenes.FindTagged("Player")!);
        Frames(2);
        Assert.Null(rival.GetBelow<BattleVisualIndicator>());
        Do("followCat");
        Assert.NotNull(rival.GetBelow<BattleVisualIndicator>());

        var fight = rival.GetBelow<TriggerAfterDialogue>()!.DialogueTrigger;
        DialogueManager.Instance.StartInteractiveDialogueObservable(fight, portrait: null, interactableName: null);
        // The talk needs a few frames to begin; otherwise the loop below could find none running
        // and skip it.
        Frames(5);
        while (DialogueManager.Instance.IsDialogueRunning)
            Tap(Key.Enter);
        Seconds(0.5);
        Assert.Equal("rival1", Scenes.Find<BattleDataContainer>()!.BattleData.Key);
        Assert.True(Assets.Load<UIScreen>("Screens/Battle").IsInStack.Value);
    }

    [Fact]
    public void The_star_goes_once_the_talk_no_longer_leads_to_the_battle()
    {
        Scenes.OpenOnTopNow("Scenes/ise_river");
        Do("twinStory", "mie");
        Do("beatRival", "mie");
        var suzuki = Scenes.FindAll<BattleStarter>().Single(static starter => starter.GetBattleData().Key == "suzuki");
        Assert.NotNull(suzuki.GetBelow<BattleVisualIndicator>());
        Do("beatSuzuki", "mie");
        Assert.Null(suzuki.GetBelow<BattleVisualIndicator>());
    }

    /// <summary>
    /// The parts are joined to the key of the objective: "twinStory" with "mie" completes
    /// mie.twinStory. Without a key the quest is noodleDebt.
    /// </summary>
    private static void Do(string objective, string key = "noodleDebt")
    {
        // The class has the same name as its namespace, so it is written out in full.
        var quest = Assets.Load<global::Quest.Quest>("Story/Quests/" + key);
        Progress.CompleteObjective(quest, quest.GetObjective($"{key}.{objective}")!, autoSwitchToQuest: true);
        Frames(2);
    }
}
