using Audio;
using Japanese;

/// <summary>Tells the views beside it about the current word.</summary>
public sealed class LessonTopicDictionaryEntrySetter : Component
{
    protected override void OnStarted()
    {
        var container = this.Get<DictionaryEntryDataContainer>()!;
        this.GetAbove<LessonDataContainer>()!.CurrentTopic.Subscribe(topic => container.SetValue(topic as DictionaryEntry)).AddTo(this);
    }
}
