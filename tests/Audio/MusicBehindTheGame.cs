/*
 * Verifies the volume that GameMusicVolumeBalancer settles on while screens open and close and
 * voices start and stop. The constructor writes a stack with three layers and five screens, and a
 * scene with the balancer and a voice. The test is one cumulative sequence, so an expected value
 * depends on the screens left open before it.
 */
using Audio;
using Tests.EngineTests.Content;
using UIFlow;

namespace Tests.AudioTests;

/// <summary>The music is lowered while certain screens are open and while a voice plays.</summary>
public sealed class MusicBehindTheGame : ContentTest
{
    private const float Normal = 0.7f, Battle = 0.38f, Lesson = 0.45f, Behind = 0.1f;

    public MusicBehindTheGame()
    {
        Write("Singletons/GameMusicPlayer.json", """{ "GameMusicPlayer": {}, "AudioSource": {} }""");
        Write("Stack.json", """{ "type": "UIScreenStack" }""");
        foreach (var layer in (string[])["Battles", "Pages", "Popups"])
            Write(layer + ".json", """{ "type": "UIScreenLayer" }""");
        foreach (var (screen, layer) in new[] { ("Battle", "Battles"), ("Lesson", "Pages"), ("Settings", "Pages"), ("Book", "Pages"), ("Question", "Popups") })
            Write(screen + ".json", $$"""{ "type": "UIScreen", "layer": "{{layer}}", "stack": "Stack" }""");
        OpenScene("""
            { "GameMusicVolumeBalancer": { "stack": "Stack", "lessonScreen": "Lesson", "settingsScreen": "Settings", "battleLayer": "Battles", "fullScreenLayer": "Pages" } },
            { "name": "Voice", "AudioSource": {}, "VoiceAudioSourceHandler": {} }
            """);
    }

    [Fact]
    public void Follows_the_screens_and_the_voices()
    {
        Assert.Equal(Normal, Heard());
        // Question lies in Popups, a layer the balancer is not given, so the music stays as it
        // was.
        Assert.Equal(Normal, After("Question"));
        Assert.Equal(Behind, After("Book"));
        Assert.Equal(Lesson, After("Lesson"));
        Assert.Equal(Battle, After("Battle"));
        // Settings shares its layer with Book, yet as settingsScreen it brings the full volume
        // back, even with the battle still open beneath.
        Assert.Equal(Normal, After("Settings"));

        Assets.Load<UIScreen>("Settings").Close();
        Assert.Equal(Battle, Heard());

        var voice = Scenes.Find<VoiceAudioSourceHandler>()!;
        AudioEvents.Instance.SetVoiceStarted(voice);
        Assert.Equal(Behind, Heard());
        AudioEvents.Instance.SetVoiceStopped(voice);
        Assert.Equal(Battle, Heard());

        Assets.Load<UIScreenStack>("Stack").CloseAll();
        Assert.Equal(Normal, Heard());
    }

    private static float After(string screen)
    {
        Assets.Load<UIScreen>(screen).Open();
        return Heard();
    }

    private static float Heard()
    {
        // The change of volume has to be complete within 0.6 seconds; an earlier reading could
        // catch a value in between.
        Seconds(0.6);
        return MathF.Round(GameMusicPlayer.Instance.Get<AudioSource>()!.Volume, 3);
    }
}
