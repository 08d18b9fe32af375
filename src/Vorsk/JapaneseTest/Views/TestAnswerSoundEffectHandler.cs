/*
 * Listens to the test container above and plays the sound for each new answer on its object's
 * audio source, cutting off a sound that is still playing and skipping the answer held at the
 * start.
 */
using Tools;

/// <summary>Plays a sound for each correct or wrong answer.</summary>
public sealed class TestAnswerSoundEffectHandler : Component
{
    [Authored] private TestSoundEffectData _soundEffectData = null!;

    protected override void OnStarted()
    {
        var source = this.Get<AudioSource>()!;
        this.GetAbove<TestDataContainer>()!.LastAnswer
            .Skip(1)
            .WhereNotNull()
            .Subscribe(answer => source.PlayIfPossible(_soundEffectData.GetAnswerSound(answer.IsCorrect), 1, stopCurrent: true))
            .AddTo(this);
    }
}
