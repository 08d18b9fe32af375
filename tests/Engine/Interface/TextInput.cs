/*
 * Checks a text field from the first click to the end of editing: typing, editing keys, caret,
 * selection, masking and the events it sends. OpenField builds the field and writes its three
 * events as lines into the shared Heard list, which HeardNow compares and empties. A check thus
 * covers only what came since the one before it.
 */
namespace Tests.EngineTests;

public sealed class TextInput : InterfaceTest
{
    /// <summary>
    /// Static, so it outlives a single test; OpenField empties it before each use.
    /// </summary>
    private static readonly List<string> Heard = [];

    /// <summary>
    /// The extra text is put behind the last property of the field, so it has to begin with a
    /// comma. The button called Other gives tests a place to click outside the field.
    /// </summary>
    private TextField OpenField(string more = "")
    {
        Heard.Clear();
        var field = OpenScreen($$"""
            { "name": "Other", "rect": { "anchor": "bottomLeft", "at": [0, 200], "size": [200, 40] }, "Image": {}, "Button": {} },
            { "name": "Name", "rect": { "anchor": "bottomLeft", "size": [200, 40] }, "Image": { "sprite": "faces/rest" }, "Mask": {},
              "TextField": { "display": "#Text", "placeholder": "#Hint", "caret": "#Caret", "selectionMark": "#Mark",
                "editingFace": "faces/on" {{more}} },
              "children": [
                { "name": "Mark", "rect": { "size": [0, 30] }, "Image": {} },
                { "name": "Text", "rect": "stretch", "Label": {} },
                { "name": "Hint", "rect": "stretch", "Label": { "text": "Name" } },
                { "name": "Caret", "rect": { "size": [4, 30] }, "Image": {} } ] }
            """).Child("Name")!.Get<TextField>()!;
        field.Changed.Subscribe(text => Heard.Add($"changed {text}"));
        field.Submitted.Subscribe(text => Heard.Add($"submitted {text}"));
        field.Edited.Subscribe(text => Heard.Add($"edited {text}"));
        return field;
    }

    /// <summary>
    /// Without arguments it demands that nothing was heard.
    /// </summary>
    private static void HeardNow(params string[] expected)
    {
        Assert.Equal(expected, Heard);
        Heard.Clear();
    }

    /// <summary>
    /// Takes off half the caret's width of 4, so that a caret before the first character reads 0.
    /// </summary>
    private static float CaretX(TextField field) => field.Object.Child("Caret")!.Rect.LocalPosition.X - 2;

    [Fact]
    public void A_clicked_field_takes_what_is_typed()
    {
        var field = OpenField();
        Type("x");
        HeardNow();
        Assert.Equal(("rest", true), (Face(field.Object), field.Object.Child("Hint")!.ActiveSelf));

        Click(100, 20);
        // Moving the pointer onto another widget must not end the editing; only the click further
        // down does.
        MovePointer(100, 220);
        Type("さ");
        Type("く");
        Assert.Equal(("on", false, "さく"), (Face(field.Object), field.Object.Child("Hint")!.ActiveSelf, field.Display.Text));
        HeardNow("changed さ", "changed さく");
        // Two characters of 32 each.
        Assert.Equal(64, CaretX(field), 2.0);

        // These are key presses without a typed character. E submits outside a field, but here
        // neither key may write or submit.
        Tap(Key.Space);
        Tap(Key.E);
        HeardNow();
        Tap(Key.Enter);
        HeardNow("submitted さく", "edited さく");
        // Enter reported the text but left the field editing, so typing goes on. The click
        // elsewhere then ends it, with no submission.
        Type("ら");
        HeardNow("changed さくら");
        Click(100, 220);
        HeardNow("edited さくら");
        Assert.Null(Focus.Selected);
    }

    /// <summary>
    /// The arrow-up sign stands for shift and the caret sign for control. Editing starts behind the
    /// text abc, with room for 6 characters: pasting twice just fills it, and the 4 after 1 2 3 is
    /// dropped. The rare kanji takes two chars in a string, yet one arrow or Backspace must treat
    /// it as one.
    /// </summary>
    [Theory]
    [InlineData("", "abc")]
    [InlineData("← x", "abxc")]
    [InlineData("Home x End y", "xabcy")]
    [InlineData("← ← Backspace", "bc")]
    [InlineData("← Delete Delete", "ab")]
    [InlineData("⇧← ⇧← x", "ax")]
    [InlineData("Home ⇧→ Delete", "bc")]
    [InlineData("^A ^X ^V ^V", "abcabc")]
    [InlineData("Home ⇧→ ^C End ^V", "abca")]
    [InlineData("𠮟 ← → Backspace", "abc")]
    [InlineData("1 2 3 4", "abc123")]
    [InlineData("< b >", "abc<b>")]
    public void Keys_edit_as_everywhere(string keys, string expected)
    {
        var field = OpenField(""", "text": "abc", "characterLimit": 6""");
        field.Activate();
        foreach (var key in keys.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var modifier = key[0] == '⇧' ? Key.LeftShift : key[0] == '^' ? Key.LeftControl : Key.None;
            var name = modifier == Key.None ? key : key[1..];
            if (modifier != Key.None)
                Hold(modifier);
            name = name switch { "←" => "Left", "→" => "Right", _ => name };
            // The length test keeps a digit such as 1 from being parsed as a numeric enum value
            // and tapped as a key. The rare kanji has length 2 but names no key, so it is typed as
            // well.
            if ((name.Length > 1 || modifier != Key.None) && Enum.TryParse<Key>(name, out var pressed))
                Tap(pressed);
            else
                Type(name);
            if (modifier != Key.None)
                Release(modifier);
        }

        Assert.Equal(expected, field.Text);
    }

    [Theory]
    [InlineData(Key.LeftShift, '@')]
    [InlineData(Key.Tab, '2')]
    public void A_digit_key_writes_although_it_is_heard_before_a_key_that_went_down_earlier(Key earlier, char written)
    {
        var field = OpenField();
        Click(100, 20);
        // The three events are fed with no frame between them. What is written must come from the
        // typed character, not from the digit key: with shift it is an at sign.
        Input.Feed(InputEvent.Press(Input.Keyboard[Key.Digit2]));
        Input.Feed(InputEvent.Press(Input.Keyboard[earlier]));
        Input.Feed(InputEvent.Type(written));
        Frames();
        Assert.Equal($"{written}", field.Text);
    }

    [Fact]
    public void Text_that_a_handler_rewrites_is_the_last_that_everybody_hears()
    {
        var field = OpenField();
        // Subscribed before the listener below, so it changes the text while the first change is
        // still being told. Its own change calls it again, but then there is nothing left to
        // replace and the assignment changes nothing, which ends the round.
        using var kana = field.Changed.Subscribe(text => field.Text = text.Replace("ka", "か"));
        var last = "";
        field.Changed.Subscribe(text => last = text);
        field.Activate();
        Type("ka");
        Type("n");

        Assert.Equal(("かn", "かn", 2), (field.Text, last, field.CaretPosition));
        field.SetSilently("か");
        Assert.Equal(("かn", "か"), (last, field.Text));
    }

    [Fact]
    public void A_masked_text_is_shown_only_on_demand()
    {
        // Four chars but three visible characters, hence three dots. The blank at the end keeps
        // the quote of the text apart from the quotes that close the literal.
        var field = OpenField(""", "isMasked": true, "text": "a𠮟b" """);
        Assert.Equal("●●●", field.Display.Text);

        field.IsMasked = false;
        Assert.Equal("a𠮟b", field.Display.Text);
    }

    [Fact]
    public void The_caret_goes_where_the_pointer_is_and_stays_in_sight()
    {
        var field = OpenField();
        field.Text = "あいうえおかきくけこ";
        // 66 is nearest to the gap at 64, behind the second character.
        Click(66, 20);
        Frames();
        Assert.Equal((2, 64f), (field.CaretPosition, MathF.Round(CaretX(field))));

        Tap(Key.End);
        Frames();
        // The text is 320 wide in a field of 200, so it has to shift until the caret, 4 wide, just
        // fits at the right edge.
        Assert.Equal(196, CaretX(field), 1.0);
        Tap(Key.Home);
        Frames();
        Assert.Equal(0, CaretX(field), 1.0);

        // Dragging from 40 to 100 selects from the gap at 32 to the one at 96: the second and
        // third characters, which x then replaces.
        PressPointer(40, 20);
        MovePointer(100, 20);
        ReleasePointer();
        var mark = field.Object.Child("Mark")!;
        Assert.Equal((true, 64f), (mark.ActiveSelf, MathF.Round(mark.Rect.Size.X)));
        Type("x");
        Assert.Equal("あxえおかきくけこ", field.Text);
    }

    [Fact]
    public void The_key_that_opens_a_field_writes_nothing_in_it()
    {
        var field = OpenField();
        // The press of E opens the field, and the character of the same press follows. It must be
        // swallowed, while the next one is written.
        Navigation.Submit.Performed.Take(1).Subscribe(_ => field.Activate());
        Input.Feed(InputEvent.Press(Input.Keyboard[Key.E]));
        Type("e");
        Assert.Equal((true, ""), (field.IsEditing, field.Text));
        Type("え");
        Assert.Equal("え", field.Text);
    }

    [Fact]
    public void A_field_that_is_switched_off_stops_taking_text()
    {
        var field = OpenField();
        field.Activate();
        field.Interactable = false;
        Frames();
        // Switching off ends the editing with the text so far, here empty.
        HeardNow("edited ");
        Type("x");
        HeardNow();

        field.Interactable = true;
        field.Deactivate();
        field.Activate();
        Type("x");
        Tap(Key.Escape);
        // Escape ends the editing and keeps the text, without a submission.
        HeardNow("changed x", "edited x");
        Assert.Null(Focus.Selected);

        Focus.Submit(field.Object);
        HeardNow("submitted x");
    }
}
