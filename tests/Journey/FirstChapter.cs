/*
 * Plays the first chapter from the start of a new game, with one kind of device and one language
 * per case. Errands gives the tasks in story order, each with the places to visit; the test waits
 * until a task is current, makes its visits and then plays on until the task is done. Halfway the
 * game is restarted and continued from its save.
 */
using Localization;
using Quest;

namespace Tests.JourneyTests;

/// <summary>The first chapter, from the first launch of the game on.</summary>
public sealed class FirstChapter : Newcomer
{
    /// <summary>What is to be done, and where the player goes for it.</summary>
    private static readonly (string Objective, string[] Visits)[] Errands =
    [
        ("planeToJapan.learnHello", ["talk/tray"]),
        ("planeToJapan.meetRival", ["talk/seatB"]),
        ("planeToJapan.learnSeat", ["talk/tray"]),
        ("planeToJapan.askWater", ["talk/aisle"]),
        ("planeToJapan.landInJapan", []),
        ("torbekLuggage.learnThis", ["talk/belt"]),
        ("torbekLuggage.searchFloors", ["thing/lift"]),
        ("torbekLuggage.pickBag", ["thing/belt"]),
        ("torbekLuggage.giveBag", ["thing/lift 2", "talk/belt give"]),
        ("busStation.learnPeople", ["talk/window", "talk/clock"]),
        ("busStation.sayNotMine", ["talk/clock"]),
        ("busStation.chooseBus", ["talk/stop"]),
        ("noodleDebt.learnEating", ["door/shop", "talk/counter"]),
        ("noodleDebt.orderUdon", ["talk/counter"]),
        ("noodleDebt.learnDots", ["talk/counter"]),
        ("noodleDebt.followCat", ["door/street", "door/garden", "talk/pond"]),
        ("noodleDebt.beatRival", ["talk/gate"]),
        ("noodleDebt.learnNumbers", ["door/street", "door/shop", "talk/counter"]),
        ("noodleDebt.learnPrices", ["talk/counter"]),
        ("noodleDebt.payBill", ["talk/counter"]),
    ];

    private static QuestSaveDataHolder Progress => Assets.Load<QuestSaveDataHolder>("Saves/Quests");

    /// <summary>Where the player goes to bed and plays on the next day.</summary>
    private const string Break = "torbekLuggage.pickBag";

    [Theory]
    [InlineData("keyboard", "en")]
    [InlineData("gamepad", "en")]
    [InlineData("mouse", "fr")]
    public void Leads_from_the_first_launch_over_the_first_battle_to_the_paid_bill(string device, string language)
    {
        TakeUp(device);
        StartGame();
        LocalizationManager.Instance.SetLanguage(language);
        Press((Button)Widget("NewGame"));
        foreach (var (objective, visits) in Errands)
        {
            if (objective == Break)
            {
                // After a restart the device has to be taken up again, and the way in is Continue
                // instead of NewGame.
                Restart();
                TakeUp(device);
                StartGame();
                Press((Button)Widget("Continue"));
            }

            // A task may already be over when its turn comes, so waiting for it to be current
            // alone could last forever.
            PlayUntil(() => Progress.CurrentObjective.Value?.Key == objective || IsDone(objective), $"the task {objective}");
            foreach (var visit in visits)
            {
                // A second word is passed on with the visit: "thing/lift 2" gives "2", while a
                // plain "talk/belt" gives "1".
                var words = visit.Split(' ');
                Visit(words[0], words.Length > 1 ? words[1] : "1");
            }

            // A task without visits, such as planeToJapan.landInJapan, has to end by playing on
            // alone.
            PlayUntil(() => IsDone(objective), $"the end of {objective}");
        }
    }

    private static bool IsDone(string objective)
    {
        // The part before the dot names the quest: "noodleDebt.payBill" loads
        // "Story/Quests/noodleDebt", in which the objective is found by its full key.
        var quest = Assets.Load<Quest.Quest>("Story/Quests/" + objective.Split('.')[0]);
        return Progress.IsObjectiveCompleted(quest.GetObjective(objective)!, quest);
    }
}
