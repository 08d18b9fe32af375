/*
 * Plays a sound on its own object's AudioSource whenever an exercise finishes, stopping the
 * current one first.
 */
using Tools;

public sealed class LessonMinigameCompletedSoundHandler : Component
{
    [Authored] private GameSound? _sound;

    protected override void OnCreated()
    {
        var source = this.Get<AudioSource>()!;
        LessonsEvents.Instance.OnCurrentExerciceFinished.Subscribe(_ => source.PlayGameSound(_sound, stopCurrent: true)).AddTo(this);
    }
}
