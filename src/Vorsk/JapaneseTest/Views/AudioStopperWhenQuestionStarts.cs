/// <summary>Stops the audio source on its object when a question starts, so that the previous voice doesn't overlap.</summary>
public sealed class AudioStopperWhenQuestionStarts : Component
{
    protected override void OnCreated()
    {
        var source = this.Get<AudioSource>()!;
        this.GetAbove<TestDataContainer>()!.CurrentQuestion.WhereNotNull().Subscribe(_ => source.Stop()).AddTo(this);
    }
}
