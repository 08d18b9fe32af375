/*
 * Brings each derived test to the same start: a new game, nine seconds for it to begin, the
 * tutorial off and the player in the garden.
 */
using Tests.GameFlowTests;
using Tutorial;
using UIFlow;

namespace Tests.MinigameTests;

/// <summary>A new game whose player stands in the garden.</summary>
public abstract class GardenTest : WorldTest
{
    protected GardenTest()
    {
        StartGame();
        ClickOn("NewGame");
        Seconds(9);
        TutorialOptions.Instance.Enable.Value = false;
        GoTo("ritsurin_day");
    }

    protected static void Open(string screen)
    {
        Assets.Load<UIScreen>("Screens/" + screen).Open();
        Seconds(0.5);
    }
}
