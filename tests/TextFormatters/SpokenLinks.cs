/*
 * Opens the dialogue sample scene, silences its typing, asks its AudioInTextPlayer for one
 * category and key, and checks whether a VoiceAudioSourceHandler is playing.
 */
using Audio;

namespace Tests.TextFormattersTests;

/// <summary>A click on a speaker icon in a text plays its clip.</summary>
public sealed class SpokenLinks : GameTest
{
    /// <summary>
    /// The last two rows expect silence: an empty key names no clip, and "song" is no category that
    /// the player knows.
    /// </summary>
    [Theory]
    [InlineData("w", "K00014", true)]
    [InlineData("verb", "V0005bv", true)]
    [InlineData("adjective", "A0005ca", true)]
    [InlineData("sentence", "1", true)]
    [InlineData("japaneseText", "p1_driver", true)]
    [InlineData("kana", "か", true)]
    [InlineData("sentence", "", false)]
    [InlineData("song", "1", false)]
    public void Play_the_clip_of_their_entry(string category, string key, bool isHeard)
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Dialogue");
        Seconds(0.5);
        // The typing blips play while the text is typed.
        Scenes.FindAll<TextTools.TextTyper>().ForEach(static typer => typer.FinishType());
        // Blips that have already started get a second to end, because the assertion accepts a
        // sound from whichever voice source is playing.
        Seconds(1);
        Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences").Init();
        var player = Scenes.Find<AudioInTextPlayer>()!;
        player.PlayAudio(category, key);
        Assert.Equal(isHeard, Scenes.FindAll<VoiceAudioSourceHandler>().Any(static voice => voice.GetAudioSource().IsPlaying));
    }
}
