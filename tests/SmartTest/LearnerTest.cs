using Badges;
using Tests.GameFlowTests;
using Tutorial;
using UIFlow;

namespace Tests.SmartTestTests;

/// <summary>A new game in Takamatsu whose player may review, on a calendar that the test moves.</summary>
public abstract class LearnerTest : WorldTest
{
    protected LearnerTest()
    {
        OpenTitle();
        ClickOn("NewGame");
        Seconds(9);
        TutorialOptions.Instance.Enable.Value = false;
        GameOptions.Instance.DisplayLearntTooMuchWarning.Value = false;
        GoTo("takamatsu_square");
        Unlock("dictionary");
        Unlock("reviewTests");
    }

    protected TestCalendar Calendar { get; } = new(new DateTime(2031, 4, 1, 18, 0, 0));

    protected void Learn(int lessonCount)
    {
        LearnWords(lessonCount);
        Calendar.Now += TimeSpan.FromSeconds(1);
        Seconds(0.1);
    }

    protected static void Open(string screen)
    {
        Assets.Load<UIScreen>("Screens/" + screen).Open();
        Seconds(0.5);
    }

    protected static void Use(Hands hands, string nameOrText)
    {
        hands.Press(Widget(nameOrText));
        Seconds(0.6);
    }

    /// <summary>Opens a screen of the world: by its button, its key or its button of the gamepad.</summary>
    protected static void UseHomeButton(Hands hands, string name, Key key, Func<Gamepad, InputControl> control)
    {
        if (hands is MouseHands)
            hands.Press(Widget(name));
        else
            Tap(hands is GamepadHands ? control(Input.Gamepad!) : Input.Keyboard[key]);
        Seconds(0.6);
    }

    protected static void Choose(Hands hands, string dropdown, string option)
    {
        Use(hands, dropdown);
        Use(hands, option);
    }

    /// <summary>The text of the badge on a widget; null while it has none.</summary>
    protected static string? BadgeOn(string widget) => Widget(widget).GetBelow<BadgeView>()?.GetBelow<Label>()?.Text;

    protected static void AnswerWaitingWords(Func<WordToLearn, bool> isKnown)
    {
        foreach (var word in Reviews.GetAll().Where(static word => word.IsElligibleToReviewToday).ToArray())
            Reviews.NotifySuccess(word.Key, isKnown(word), save: true);
        Seconds(0.1);
    }

    /// <summary>Answers until the summary opens; the first answer about each of the failed words is wrong.</summary>
    protected static void TakeTest(Hands hands, Func<DictionaryEntry, bool>? fails = null)
    {
        for (var turns = 0; Stack.GetLast()!.Name == "Test"; turns++)
        {
            Assert.True(turns < 100, "The test does not end.");
            var question = RunningTest.CurrentQuestion!;
            var answers = question.TotalAnswerCount;
            hands.AnswerAndGoOn(question, isRight: answers > 0 || question.Topic is not DictionaryEntry word || fails?.Invoke(word) != true);
        }
    }

    /// <summary>Leaves the game in the background for so long.</summary>
    protected void ComeBackAfter(TimeSpan time)
    {
        App.SetFocus(false);
        Calendar.Now += time;
        App.SetFocus(true);
        Seconds(0.5);
    }

    /// <summary>Closes the game, starts it again and goes on with the saved game.</summary>
    protected void Continue()
    {
        Restart();
        OpenTitle();
        ClickOn("Continue");
        Seconds(9);
    }

    private void OpenTitle()
    {
        (Time.Calendar, App.Version) = (Calendar, "1.00.0015");
        StartGame();
    }
}
