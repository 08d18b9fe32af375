/// <summary>Puts the example sentences of a single-topic lesson into its containers, and hides itself when there are none.</summary>
public sealed class SingleTopicLessonExempleSentencesDataSetter : Component
{
    [Authored] private ExempleSentenceDataContainer[] _dataList = [];

    protected override void OnStarted() => this.GetAbove<LessonReactiveDataContainer>()!.Property.Subscribe(Refresh).AddTo(this);

    private void Refresh(LessonData? lesson)
    {
        var sentences = lesson is SingleTopicLessonData topic ? topic.ExempleSentences : [];
        Object.SetActive(sentences.Length > 0);
        for (var i = 0; sentences.Length > 0 && i < _dataList.Length; i++)
            _dataList[i].SetValue(sentences.ElementAtOrDefault(i));
    }
}
