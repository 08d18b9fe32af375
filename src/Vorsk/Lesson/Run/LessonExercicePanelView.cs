using UITools;

/// <summary>The panel for one kind of exercise, shown while such an exercise is current.</summary>
public abstract class LessonExercicePanelView<T> : WidgetWithContent where T : Exercice
{
    protected LessonDataContainer _data = null!;

    protected override void OnCreated()
    {
        _data = this.GetAbove<LessonDataContainer>()!;
        _data.CurrentLessonState.Where(static state => state == LessonState.Exercice).Subscribe(_ => Refresh()).AddTo(this);
    }

    protected abstract void Init(T exercice);

    private void Refresh()
    {
        var exercice = _data.CurrentExercice.Value as T;
        Show(exercice != null);
        if (exercice == null)
            return;

        Init(exercice);
        Focus.Enter(_content!);
    }
}
