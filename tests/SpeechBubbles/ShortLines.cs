/*
 * Checks how speech bubbles replace each other and end, by looking at a sample scene at set times.
 * The constructor opens the scene anew for each test, and both speakers then begin a line. Read
 * turns a bubble into a string, and Hear does so with the signals of a line's observable.
 */
using SpeechBubbles;
using UIFlow;

namespace Tests.SpeechBubblesTests;

/// <summary>Mio and a cat in a garden; each says something when the scene opens.</summary>
public sealed class ShortLines : GameTest
{
    private readonly BubbleSpeaker _mio;
    private readonly BubbleSpeaker _cat;

    public ShortLines()
    {
        var scene = Scenes.OpenOnTopNow("Scenes/Samples/Bubbles");
        _mio = scene.Roots.Single(static root => root.Name == "Mio").Get<BubbleSpeaker>()!;
        _cat = scene.Roots.Single(static root => root.Name == "Cat").Get<BubbleSpeaker>()!;
        Frames();
    }

    /// <summary>
    /// Gives "" for a hidden bubble, the label of a text line, or the names of the visible pictures
    /// joined by spaces.
    /// </summary>
    private static string Read(BubbleSpeaker speaker)
    {
        var content = speaker.Object.Child("Bubble/Content")!;
        var panel = content.Child("Place/Box/Panel")!;
        return !content.ActiveSelf ? ""
            : panel.Child("Text")!.ActiveSelf ? panel.Child("Text")!.Get<Label>()!.Text
            : string.Join(' ', panel.Child("Pictures")!.Children.Where(static picture => picture.ActiveSelf).Select(static picture => picture.Get<Image>()!.Sprite!.Name));
    }

    [Fact]
    public void A_line_stays_a_while_and_the_next_one_takes_its_place()
    {
        Seconds(1.5);
        Assert.Equal(("うどん！", "heart star"), (Read(_mio), Read(_cat)));

        _mio.Speak(Assets.Load<BubbleDialogue>("Samples/Bubbles/Stars"));
        Frames();
        Assert.Equal("heart star", Read(_mio));
        // The cat's line from the opening has run out by now, while Mio's began 1.5 seconds later.
        Seconds(1.5);
        Assert.Equal(("heart star", ""), (Read(_mio), Read(_cat)));
        _mio.Cancel();
        Assert.Equal("", Read(_mio));
    }

    [Fact]
    public void Who_waits_for_a_line_hears_when_it_has_gone()
    {
        var heard = new List<string>();
        Hear(_mio.SpeakObservable(), heard);
        // The two waits enclose the end of the line, between 2.55 and 2.65 seconds.
        Seconds(2.55);
        Assert.Equal(("", "うどん！"), (string.Concat(heard), Read(_mio)));
        Seconds(0.1);
        Assert.Equal(("goneover", ""), (string.Concat(heard), Read(_mio)));

        // Under a popup a line ends at once: both signals come without a wait and no bubble shows.
        Assets.Load<UIScreen>("Screens/ConfirmPopup").Open();
        heard.Clear();
        Hear(_mio.SpeakObservable(), heard);
        Assert.Equal(("goneover", ""), (string.Concat(heard), Read(_mio)));
    }

    [Fact]
    public void No_line_stays_for_ever()
    {
        var heard = new List<string>();
        Hear(_mio.SpeakObservable(Assets.Load<BubbleDialogue>("Samples/Bubbles/Endless")), heard);
        // The limit of 15 seconds lies between the two checks, and its end comes as an exception,
        // without "gone".
        Seconds(14.9);
        Assert.NotEqual("", Read(_mio));
        Seconds(0.2);
        Assert.Equal(("TimeoutException", ""), (string.Concat(heard), Read(_mio)));
    }

    private static void Hear(Observable<Unit> line, List<string> heard) =>
        line.Subscribe(_ => heard.Add("gone"), result => heard.Add(result.Exception?.GetType().Name ?? "over"));
}
