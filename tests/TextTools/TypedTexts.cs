/*
 * Drives a TextTyper on a paged label through time and clicks, and checks what can be read, which
 * letters are moving and which events were raised. Most tests call Open, which writes the
 * animation assets, builds the page and subscribes to the typer, then call Type and let seconds
 * pass. HeardNow compares the recorded events and empties the list, so the order of those calls
 * within a test matters. The reading helpers look at the label's characters and vertices rather
 * than at its text. The last two tests check font size options on labels of their own.
 */
using Tests.EngineTests;
using TextTools;

namespace Tests.TextToolsTests;

/// <summary>A text that appears character by character: every 1/30 s at the speed that the game begins with.</summary>
public sealed class TypedTexts : LabelTest
{
    /// <summary>
    /// Events in the order they were raised, since Open or since the last HeardNow.
    /// </summary>
    private readonly List<string> _heard = [];
    private TextTyper _typer = null!;

    private Label Page => _typer.Text;

    [Fact]
    public void Characters_appear_at_the_speed_that_the_player_chose()
    {
        Open();
        _typer.Type("abcdefghijklmnopqrstuvwxyz");
        Assert.Equal("", ReadShown());

        Seconds(0.5);
        // Sixteen letters: the first one and fifteen more, as half a second holds fifteen steps of
        // 1/30 s.
        Assert.Equal("abcdefghijklmnop", ReadShown());

        TextSpeedOptions.Instance.TextSpeed.Value = (int)TextSpeedOptions.Speed.Fast;
        _typer.Type("abcdefghijklmnopqrstuvwxyz");
        Seconds(0.25);
        // Fifteen letters in a quarter of a second; the speed used before would have shown about
        // eight.
        Assert.Equal("abcdefghijklmno", ReadShown());

        Seconds(1);
        Assert.Equal("abcdefghijklmnopqrstuvwxyz", ReadShown());
        // There are two starts but one finished page, because the second Type replaced the first
        // text before it was complete.
        HeardNow("start", "start", "page 1", "all");
    }

    [Fact]
    public void A_press_shows_the_rest_and_the_next_one_turns_the_page()
    {
        Open();
        _typer.Type("first<page>second");
        Seconds(0.1);
        // Only a few letters have appeared by now, so this press completes the page instead of
        // turning it.
        Press();
        Assert.Equal(("first", false), (ReadShown(), _typer.IsTyping));

        Press();
        Seconds(0.1);
        Assert.StartsWith("sec", ReadShown());
        HeardNow("start", "page 1", "start");

        // The first of these presses completes page 2. The second finds no further page and must
        // neither change the text nor raise an event.
        Press();
        Press();
        Assert.Equal(("second", true), (ReadShown(), _typer.IsFullyTyped));
        HeardNow("page 2", "all");

        Assert.True(_typer.ReturnToPreviousPage(withTyping: false));
        // Page 1 is complete, but the text does not count as fully typed while a later page
        // follows.
        Assert.Equal(("first", false), (ReadShown(), _typer.IsFullyTyped));
        // There is no page before the first, so the call returns false, and the events below
        // belong to the earlier return alone.
        Assert.False(_typer.ReturnToPreviousPage(withTyping: false));
        HeardNow("start", "page 1");
    }

    [Fact]
    public void A_press_on_the_text_may_be_kept_from_turning_the_page()
    {
        // Press hits (200, 200), which is inside the page's 1000 by 400 area. The first press
        // still completes the page; only the turn is refused.
        Open("""{ "preventGoToNextPageIfActionIsInTextArea": true }""");
        _typer.Type("first<page>second");
        Press();
        Press();

        Assert.Equal("first", ReadShown());
    }

    [Fact]
    public void Earlier_texts_return_whole_with_their_last_page()
    {
        Open();
        _typer.Type("first<page>second", skipAnimation: true, startFromLastPage: true);
        Frames(3);

        Assert.Equal("second", ReadShown());
        // Page 1 is skipped without an event of its own.
        HeardNow("start", "page 2", "all");
    }

    [Fact]
    public void An_empty_text_is_typed_at_once()
    {
        Open();
        _typer.Type("first<page>second", skipAnimation: true, startFromLastPage: true);
        Frames(3);
        _heard.Clear();

        // No frame passes before the check, so the events must come from within Type, and without
        // a "start". The text before ended on page 2, so "page 1" also shows that the page was
        // reset.
        _typer.Type("");
        HeardNow("page 1", "all");
    }

    [Fact]
    public void A_pause_lasts_a_second_on_the_page_that_holds_it()
    {
        Open();
        // The two neighbouring pauses last one second together. Typing "one" takes about 0.1 s, so
        // the pause ends at about 1.1 s: the check at 1.05 s still reads "one" and the one at 1.35
        // s reads everything. If they added up, the last check would fail.
        _typer.Type("first<page>one<pause><pause> two");
        Press();
        Press();
        Seconds(0.3);
        Assert.Equal(("one", true), (ReadShown(), _typer.IsTypingPaused.Value));

        Seconds(0.75);
        Assert.Equal("one", ReadShown());

        Seconds(0.3);
        Assert.Equal(("one two", false), (ReadShown(), _typer.IsTypingPaused.Value));
    }

    [Fact]
    public void Typing_begins_again_after_its_screen_was_closed()
    {
        Open();
        _typer.Type("abcdefghijklmnopqrstuvwxyz");
        Seconds(0.5);
        _typer.Object.SetActive(false);
        _typer.Object.SetActive(true);
        Seconds(0.1);

        Assert.StartsWith("ab", ReadShown());
        // Sixteen letters were visible before the page was closed, so fewer than six means that
        // typing started over instead of going on.
        Assert.True(ReadShown().Length < 6);
    }

    [Fact]
    public void Marked_parts_move_unless_the_player_wants_letters_to_stand_still()
    {
        Open();
        // The key "unknown" is not in the library, so its "!" is shown but stays still.
        _typer.Type("Hi <anim=jump><b>there</b></anim><anim=unknown>!</anim>", skipAnimation: true);
        Seconds(0.5);
        Assert.Equal("Hi there!", Read(Page));
        Assert.Equal("there", ReadMoved());

        TextAnimationOptions.Instance.TextAnimationDisabled.Value = true;
        // The letters go back to their places first; whatever ReadMoved found after the next frame
        // would have been moved by an animation that is still running.
        Page.Restore();
        Frames();
        Assert.Equal("", ReadMoved());
    }

    [Fact]
    public void A_short_motion_ends_some_time_after_its_part_was_typed()
    {
        Open();
        _typer.Type("a<anim=hop>b</anim>c", skipAnimation: true);
        Seconds(0.9);
        Assert.Equal("b", ReadMoved());

        // With time stopped, a further second must not use up the motion. It has run for 0.9 s of
        // its 1 s, and the 0.3 s after time resumes carry it past the end.
        Time.Scale = 0;
        Seconds(1);
        Assert.Equal("b", ReadMoved());

        Time.Scale = 1;
        Seconds(0.3);
        Assert.Equal("", ReadMoved());
    }

    [Fact]
    public void Typing_and_moving_letters_allocate_nothing()
    {
        Open("""{ "animation": "Text/Drop" }""");
        // Eight repeats give about 112 letters, almost four seconds of typing, so the typer is
        // still busy when the measurement ends after 2.5 s.
        _typer.Type(string.Concat(Enumerable.Repeat("<u>one</u> <anim=jump>two</anim> <anim=hop>three</anim> ", 8)));
        Seconds(0.5);
        // Counting starts after half a second, which leaves out what is allocated once at the
        // beginning. The counter covers this thread alone.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Seconds(2);

        Assert.True(_typer.IsTyping);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void Texts_have_the_size_that_the_player_chose()
    {
        var label = OpenScreen("""
            { "name": "Text", "rect": { "size": [600, 200] }, "Label": { "fontSize": 40, "smallestSize": 20 }, "TextFontSizeApplier": { "isDynamic": true } }
            """).Child("Text")!.Get<Label>()!;

        TextFontOptions.Instance.FontSize.Value = (int)TextFontOptions.Size.Small;
        Assert.Equal((32, 16), (label.FontSize, label.SmallestSize));

        TextFontOptions.Instance.FontSize.Value = (int)TextFontOptions.Size.Big;
        // Sizes are derived from the label's original 40, not from the 32 set before: 40 × 1.25 is
        // 50, while 32 × 1.25 would be 40. The smallest size shrinks with Small, from 20 to 16,
        // but does not grow with Big.
        Assert.Equal(50, label.FontSize, tolerance: 0.001f);
        Assert.Equal(20, label.SmallestSize);
    }

    [Fact]
    public void Big_texts_are_larger_on_every_screen()
    {
        var label = OpenScreen("""
            { "name": "Text", "rect": { "size": [600, 200] }, "Label": { "text": "旅" }, "TextFontSizeApplier": { "isDynamic": true } }
            """).Child("Text")!.Get<Label>()!;
        // Has to be measured before the option changes, since the same label is measured again
        // afterwards.
        var medium = label.PreferredHeight;

        TextFontOptions.Instance.FontSize.Value = (int)TextFontOptions.Size.Big;

        Assert.True(label.PreferredHeight > medium);
    }

    /// <summary>
    /// Takes the TextTyper's settings as JSON. The assets are written before the screen that refers
    /// to them is opened, and the subscriptions are made before a test can call Type, so no event
    /// is missed.
    /// </summary>
    private void Open(string typer = "{}")
    {
        Write("Text/Drop.json", """{ "type": "StandardTextTyperAnimation" }""");
        Write("Text/Motions.json", """{ "type": "TextAnimationLibrary", "value": ["Text/Jump", "Text/Hop"] }""");
        Write("Text/Jump.json", """{ "type": "WaveTextAnimation", "key": "jump", "perCharacter": true, "frequency": 1 }""");
        Write("Text/Hop.json", """{ "type": "WaveTextAnimation", "key": "hop", "perCharacter": true, "frequency": 1, "durationSec": 1 }""");
        _typer = OpenScreen($$"""
            {
                "name": "Page", "rect": { "anchor": "bottomLeft", "size": [1000, 400] },
                "Label": { "isPaged": true }, "TextTyper": {{typer}}, "TextAnimator": { "animationLibrary": "Text/Motions" }
            }
            """).Child("Page")!.Get<TextTyper>()!;
        _typer.OnStartTyping.Subscribe(_ => _heard.Add("start"));
        _typer.OnPageTyped.Subscribe(page => _heard.Add($"page {page}"));
        _typer.OnFullTextTyped.Subscribe(_ => _heard.Add("all"));
    }

    private void HeardNow(params string[] expected)
    {
        Assert.Equal(expected, _heard);
        _heard.Clear();
    }

    private static void Press() => Click(200, 200);

    /// <summary>What the player can read now.</summary>
    private string ReadShown() => ReadWhere(i => Page.Characters[i].Code == ' ' || Page.IsCharacterMeshVisible(i)).Trim();

    /// <summary>The letters that stand elsewhere than the layout put them.</summary>
    private string ReadMoved() => ReadWhere(i =>
        Page.Characters[i] is { IsVisible: true } character
        && Vector2.Distance(Page.Vertices[character.FirstVertex].Position, character.Area.Min) > 0.01f);

    /// <summary>
    /// Joins the characters that pass the test, by index. ReadShown accepts spaces whether or not
    /// they have been typed, which is why it trims the result: "one" followed by an untyped " two"
    /// reads as "one".
    /// </summary>
    private string ReadWhere(Func<int, bool> isWanted) =>
        string.Concat(Enumerable.Range(0, Page.Characters.Length).Where(isWanted).Select(i => (char)Page.Characters[i].Code));
}
