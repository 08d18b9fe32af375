/*
 * Turns the saved finished lessons into the list on screen. LessonListDataSetter hands them to
 * SetLessonList when the screen enters the stack; the filter then yields LessonList, and a change
 * of that selects its first lesson. A LessonFilterDataContainer on the same object, if there is
 * one, shares the filter, and its notifications cause a new pass.
 * LessonExistingFiltersDataContainer follows the full list instead, so the offered categories and
 * tags don't depend on the chosen filter.
 */
using UIFlow;

/// <summary>Holds a lesson list: all lessons, the filtered lessons, and the selected lesson.</summary>
public sealed class LessonListDataContainer : Component
{
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;

    private readonly ReactiveValue<LessonData[]?> _fullLessonList = new();
    private readonly ReactiveValue<LessonData[]?> _lessonList = new();
    private readonly ReactiveValue<LessonData?> _selectedLesson = new();
    /// <summary>
    /// While this is null, the full list is shown unfiltered and in its incoming order.
    /// </summary>
    private LessonFilter? _filter;

    public ReadOnlyReactiveValue<LessonData[]?> FullLessonList => _fullLessonList;

    public ReadOnlyReactiveValue<LessonData[]?> LessonList => _lessonList;

    public ReadOnlyReactiveValue<LessonData?> SelectedLesson => _selectedLesson;

    public void SetLessonList(LessonData[]? lessons)
    {
        // The list may be set before OnCreated has run, so the filter is set up here too; once it
        // exists, this call does nothing.
        InitFilterIfNeeded();
        _fullLessonList.Value = lessons;
        RefreshLessonList();
    }

    public void RefreshLessonList() => _lessonList.Value = _filter == null ? _fullLessonList.Value : _filter.Apply(_fullLessonList.Value);

    /// <summary>Notifies even when the lesson is unchanged.</summary>
    public void SelectLesson(LessonData? lesson) => _selectedLesson.SetValue(lesson, forceNotify: true);

    /// <summary>
    /// Selects null when the filtered list is null or empty.
    /// </summary>
    public void SelectFirstLesson() => SelectLesson(_lessonList.Value?.FirstOrDefault());

    protected override void OnCreated()
    {
        InitFilterIfNeeded();
        // A new filtered list may lack the old selection, so the selection moves to the first
        // lesson.
        _lessonList.Subscribe(_ => SelectFirstLesson()).AddTo(this);
    }

    private void InitFilterIfNeeded()
    {
        if (_filter != null)
            return;

        _filter = new(_wordDictionary);
        // Without a container, the filter made here simply stays in use.
        if (this.Get<LessonFilterDataContainer>() is not { } container)
            return;

        container.SetValue(_filter);
        container.Property.Subscribe(filter =>
        {
            // ApplyCurrentFilter notifies with the same filter instance, whose contents have
            // changed, so the list must be computed again even though the reference is equal.
            _filter = filter;
            RefreshLessonList();
        }).AddTo(this);
    }
}

/// <summary>Fills the list on its object with the completed lessons whenever its screen opens.</summary>
public sealed class LessonListDataSetter : Component
{
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    protected override void OnCreated()
    {
        var data = this.Get<LessonListDataContainer>()!;
        this.Get<UIScreenDisplayer>()!.Screen.IsInStack
            .Where(static isOpen => isOpen)
            .Subscribe(_ => data.SetLessonList([.. _lessonSavedData.GetLessonsFinished().OfType<LessonData>()]))
            .AddTo(this);
    }
}

/// <summary>The categories and tags that occur in the lesson list on its object; only these get a toggle.</summary>
public sealed class LessonExistingFiltersDataContainer : Component
{
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;

    private readonly ReactiveValue<LessonCategory[]> _existingCategories = new([]);
    private readonly ReactiveValue<WordTagData[]> _existingTags = new([]);

    public ReadOnlyReactiveValue<LessonCategory[]> ExistingCategories => _existingCategories;

    public ReadOnlyReactiveValue<WordTagData[]> ExistingTags => _existingTags;

    protected override void OnStarted() => this.Get<LessonListDataContainer>()!.FullLessonList.Subscribe(Refresh).AddTo(this);

    private void Refresh(LessonData[]? lessons)
    {
        lessons ??= [];
        // Lessons with the categories {B, A} and {B} give [A, B], if A has the lower enum value.
        _existingCategories.Value = [.. lessons.SelectMany(static lesson => lesson.GetCategories()).Distinct().Order()];
        _existingTags.Value =
        [
            .. lessons.OfType<WordLessonData>()
                .SelectMany(lesson => _wordDictionary.GetWordsFromLesson(lesson) ?? [])
                .SelectMany(static word => word.Tags)
                .Distinct()
                .OrderBy(static tag => tag.Text, StringComparer.CurrentCulture),
        ];
    }
}
