/*
 * Shows the state of LessonListDataContainer and sends clicks back to it. LessonListView fills
 * recycled rows from LessonList; each row holds its own lesson, which the selection button passes
 * to SelectLesson. SelectedLesson then drives the row highlight, the container filled by
 * LessonDataSetterFromSelection and the replay button. The empty view and the result count follow
 * the filtered list, not the full one.
 */
using Tools;
using UITools;

// Views of a lesson list and of its rows.

public sealed class LessonListView : Component
{
    private RecyclingList _recyclingList = null!;
    private LessonListDataContainer _data = null!;

    protected override void OnCreated()
    {
        _data = this.GetAbove<LessonListDataContainer>()!;
        _recyclingList = this.Get<RecyclingList>()!;
        // Set before the subscription below, so that it is in place when RowCount is first given.
        // An index past the end gives the row a null lesson.
        _recyclingList.FillRow = (row, index) =>
            row.Get<LessonReactiveDataContainer>()!.SetValue(_data.LessonList.Value?.ElementAtOrDefault(index), forceNotify: true);
        _data.LessonList.Subscribe(lessons =>
        {
            // The rows are cleared even when the count stays the same, since their lessons may
            // differ.
            _recyclingList.Clear();
            _recyclingList.RowCount = lessons?.Length ?? 0;
        }).AddTo(this);
    }
}

/// <summary>Marks the row of the selected lesson.</summary>
public sealed class LessonItemSelectionView : Component
{
    [Authored] private Label _text = null!;
    [Authored] private SceneObject _selectedEffect = null!;

    /// <summary>
    /// A row without a lesson is not marked, even when nothing is selected and both sides are null.
    /// </summary>
    protected override void OnStarted() => this.ListenAbove<LessonData>()
        .CombineLatest(this.GetAbove<LessonListDataContainer>()!.SelectedLesson, static (row, selected) => row != null && row == selected)
        .Subscribe(Show)
        .AddTo(this);

    private void Show(bool isSelected)
    {
        _selectedEffect.SetActive(isSelected);
        _text.FontStyle = isSelected ? FontStyle.Bold : FontStyle.Normal;
    }
}

public sealed class LessonSelectionButton : BasicButton
{
    public override void ClickAction()
    {
        this.GetAbove<LessonListDataContainer>()!.SelectLesson(this.GetAbove<LessonReactiveDataContainer>()!.Value);
        // Choosing a lesson also closes the filter widgets; a list without a filter just changes
        // its selection.
        this.GetAbove<IActiveFilter>()?.CloseWidgets();
    }
}

public sealed class LessonListEmptyView : WidgetWithContent
{
    /// <summary>
    /// Shown for a null list as well as for an empty one.
    /// </summary>
    protected override void OnCreated() =>
        this.GetAbove<LessonListDataContainer>()!.LessonList.Subscribe(lessons => Show(lessons is not { Length: > 0 })).AddTo(this);
}

public sealed class LessonListResultCountView : ResultCountView
{
    protected override Observable<int> Count => this.GetAbove<LessonListDataContainer>()!.LessonList.Select(static lessons => lessons?.Length ?? 0);
}

/// <summary>Puts the list's selected lesson into the container on its object.</summary>
public sealed class LessonDataSetterFromSelection : Component
{
    protected override void OnStarted()
    {
        var container = this.Get<LessonReactiveDataContainer>()!;
        this.GetAbove<LessonListDataContainer>()!.SelectedLesson.Subscribe(lesson => container.SetValue(lesson)).AddTo(this);
    }
}

/// <summary>Replays the selected lesson.</summary>
public sealed class StartSelectedLessonButton : BasicButton
{
    private LessonListDataContainer _data = null!;

    public override void ClickAction()
    {
        if (_data.SelectedLesson.Value is { } lesson)
            LessonManager.Instance.StartLesson(lesson);
    }

    /// <summary>
    /// Fetched here because OnStarted already subscribes to it.
    /// </summary>
    protected override void OnCreated() => _data = this.GetAbove<LessonListDataContainer>()!;

    protected override void OnStarted()
    {
        base.OnStarted();
        _data.SelectedLesson.Subscribe(lesson => Enable(lesson != null)).AddTo(this);
    }
}
