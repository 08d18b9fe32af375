/*
 * Practises words through the book and moves the game's calendar. Review and TakeFocusTest open
 * the book, choose a test with Use and leave the answers to TakeTest, which needs the test screen
 * on top. The calendar is shared with the methods that begin and continue a game.
 */
namespace Tests.JourneyTests;

/// <summary>How the newcomer keeps the words: reviews and focus tests, started in the book.</summary>
public abstract partial class Newcomer
{
    /// <summary>
    /// A fixed start keeps the results independent of the day on which the tests run.
    /// </summary>
    private readonly TestCalendar _calendar = new(new DateTime(2031, 4, 1, 18, 0, 0));

    protected static int WaitingWords => Assets.Load<LearningWordsSaveDataHolder>("Saves/Reviews").GetAll().Count(static word => word.IsElligibleToReviewToday);

    /// <summary>Leaves the game in the background until the next day.</summary>
    protected void WaitADay()
    {
        App.SetFocus(false);
        // The date changes while the game has no focus, so it meets the new day on its return.
        _calendar.Now += TimeSpan.FromDays(1);
        App.SetFocus(true);
        Seconds(0.5);
    }

    private void Review()
    {
        var tests = Assets.Load<SmartTestSavedDataHolder>("Saves/ReviewTests");
        var done = 0;
        // Counting begins before the test opens, and exactly one event must come: none and two
        // both fail.
        using var counting = tests.OnSmartTestDone.Subscribe(_ => done++);
        OpenBook();
        Use("QuickReview");
        TakeTest();
        Assert.True(done == 1, $"The review was not counted, with {Situation}.");
    }

    private void TakeFocusTest()
    {
        OpenBook();
        Use("ReviewsTab");
        Use("ChooseTest");
        Use("Kind");
        Use("Grammar");
        _hands.Press(Scenes.FindAll<WordSelectionButton>().Where(static point => point.Object.Path().Contains("/Lists/")).MaxBy(static point => point.Rect.Position.Y)!.Get<Selectable>()!);
        Use("Start");
        TakeTest();
    }

    private void OpenBook()
    {
        if (_device == "mouse")
            Press((Button)Widget("Book"));
        else if (_device == "keyboard")
            Tap(Key.V);
        else
            Tap(Input.Gamepad!.North);
        Seconds(0.6);
    }

    private void Use(string widget)
    {
        _hands.Press(Widget(widget));
        Seconds(0.6);
    }

    /// <summary>Answers every question rightly, and closes the summary and all screens below it.</summary>
    private void TakeTest()
    {
        Assert.True(TopScreen == "Test", $"No test has begun, with {Situation}.");
        for (var turns = 0; TopScreen == "Test"; turns++)
        {
            Assert.True(turns < MostTurns, $"The test does not end, with {Situation}.");
            _hands.Answer(Assets.Load<LanguageTestVariable>("Tests/Current").Value!.CurrentQuestion!);
            Seconds(0.3);
            // Only some questions show a button to go on; after the others, waiting is enough.
            if (Scenes.Find<NextQuestionButton>() != null || Scenes.Find<PutSentenceInCorrectOrderContinueButton>() != null)
                _hands.GoOn();
            Seconds(1);
        }

        Use("Done");
        // A focus test leaves its own screen below the summary, which would keep the player from
        // being free.
        if (TopScreen == "FocusTest")
            Use("Back");
        PlayUntil(HasTime, "the end of the test");
    }
}
