using SceneTools;

namespace Tests.GameFlowTests;

/// <summary>A game that is played in a scene of the world. Any fault that the game logs fails the test.</summary>
public abstract class WorldTest : TitleTest
{
    protected static IEnumerable<string> Texts => Scenes.FindAll<Label>().Select(static label => label.Text);

    public override void Dispose()
    {
        base.Dispose();
        Assert.Empty(LoggedFaults);
    }

    protected static void GoTo(string scene)
    {
        Assets.Load<GoToSceneCommand>("Commands/GoToScene").Process([scene]);
        Seconds(9);
    }
}
