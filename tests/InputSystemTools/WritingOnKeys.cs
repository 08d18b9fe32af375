/*
 * Plays an on-screen keyboard with simulated clicks and key presses and checks the text it writes.
 * Each test calls Open first, which writes two input actions, builds the screen from JSON and
 * fills _text and _keyboard; the fields are null before that. Press then clicks a key by its
 * index, and Usable spells out which keys are not disabled. The text can also be changed directly
 * through _text, which several tests use to reach a state without pressing keys.
 */
using InputSystemTools;
using Tests.EngineTests;

namespace Tests.InputSystemToolsTests;

/// <summary>A small keyboard, its keys side by side from the left: a, b, delete, done, shift. A text field lies above it.</summary>
public sealed class WritingOnKeys : InterfaceTest
{
    private VirtualKeyboardInputData _text = null!;
    private VirtualKeyboard _keyboard = null!;

    [Fact]
    public void A_full_text_takes_no_more_but_its_end_can_change()
    {
        Open();
        _text.SetCharLimit(3);
        // The null character adds nothing, so a, b and c fill the three places and d is refused.
        foreach (var character in "ab\0cd")
            _text.ProcessCharInput(character);
        Assert.Equal(("abc", 3), (_text.Value, _text.CaretPosition.Value));

        // Replacing keeps the length at 3, so it works although the text is full.
        _text.ReplaceLastChar('x');
        Assert.Equal(('x', "abx"), (_text.GetLastChar(), _text.Value));

        // A limit of 0 means no limit: the text below grows to two characters. Its tags are
        // stripped on the way in, so "<b>a</b>" becomes "a" and the space makes it "a ".
        _text.SetCharLimit(0);
        _text.SetValue("<b>a</b>", appendCarret: true, fromInputField: false);
        _text.AppendSpace();
        Assert.Equal("a ", _text.Value);
    }

    [Fact]
    public void An_empty_text_has_nothing_to_delete_and_still_tells_that_it_was_emptied()
    {
        Open();
        var heard = 0;
        // Skip(1) leaves out the value handed over on subscribing, so only later changes count.
        _text.ValueProperty.Skip(1).Subscribe(_ => heard++);
        _text.DeleteLastChar();
        _text.ReplaceLastChar('x');
        Assert.Equal(0, heard);

        // Reset notifies even though the text was empty already, and the last character of an
        // empty text reads as '\0'.
        _text.Reset();
        Assert.Equal((1, '\0'), (heard, _text.GetLastChar()));
    }

    [Fact]
    public void The_keyboard_hears_of_a_key_after_it_has_written()
    {
        Open();
        var heard = "";
        // The handler runs between two steps: the text already has the new character, but
        // LastKeyPressed still holds the key before it. It is null at the first press, hence "a
        // after ; ".
        _keyboard.KeyPressed.Subscribe(key => heard += $"{_text.Value} after {(_keyboard.LastKeyPressed as KeyboardCharKey)?.Value}; ");
        Press(0);
        Press(1);
        Assert.Equal("a after ; ab after a; ", heard);
    }

    [Theory]
    [InlineData(0.5, 9)]
    [InlineData(1.5, 5)]
    public void Delete_goes_on_while_it_is_held(double seconds, int left)
    {
        Open();
        _text.SetValue("0123456789", appendCarret: true, fromInputField: false);
        // x = 250 lies on the third key, delete, which spans 200 to 300.
        PressPointer(250, 50);
        Seconds(seconds);
        ReleasePointer();
        // Time passes after the release so that a deletion that went on would change the count.
        Seconds(1);
        Assert.Equal(left, _text.Value.Length);
    }

    [Fact]
    public void Delete_belongs_to_a_text_field_that_is_written_in()
    {
        Open();
        _text.SetValue("ab", appendCarret: true, fromInputField: false);
        var field = Scenes.Find<TextField>()!;
        field.Activate();
        Tap(Key.Backspace);
        Assert.Equal("ab", _text.Value);

        // Without a selection the field no longer takes the key, so the same Backspace reaches the
        // delete key through its action.
        Focus.Select(null);
        Tap(Key.Backspace);
        Assert.Equal("a", _text.Value);
    }

    [Fact]
    public void Real_keys_press_those_on_the_screen()
    {
        Open();
        Focus.TypingTargets.Add(Scenes.Find<VirtualKeyboard>()!);
        // Without shift "A" writes a small a, and "z" has no key here. Shift then lasts for one
        // letter only, so the two b's come out as "Bb".
        Type("A");
        Type("z");
        Tap(Key.LeftShift);
        Type("b");
        Type("b");
        Assert.Equal("aBb", _text.Value);

        Scenes.Find<TextField>()!.Activate();
        Type("a");
        Assert.Equal("aBb", _text.Value);
    }

    [Fact]
    public void Only_useful_keys_can_be_pressed()
    {
        Open(""" , "VirtualKeyboardKeysEnablerBasedOnInputCharacters": {} """);
        Assert.Equal("ab", Usable());

        // Blanks do not count as something to delete or confirm, so the result is that of an empty
        // text.
        _text.SetValue("  ", appendCarret: true, fromInputField: false);
        Assert.Equal("ab", Usable());

        _text.SetCharLimit(2);
        Press(0);
        Assert.Equal("ab", Usable());

        // Two letters fill the limit of 2: the letters go off, while delete and done come on.
        _text.SetValue("ab", appendCarret: true, fromInputField: false);
        Assert.Equal("delete done", Usable());

        _keyboard.Disable();
        Assert.Equal("", Usable());
        // Only keys of the given type come back; delete and done stay disabled.
        _keyboard.EnableKeysOfType<KeyboardCharKey>();
        Assert.Equal("ab", Usable());
    }

    /// <summary>
    /// The text in more lands right after the "VirtualKeyboard" entry, so it must begin with a
    /// comma.
    /// </summary>
    private void Open(string more = "")
    {
        // Both actions are written before the screen opens because its keys refer to them by name.
        Write("Delete.json", """{ "type": "InputAction", "bindings": ["Keyboard/backspace"] }""");
        Write("Done.json", """{ "type": "InputAction", "bindings": ["Keyboard/enter"] }""");
        var screen = OpenScreen($$"""
            {
              "name": "Keyboard", "rect": { "anchor": "bottomLeft", "size": [500, 100] },
              "VirtualKeyboardInputData": { "allowPhysicalKeyboardSupport": true },
              "VirtualKeyboard": {} {{more}},
              "children": [
                {{Key(0, """ "KeyboardCharKey": { "c": "a" } """)}},
                {{Key(1, """ "KeyboardCharKey": { "c": "b" } """)}},
                {{Key(2, """ "KeyboardDelKey": { "deleteInput": "Delete" } """)}},
                {{Key(3, """ "KeyboardValidateKey": { "validateInput": "Done" } """)}},
                {
                  "name": "Shift", "rect": { "anchor": "bottomLeft", "at": [400, 0], "size": [100, 100] }, "Image": {},
                  "Toggle": {}, "KeyboardCapLockKey": { "keyContainer": "#Keyboard", "onlyShift": true }
                }
              ]
            },
            { "name": "Field", "rect": { "size": [300, 60] }, "Image": {}, "TextField": { "display": "#Text" }, "children": [{ "name": "Text", "rect": "stretch", "Label": {} }] }
            """);
        _text = screen.GetBelow<VirtualKeyboardInputData>()!;
        _keyboard = screen.GetBelow<VirtualKeyboard>()!;

        static string Key(int index, string component) => $$"""
            { "name": "Key", "rect": { "anchor": "bottomLeft", "at": [{{index * 100}}, 0], "size": [100, 100] }, "Image": {}, "Button": {}, {{component}} }
            """;
    }

    private static void Press(int key) => Click(key * 100 + 50, 50);

    /// <summary>
    /// Letters are joined without gaps and "delete " brings its own space, which Trim removes if
    /// nothing follows. Whatever is neither a letter nor delete reads as "done".
    /// </summary>
    private string Usable() => string.Join("", _keyboard.GetKeys().Where(key => !key.IsDisabled).Select(key => key switch
    {
        KeyboardCharKey character => character.Value.ToString(),
        KeyboardDelKey => "delete ",
        _ => "done",
    })).Trim();
}
