/*
 * Checks what is shown of a text while it is written: a plain view, a view that marks the missing
 * characters, and a bubble over a pressed key. Each test builds a small screen from JSON, in which
 * the views name the objects they belong to. It then changes the text or presses the key and reads
 * the labels or the bubble.
 */
using InputSystemTools;
using Tests.EngineTests;

namespace Tests.InputToolsTests;

/// <summary>What views show of a text that is being written on keys.</summary>
public sealed class KeyboardTexts : InterfaceTest
{
    [Fact]
    public void Missing_characters_are_marked_and_hidden_ones_covered()
    {
        var screen = OpenScreen("""
            {
              "name": "Text", "rect": {}, "VirtualKeyboardInputData": { "initCharLimit": 4 },
              "children": [
                { "name": "Plain", "rect": {}, "Label": {}, "VirtualKeyboardInputDataView": { "data": "#Text" } },
                { "name": "Marked", "rect": {}, "Label": {}, "VirtualKeyboardInputWithPlaceHolderView": { "inputData": "#Text", "placeHolderChar": "_" } }
              ]
            }
            """);
        var text = screen.GetBelow<VirtualKeyboardInputData>()!;
        text.SetValue("ab", appendCarret: true, fromInputField: false);
        Assert.Equal("ab ab", Shown());

        // The limit is 4 and two characters are written, so two marks follow, and only in the
        // second view.
        text.SetShowPlaceHolder(true);
        Assert.Equal("ab ab__", Shown());

        // The mask covers written characters and leaves the marks as they are.
        text.SetMasked(true);
        Assert.Equal("●● ●●__", Shown());

        string Shown() => string.Join(' ', screen.GetAllBelow<Label>().Select(label => label.Text));
    }

    [Fact]
    public void A_pressed_key_shows_its_character_where_no_finger_hides_it()
    {
        var screen = OpenScreen("""
            {
              "name": "Keys", "rect": { "anchor": "bottomLeft", "size": [100, 100] }, "VirtualKeyboardInputData": {}, "VirtualKeyboard": {},
              "children": [
                {
                  "name": "A", "rect": "stretch", "Image": {}, "Button": {}, "KeyboardCharKey": { "c": "a" },
                  "KeyboardKeyPressedEffectView": { "text": "#Large", "content": "#Bubble" },
                  "children": [{ "name": "Bubble", "rect": {}, "CanvasGroup": {}, "children": [{ "name": "Large", "rect": {}, "Label": {} }] }]
                }
              ]
            }
            """);
        var bubble = screen.Child("Keys/A/Bubble")!;
        PressPointer(50, 50);
        // The bubble stays for as long as the key is held.
        Seconds(1);
        Assert.Equal((true, "a"), (bubble.ActiveSelf, bubble.GetBelow<Label>()!.Text));

        ReleasePointer();
        Assert.False(bubble.ActiveSelf);

        Seconds(0.5);
        // No finger is lifted here, so the bubble has to close by itself within 0.3 seconds.
        screen.GetBelow<KeyboardCharKey>()!.TriggerAction();
        Assert.True(bubble.ActiveSelf);
        Seconds(0.3);
        Assert.False(bubble.ActiveSelf);
    }
}
