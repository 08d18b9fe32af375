using Tools;

/// <summary>Puts the example sentences of a single-topic lesson into its containers. They are shown with the last step of the explanation.</summary>
public sealed class SingleTopicLessonExempleSentencesDataSetter : Component
{
    [Authored] private ExempleSentenceDataContainer[] _dataList = [];

    protected override void OnStarted() => this.ListenAbove<LessonData>()
        .CombineLatest(this.GetAbove<LessonDataContainer>()!.ExplanationStep, static (lesson, step) => (lesson, step))
        .Subscribe(page => Refresh(page.lesson, page.step))
        .AddTo(this);

    private void Refresh(LessonData? lesson, int explanationStep)
    {
        var sentences = lesson is SingleTopicLessonData topic ? topic.ExempleSentences : [];
        Object.SetActive(sentences.Length > 0 && explanationStep == ExplanationLine.CountSteps(lesson!.Description) - 1);
        for (var i = 0; sentences.Length > 0 && i < _dataList.Length; i++)
            _dataList[i].SetValue(sentences.ElementAtOrDefault(i));
    }
}
