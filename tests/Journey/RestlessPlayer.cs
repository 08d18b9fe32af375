/*
 * Sends random keys, texts, clicks and button presses to a running game and expects no logged
 * faults. The test starts a new game, goes to a given scene and opens a lesson, then calls Move up
 * to 500 times with short random pauses between.
 */
using SceneTools;
using Tests.GameFlowTests;

namespace Tests.JourneyTests;

/// <summary>Presses and types at random, in any state of the game.</summary>
public sealed class RestlessPlayer : TitleTest
{
    /// <summary>
    /// Enter is listed three times, so it is drawn in 3 of 14 cases and dialogues move on more
    /// often.
    /// </summary>
    private static readonly Key[] Keys =
        [Key.Up, Key.Down, Key.Left, Key.Right, Key.Enter, Key.Enter, Key.Enter, Key.Space, Key.E, Key.Tab, Key.Escape, Key.Backspace, Key.Digit1, Key.Digit2];

    private static readonly string[] Texts = ["a", "ko", "nn", "chi", "wa", "k", "い", "ん", "<b>", " "];

    [Theory]
    [InlineData("plane_cabin", 1)]
    [InlineData("airport_ground", 33)]
    [InlineData("takamatsu_square", 3)]
    public void Breaks_nothing(string scene, int seed)
    {
        // The seed fixes the order of all draws, so a failing run can be repeated; an added draw
        // changes every later move.
        var whim = new Random(seed);
        StartGame();
        ClickOn("NewGame");
        Seconds(9);
        Assert.Equal(DevConsole.ErrorCodes.OK, Assets.Load<GoToSceneCommand>("Commands/GoToScene").Process([scene]));
        Seconds(9);
        LessonManager.Instance.StartLesson(Assets.Load<LessonData>("Lessons/p0g1"));
        Seconds(2);

        // A random press may quit the game, and the moves end there.
        for (var moves = 0; moves < 500 && !App.IsQuitting; moves++)
        {
            Move(whim);
            Frames(whim.Next(20));
        }

        Assert.Empty(LoggedFaults);
    }

    private static void Move(Random whim)
    {
        switch (whim.Next(4))
        {
            case 0:
                var key = Keys[whim.Next(Keys.Length)];
                Hold(key);
                Frames(whim.Next(40));
                Release(key);
                break;
            case 1:
                Type(Texts[whim.Next(Texts.Length)]);
                break;
            case 2:
                Click(whim.Next(Screen.Width), whim.Next(Screen.Height));
                break;
            default:
                var widgets = Scenes.FindAll<Selectable>().FindAll(static widget => widget.IsInteractable);
                // With no usable widget, the index below would be out of range.
                if (widgets.Count > 0)
                    Press(widgets[whim.Next(widgets.Count)].Rect);
                break;
        }
    }

    private static void Press(RectTransform widget)
    {
        var place = widget.ToWorld(widget.Area.Center);
        Click(place.X, place.Y);
    }
}
