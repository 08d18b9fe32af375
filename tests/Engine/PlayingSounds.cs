/*
 * Checks how long sounds last, how loud they are and what stops them. The constructor puts one
 * source into a scene, so that stepping frames moves its sounds on. Tests start a clip, change
 * speed, looping, pause or activity, and use Wait to measure the time left in frames of a sixtieth
 * of a second. The last test looks at decoded samples directly and needs no frames.
 */
using System.Runtime.InteropServices;

namespace Tests.EngineTests;

/// <summary>Everything here is without a sound device, so the game alone decides how long sounds last.</summary>
public sealed class PlayingSounds : GameTest
{
    private readonly AudioClip _bell = Assets.Load<AudioClip>("Sounds/temple_bell");
    private readonly AudioClip _click = Assets.Load<AudioClip>("Sounds/ui_click");
    private readonly AudioSource _source = new();

    public PlayingSounds()
    {
        var radio = new SceneObject("radio");
        radio.AddComponent(_source);
        Scenes.Add(radio);
    }

    /// <summary>Counts the frames until the source is silent, up to ten seconds.</summary>
    private double Wait()
    {
        var frames = 0;
        // The limit of 600 frames lets a looping or halted sound end the test with the result 10
        // instead of hanging it.
        while (_source.IsPlaying && frames < 600)
        {
            Frames();
            frames++;
        }

        return frames / 60.0;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(0.8f)]
    public void A_sound_lasts_as_long_as_its_speed_makes_it(float pitch)
    {
        _source.Clip = _bell;
        _source.Pitch = pitch;
        _source.Play();

        // A sound ends on a whole frame, so the expected time is rounded up to one. The bell of
        // about 6.52 seconds takes about 8.15 at speed 0.8, still under the limit of Wait.
        Assert.Equal(Math.Ceiling(_bell.Duration / pitch * 60) / 60, Wait(), 6);
        Assert.Equal(6.52, _bell.Duration, 2);
    }

    [Fact]
    public void A_change_of_speed_counts_from_now_on()
    {
        _source.PlayOnce(_bell);
        Seconds(3);
        _source.Pitch = 0;
        Seconds(20);
        Assert.True(_source.IsPlaying);
        _source.Pitch = 2;
        // Three seconds were played at speed 1 and none during the twenty at speed 0. The
        // remaining 3.52 seconds at double speed take about 1.76.
        Assert.Equal((_bell.Duration - 3) / 2, Wait(), 1);
    }

    [Fact]
    public void One_shots_sound_over_the_own_clip_and_end_with_it_when_the_source_stops()
    {
        _source.Clip = _click;
        _source.Play();
        _source.PlayOnce(_bell, 0.5f);
        Seconds(1);
        // The bell is longer than a second, so the source still counts as playing whatever its own
        // clip has done.
        Assert.True(_source.IsPlaying);
        _source.Stop();
        Assert.False(_source.IsPlaying);
        _source.PlayOnce(null);
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void A_loop_goes_on_until_its_last_round_is_over()
    {
        _source.Clip = _bell;
        _source.IsLooping = true;
        _source.Play();
        Assert.Equal(10, Wait());
        _source.IsLooping = false;
        // After ten seconds the loop is in its second round. Two rounds last about 13.04 seconds,
        // so about 3.04 remain once looping is switched off.
        Assert.Equal(2 * _bell.Duration - 10, Wait(), 1);

        _source.Play();
        _source.Clip = null;
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void Only_the_pause_of_all_sound_holds_a_sound_up()
    {
        _source.PlayOnce(_click);
        AudioMixer.IsPaused = true;
        Seconds(5);
        Assert.True(_source.IsPlaying);
        AudioMixer.IsPaused = false;
        // Stopping game time must not hold the click up, so it still ends after its normal length.
        Time.Scale = 0;
        Assert.Equal(_click.Duration, Wait(), 1);
    }

    [Fact]
    public void Volumes_multiply()
    {
        // A new Voice is made for each reading, so the gain reflects the settings of that moment.
        float Gain() => new Voice(_source, _bell, volume: 0.5f).Gain;

        _source.Volume = 0.8f;
        Assert.Equal(0.4f, Gain(), 5);
        _source.Group = AudioGroup.Voices;
        AudioMixer.SetLevel(AudioGroup.Voices, -20);
        // The factors are 0.8 for the source, 0.5 for the voice and 0.1 for a level of -20
        // decibels, which gives 0.04.
        Assert.Equal(0.04f, Gain(), 5);
        AudioMixer.SetLevel(AudioGroup.Voices, -200);
        Assert.Equal(-80, AudioMixer.Level(AudioGroup.Voices));
        // Leaving the Voices group takes its lowered level out of the sum, so the exact zero comes
        // from muting.
        _source.Group = AudioGroup.Music;
        _source.IsMuted = true;
        Assert.Equal(0, Gain());
    }

    [Fact]
    public void An_inactive_source_is_silent()
    {
        _source.PlayOnce(_bell);
        _source.Object.SetActive(false);
        Assert.False(_source.IsPlaying);
        _source.PlayOnce(_bell);
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void Files_are_decoded_whole()
    {
        var samples = MemoryMarshal.Cast<byte, short>(_bell.Decode()).ToArray();
        // The samples of all channels lie in one row, so their number is divided by the channels
        // before the rate.
        Assert.Equal(_bell.Duration, (double)samples.Length / _bell.Channels / _bell.SampleRate, 6);

        // Widening to int comes first because Math.Abs throws for the lowest short value, -32768.
        var loudest = samples.Max(sample => Math.Abs((int)sample)) / 32767.0;
        Assert.Equal(-13.8, 20 * Math.Log10(loudest), 0);
        // The last tenth must hold real sound, which a decoder that stopped early and filled up
        // with silence would not give.
        Assert.Contains(samples.TakeLast(samples.Length / 10), sample => Math.Abs((int)sample) > 1);
    }
}
