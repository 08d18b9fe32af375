using SceneTools;
using Tests.GameFlowTests;
using Tutorial;
using UIFlow;

namespace Tests.MinigameTests;

/// <summary>A new game whose player stands in the garden. Any fault that the game logs fails the test.</summary>
public abstract class GardenTest : TitleTest
{
    private readonly List<Exception> _faults = [];

    protected GardenTest()
    {
        Log.ExceptionThrown += _faults.Add;
        StartGame();
        ClickOn("NewGame");
        Seconds(9);
        TutorialOptions.Instance.Enable.Value = false;
        Assets.Load<GoToSceneCommand>("Commands/GoToScene").Process(["ritsurin_day"]);
        Seconds(9);
    }

    protected static IEnumerable<string> Texts => Scenes.FindAll<Label>().Select(static label => label.Text);

    public override void Dispose()
    {
        Log.ExceptionThrown -= _faults.Add;
        base.Dispose();
        Assert.Empty(_faults);
    }

    protected static void Open(string screen)
    {
        Assets.Load<UIScreen>("Screens/" + screen).Open();
        Seconds(0.5);
    }
}
