/*
 * Checks which clip belongs to a kana and when it is played. The constructor adds a speaker to the
 * scene that holds the audio source, a character container and the player that links them. Record
 * copies one click sound under the names a test allows, and must run before a sound is wanted. A
 * playing source then proves that an allowed path was asked for.
 */
using Japanese;
using Tests.EngineTests.Content;

namespace Tests.JapaneseTests;

/// <summary>Kana are heard. Each test has only the clips that should sound; any other leaves silence.</summary>
public sealed class KanaSounds : ContentTest
{
    private readonly AudioSource _source = new();

    public KanaSounds()
    {
        var speaker = new SceneObject("Speaker");
        speaker.AddComponent(_source);
        speaker.AddComponent<JapaneseCharacterDataContainer>();
        speaker.AddComponent<JapaneseCharacterAudioPlayer>();
        Scenes.Add(speaker);
    }

    /// <summary>
    /// Kana that sound alike share a clip: じ and ぢ both use "di".
    /// </summary>
    [Theory]
    [InlineData("か", "ka")]
    [InlineData("し", "shi")]
    [InlineData("じ", "di")]
    [InlineData("ぢ", "di")]
    [InlineData("ズ", "du")]
    [InlineData("ん", "n")]
    [InlineData("ジャ", "ja")]
    [InlineData("ッ", "")]
    public void Every_kana_has_a_clip(string kana, string clip) =>
        Assert.Equal("Audio/Kana/" + clip, KanaAudioUtils.GetKanaAudioPath(new Kana(kana)).Replace('\\', '/'));

    /// <summary>
    /// The separator is part of the expected ending, so a longer file name that merely ends in "ja"
    /// would not pass.
    /// </summary>
    [Theory]
    [InlineData("ti", "chi")]
    [InlineData("sha", "sha")]
    [InlineData("jya", "ja")]
    public void Other_spellings_have_the_clip_of_the_main_one(string romanji, string clip) =>
        Assert.EndsWith(Path.DirectorySeparatorChar + clip, KanaAudioUtils.GetRomanjiAudioPath(romanji));

    /// <summary>
    /// Only a small kana that can form a syllable takes in the one before: ゃ after き is "kya", but
    /// っ after き is "tsu". '\0' means that nothing came before.
    /// </summary>
    [Theory]
    [InlineData('ゃ', 'き', "kya")]
    [InlineData('っ', 'き', "tsu")]
    [InlineData('ゃ', '\0', "ya")]
    [InlineData('か', 'き', "ka")]
    public void A_typed_kana_sounds_together_with_the_one_before(char kana, char previous, string clip)
    {
        Record(clip);

        KanaAudioUtils.PlayKanaSound(kana, previous, _source);

        Assert.True(_source.IsPlaying);
    }

    [Fact]
    public void A_text_is_spelled_out()
    {
        Record("kya", "ku");
        var spelling = Routine.Start(KanaAudioUtils.EmitKanaSoundFromStringRoutine("きゃく", _source));

        Assert.True(_source.IsPlaying);
        // Two clips, きゃ and く, start about 0.4 seconds apart. Checks fall at 0.35, 0.42, 0.72 and
        // 0.82 seconds, and the routine ends only after the pause that follows the last clip.
        Seconds(0.35);
        Assert.False(_source.IsPlaying);
        Seconds(0.07);
        Assert.True(_source.IsPlaying);
        Seconds(0.3);
        Assert.True(spelling.IsRunning);
        Seconds(0.1);
        Assert.False(spelling.IsRunning);
    }

    [Fact]
    public void A_kana_is_heard_when_it_is_shown()
    {
        Record("ka", "");
        var shown = _source.Get<JapaneseCharacterDataContainer>()!;
        Frames();

        shown.SetValue(new Kanji('火'));
        Frames(3);
        Assert.False(_source.IsPlaying);
        // き has no clip here and is replaced before a frame passes. The sound comes some frames
        // later, for the kana held by then.
        shown.SetValue(new Kana("き"));
        shown.SetValue(new Kana("か"));
        Assert.False(_source.IsPlaying);
        Frames(2);
        Assert.True(_source.IsPlaying);
    }

    private void Record(params string[] clips)
    {
        Directory.CreateDirectory(PathOf("Audio/Kana"));
        // Copying does not overwrite, so naming a clip twice in one test throws.
        foreach (var clip in clips)
            File.Copy(Path.Combine(ContentFolder.Find(), "Sounds/ui_click.ogg"), PathOf($"Audio/Kana/{clip}.ogg"));
    }
}
