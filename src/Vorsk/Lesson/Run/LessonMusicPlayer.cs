/*
 * Starts the lesson's music when the state becomes Started, and stops it at the global finish
 * event, using the lesson which that event carries.
 */
using Audio;

/// <summary>Plays the music of the lesson as long as it lasts.</summary>
public sealed class LessonMusicPlayer : Component
{
    protected override void OnCreated()
    {
        var data = this.GetAbove<LessonDataContainer>()!;
        data.CurrentLessonState
            .Where(static state => state == LessonState.Started)
            .Subscribe(_ => GameMusicPlayer.Instance?.PlayMusic(data.LessonData.Music, forceAddToStack: false))
            .AddTo(this);
        LessonsEvents.Instance.OnLessonFinished.Subscribe(static end => StopMusicOf(end.Lesson)).AddTo(this);
    }

    private static void StopMusicOf(LessonData lesson)
    {
        // Other music that has taken over meanwhile keeps playing, and a lesson without music
        // stops nothing.
        if (lesson.Music != null && GameMusicPlayer.Instance is { } player && player.GetCurrentMusic() == lesson.Music)
            player.StopCurrentMusic();
    }
}
