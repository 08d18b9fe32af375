/// <summary>Stops the source on its object, so that no voice of one question runs into the next.</summary>
public sealed class AudioStopperWhenQuestionStarts : Component
{
    protected override void OnCreated()
    {
        var source = this.Get<AudioSource>()!;
        this.GetAbove<TestDataContainer>()!.CurrentQuestion.WhereNotNull().Subscribe(_ => source.Stop()).AddTo(this);
    }
}
