using MVVM;
using Tools;
using UITools;

// What goes with the lesson of the nearest container above.

/// <summary>Gives the sentences of a lesson about one point to their places, and hides itself where there are none.</summary>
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
