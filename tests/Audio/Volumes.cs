/*
 * Follows a volume from the option to the decibel level of its mixer group, first the conversion
 * alone, then through the Volumes template.
 */
using Audio;

namespace Tests.AudioTests;

public sealed class Volumes : GameTest
{
    private static float Music => AudioMixer.Level(AudioGroup.Music);

    /// <summary>
    /// Decibels are 20 times the decimal logarithm: 0.5 gives -6.02. Zero has no logarithm and
    /// becomes -80, the level of a muted group.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(0.65, -3.74)]
    [InlineData(0.5, -6.02)]
    [InlineData(0.25, -12.04)]
    [InlineData(0.001, -60)]
    [InlineData(0, -80)]
    public void Become_decibels(float volume, float decibels) => Assert.Equal(decibels, AudioGroupMixerVolumeHandler.ToDB(volume), 2);

    [Fact]
    public void Follow_the_options_from_the_third_frame_on()
    {
        Assets.Load<Template>("Managers/Volumes").Copy();
        Frames(2);
        Assert.Equal(0, Music);
        Frames();
        Assert.Equal([-12.04, -3.74, 0], Enum.GetValues<AudioGroup>().OrderBy(group => AudioMixer.Level(group)).Select(group => Math.Round(AudioMixer.Level(group), 2)));
        Assert.Equal(-12.04, Music, 2);

        var options = AudioOptions.Instance;
        options.Mute.Value = true;
        Assert.Equal(-80, Music);
        // A new volume is heard although Mute stays true, so the test flips Mute off and on to
        // silence the music again.
        options.MusicVolume.Value = 0.5f;
        Assert.Equal((-6.02f, true), (MathF.Round(Music, 2), options.Mute.Value));
        options.Mute.Value = false;
        options.Mute.Value = true;
        Assert.Equal(-80, Music);
    }
}
