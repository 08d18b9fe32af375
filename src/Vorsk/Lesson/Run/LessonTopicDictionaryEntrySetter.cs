/// <summary>Puts the current word into the container on its object.</summary>
public sealed class LessonTopicDictionaryEntrySetter : Component
{
    protected override void OnStarted()
    {
        var container = this.Get<DictionaryEntryDataContainer>()!;
        this.GetAbove<LessonDataContainer>()!.CurrentTopic.Subscribe(topic => container.SetValue(topic as DictionaryEntry)).AddTo(this);
    }
}
