/*
 * Checks how voices are counted through AudioEvents, and how a voice volume slider plays a sample
 * once it stops moving. The constructor copies a sound into the content folder of the test, which
 * both tests play as Sounds/word. Scenes come from inline JSON, and Frames or Seconds must pass
 * before an effect is read.
 */
using Audio;
using Tests.EngineTests.Content;

namespace Tests.AudioTests;

public sealed class HeardVoices : ContentTest
{
    private readonly AudioClip _word;

    public HeardVoices()
    {
        Directory.CreateDirectory(PathOf("Sounds"));
        File.Copy(Path.Combine(ContentFolder.Find(), "Sounds/voice_plain.ogg"), PathOf("Sounds/word.ogg"));
        _word = Assets.Load<AudioClip>("Sounds/word");
    }

    [Fact]
    public void Are_announced_one_by_one_and_their_end_once()
    {
        var heard = "";
        AudioEvents.Instance.OnVoiceStarted.Subscribe(_ => heard += "speaks ");
        AudioEvents.Instance.OnAllVoiceStopped.Subscribe(_ => heard += "silence ");
        var sources = OpenScene("""
            { "name": "Yuki", "AudioSource": { "group": "voices" }, "VoiceAudioSourceHandler": {} },
            { "name": "Ren", "AudioSource": { "group": "voices" }, "VoiceAudioSourceHandler": {} }
            """).Roots.Select(root => root.Get<AudioSource>()!).ToArray();

        sources[0].PlayOnce(_word);
        Frames();
        sources[1].PlayOnce(_word);
        Frames();
        Assert.Equal(("speaks speaks ", 2), (heard, AudioEvents.Instance.CurrentVoicesRunningCount));

        // One voice ends by Stop, the other by deactivation of its object; the end is announced a
        // single time for both.
        sources[0].Stop();
        Frames();
        sources[1].Object.SetActive(false);
        Frames();
        Assert.Equal("speaks speaks silence ", heard);
    }

    [Fact]
    public void Let_the_player_judge_their_volume_once_its_slider_rests()
    {
        var source = OpenScene("""
            { "name": "Slider", "AudioSource": {}, "AudioVoiceVolumeFeedback": { "clip": "Sounds/word" } }
            """).Roots[0].Get<AudioSource>()!;
        Time.Scale = 0;
        // Every new volume restarts the wait. After the last one 0.4 + 0.12 = 0.52 seconds pass
        // with time scale 0, so the delay runs on unscaled time.
        for (var volume = 1f; volume > 0; volume -= 0.1f)
        {
            AudioOptions.Instance.VoiceVolume.Value = volume;
            Seconds(0.4);
            Assert.False(source.IsPlaying);
        }

        Seconds(0.12);
        Assert.True(source.IsPlaying);
    }
}
