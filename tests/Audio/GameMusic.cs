/*
 * Drives the game's music player with short step strings and compares what plays with what is left
 * on its stack. Take carries out one step, and Heard turns the result into letters: "Bba" means
 * that B plays, with b on top of the stack and a below it.
 */
using Audio;

namespace Tests.AudioTests;

/// <summary>Pieces of music that follow and cover each other.</summary>
public sealed class GameMusic : GameTest
{
    private static readonly Dictionary<string, string> Pieces = new() { ["A"] = "Music/map", ["B"] = "Music/battle", ["C"] = "Music/lesson" };

    private static GameMusicPlayer Player => GameMusicPlayer.Instance;

    private static AudioSource Source => Player.Get<AudioSource>()!;

    /// <summary>The playing piece, then in lower case the pieces stacked under it. Reading this stops them all.</summary>
    private static string Heard
    {
        get
        {
            // Must be read before the loop, since stopping the pieces changes what plays.
            var heard = Source.IsPlaying ? NameOf(Source.Clip) : "-";
            while (Player.GetCurrentMusic() is { } clip)
            {
                heard += NameOf(clip).ToLowerInvariant();
                Player.StopCurrentMusic();
            }

            return heard;
        }
    }

    /// <summary>
    /// Playing the top piece again adds nothing unless forced with a plus. A stop only works on the
    /// piece on top: "A B !A" changes nothing, while "A B A !A" leaves one A above B. Muting keeps
    /// the stack, clearing keeps the sound, and silence ends both, so a later unmute brings nothing
    /// back.
    /// </summary>
    [Theory]
    [InlineData("A", "Aa")]
    [InlineData("A B", "Bba")]
    [InlineData("A A", "Aa")]
    [InlineData("A +A", "Aaa")]
    [InlineData("A B !B", "Aa")]
    [InlineData("A B !A", "Bba")]
    [InlineData("A B A !A", "Aab")]
    [InlineData("A B !C", "Bba")]
    [InlineData("A mute", "-a")]
    [InlineData("A mute unmute", "Aa")]
    [InlineData("A B clear", "B")]
    [InlineData("A B silence", "-")]
    [InlineData("A B silence unmute", "-")]
    [InlineData("A silence A", "Aa")]
    public void Plays_what_lies_on_top(string steps, string heard)
    {
        foreach (var step in steps.Split(' '))
        {
            Take(step);
            Frames();
        }

        Assert.Equal(heard, Heard);
    }

    [Fact]
    public void Goes_on_in_the_next_scene_and_fades_as_asked()
    {
        Take("A");
        Scenes.OpenEmpty();
        Player.StartBackgroundMode();
        Player.RestoreDefaultVolume();
        // The last request decides: neither the new scene nor the two calls before may keep the
        // volume from reaching 0.38.
        Player.Fade(0.38f);
        Seconds(0.6);

        Assert.True(Source.IsPlaying);
        Assert.Equal(0.38f, Source.Volume, 4);
    }

    private static void Take(string step)
    {
        switch (step)
        {
            case "mute":
                Player.Mute();
                break;
            case "unmute":
                Player.UnMute();
                break;
            case "clear":
                Player.ClearStack();
                break;
            case "silence":
                Scenes.Add(new SceneObject("Stopper")).AddComponent<AllGameMusicStopper>().Trigger();
                break;
            case ['!', ..]:
                Player.Stop(Clip(step[1..]));
                break;
            default:
                // The plus is cut off for the lookup and only sets the flag.
                Player.PlayMusic(Clip(step.TrimStart('+')), forceAddToStack: step[0] == '+');
                break;
        }
    }

    private static AudioClip Clip(string name) => Assets.Load<AudioClip>(Pieces[name]);

    private static string NameOf(AudioClip? clip) => Pieces.First(piece => Clip(piece.Key) == clip).Key;
}
