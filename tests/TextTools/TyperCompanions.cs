/*
 * Checks the sounds and widgets that accompany a TextTyper: short voice sounds, a repeat button,
 * marks for the next and previous page, and an area that finishes the typing. Open builds one
 * dialogue in which all of these refer to the same typer. A widget counts as seen when its only
 * child is active, so the page and the back button, which have no children, are never listed.
 * SpokenTexts supplies the texts and gives just one of them a recording, which decides between
 * short sounds and the repeat button.
 */
using Tests.EngineTests;
using TextTools;
using Tools;

namespace Tests.TextToolsTests;

/// <summary>What sounds and appears around a text while it is typed.</summary>
public sealed class TyperCompanions : LabelTest
{
    private SceneObject _dialogue = null!;
    private TextTyper _typer = null!;

    private AudioSource Voice => _typer.Get<AudioSource>()!;

    /// <summary>The widgets that can be seen.</summary>
    private string Seen => string.Join(' ', _dialogue.Children.Where(child => child.Children is [{ ActiveInHierarchy: true }]).Select(child => child.Name));

    [Theory]
    [InlineData("Hello", true, "")]
    [InlineData("Spoken", false, "Repeat")]
    public void Speakers_without_a_recorded_voice_have_short_sounds(string key, bool hasSounds, string seen)
    {
        Open();
        // The text has to be in the container before typing starts, as its key decides whether
        // there is a recording.
        _dialogue.Get<GameTextDataContainer>()!.SetValue(new GameText(key, Assets.Load<GameTextDictionaryVariable>("Text/Spoken")));
        _typer.Type("A rather long text that takes a second to type");
        Seconds(0.13);
        // The short sounds do not begin together with the typing; after 0.13 s none has started
        // yet.
        Assert.False(Voice.IsPlaying);

        var sounds = 0;
        for (var (frame, wasPlaying) = (0, false); frame < 54; frame++)
        {
            Frames();
            // Counts beginnings, not frames: a sound that is heard for several frames in a row
            // adds one, on the first of them.
            if (Voice.IsPlaying && !wasPlaying)
                sounds++;
            wasPlaying = Voice.IsPlaying;
        }

        Assert.Equal(hasSounds ? 6 : 0, sounds);
        _typer.FinishType();
        // Gives the last short sound time to end once typing has stopped.
        Seconds(0.5);
        Assert.False(Voice.IsPlaying);
        // "After" appears for both texts once typing is done, so it is taken out and the row only
        // states whether the repeat button is there.
        Assert.Equal(seen, Seen.Replace("After", "").Trim());
    }

    [Fact]
    public void Marks_tell_where_the_player_can_go()
    {
        Open();
        _typer.Type("first<page>second");
        Assert.Equal("Touch", Seen);

        Seconds(0.1);
        // The point lies outside the page, which is 800 by 400, but inside the stretched touch
        // area, so the TextTypingTouchFinisher has to handle it.
        Click(900, 600);
        Assert.Equal("Next Touch", Seen);

        Click(900, 600);
        Assert.Equal("Touch", Seen);
        Click(900, 600);
        // This third click completes page 2. With nothing left to finish or turn, the touch area's
        // mark disappears as well.
        Assert.Equal("Previous After", Seen);

        _dialogue.Child("Back")!.Get<Button>()!.Click();
        // Going back shows page 1 complete, with the same marks as after the first click.
        Assert.Equal((1, "Next Touch"), (_typer.Text.Page, Seen));
    }

    /// <summary>
    /// Copies both sound files before the screen opens: voice_plain is the short sound, while medal
    /// is the recording that SpokenText loads.
    /// </summary>
    private void Open()
    {
        Directory.CreateDirectory(PathOf("Sounds"));
        foreach (var file in (string[])["voice_plain", "medal"])
            File.Copy(Path.Combine(ContentFolder.Find(), $"Sounds/{file}.ogg"), PathOf($"Sounds/{file}.ogg"));
        Write("Sounds/Voice.json", """{ "type": "GameSound", "value": "Sounds/voice_plain" }""");
        Write("Text/Spoken.json", """{ "type": "SpokenTexts" }""");
        _dialogue = OpenScreen("""
            {
                "name": "Dialogue", "rect": "stretch", "GameTextDataContainer": {},
                "children": [
                    {
                        "name": "Page", "rect": { "anchor": "bottomLeft", "size": [800, 400] }, "Label": { "isPaged": true },
                        "TextTyper": {}, "AudioSource": {}, "FakeVoiceHandler": { "sound": "Sounds/Voice" }
                    },
                    { "name": "Repeat", "rect": {}, "GameTextRepeatAudioButtonView": { "typer": "#Page", "content": "#Mark" }, "children": [{ "name": "Mark", "rect": {} }] },
                    { "name": "Previous", "rect": {}, "PreviousStepIndicatorView": { "typer": "#Page", "content": "#Mark" }, "children": [{ "name": "Mark", "rect": {} }] },
                    { "name": "Next", "rect": {}, "NextStepIndicatorView": { "typer": "#Page", "content": "#Mark" }, "children": [{ "name": "Mark", "rect": {} }] },
                    { "name": "After", "rect": {}, "WidgetDisplayerAfterTextIsTyped": { "typer": "#Page", "content": "#Mark" }, "children": [{ "name": "Mark", "rect": {} }] },
                    { "name": "Touch", "rect": "stretch", "TouchArea": {}, "TextTypingTouchFinisher": { "typer": "#Page" }, "children": [{ "name": "Mark", "rect": {} }] },
                    { "name": "Back", "rect": {}, "Button": {}, "PreviousTyperStepButton": { "typer": "#Page" } }
                ]
            }
            """).Child("Dialogue")!;
        _typer = _dialogue.Child("Page")!.Get<TextTyper>()!;
    }
}

/// <summary>Has a recorded voice for one text.</summary>
public sealed class SpokenTexts : GameTextDictionaryVariable
{
    /// <summary>
    /// Every key other than "Spoken" becomes a text without a recording of its own class; the key
    /// is passed on and must not be null.
    /// </summary>
    public override IGameText? GetText(string? key) => key == "Spoken" ? new SpokenText() : new SimpleText(key!);

    private sealed class SpokenText : IGameText
    {
        public string Key => "Spoken";

        public AudioClip? Audio => Assets.Load<AudioClip>("Sounds/medal");

        public string GetText() => "Spoken";

        public bool HasAudio() => true;
    }
}
