/// <summary>Holds a kanji list: the filtered kanji and the selected one.</summary>
public sealed class KanjiListDataContainer : Component
{
    /// <summary>Selects the first known kanji whenever the list changes.</summary>
    [Authored] private bool _autoSelection = true;

    private readonly ReactiveValue<KanjiModel[]?> _list = new();
    private readonly ReactiveValue<KanjiModel?> _selectedElement = new();
    private readonly Subject<KanjiModel[]> _onInitDone = new();
    /// <summary>
    /// The list as SetList received it, or null before that. Refresh starts from it each time, so
    /// loosening the filter brings kanji back.
    /// </summary>
    private KanjiModel[]? _fullList;
    private KanjiModelFitler? _filter;

    public ReadOnlyReactiveValue<KanjiModel[]?> List => _list;

    public ReadOnlyReactiveValue<KanjiModel?> SelectedElement => _selectedElement;

    /// <summary>Emits the unfiltered list each time it is set.</summary>
    public Observable<KanjiModel[]> OnInitDone => _onInitDone;

    /// <summary>
    /// Looks at the unfiltered list, so a filter that leaves nothing does not make this false.
    /// </summary>
    public bool HasUnlockedKanji => _fullList != null && Array.Exists(_fullList, static kanji => kanji.IsUnlocked);

    public void SetList(KanjiModel[] kanji)
    {
        _fullList = kanji;
        Refresh();
        // Comes after Refresh, so that listeners find List already up to date.
        _onInitDone.OnNext(kanji);
    }

    /// <summary>
    /// Notifies even if the same kanji is selected again.
    /// </summary>
    public void Select(KanjiModel? kanji) => _selectedElement.SetValue(kanji, forceNotify: true);

    /// <summary>
    /// Clears the selection when the list is null or holds no known kanji.
    /// </summary>
    public void SelectFirst() => Select(_list.Value?.FirstOrDefault(static kanji => kanji.IsUnlocked));

    protected override void OnCreated()
    {
        // Stays in use if the object has no filter container. Otherwise the container shares it
        // with the toggles, and each notification from there filters the list again.
        _filter = new KanjiModelFitler();
        if (this.Get<KanjiFilterDataContainer>() is { } container)
        {
            container.SetValue(_filter);
            container.Property.Subscribe(filter =>
            {
                _filter = filter;
                Refresh();
            }).AddTo(this);
        }

        if (_autoSelection)
            _list.Subscribe(_ => SelectFirst()).AddTo(this);
    }

    private void Refresh()
    {
        // A filter change before the first SetList leaves List null. A list set before OnCreated
        // has no filter yet and is shown whole.
        if (_fullList != null)
            _list.Value = _filter?.Apply(_fullList) ?? _fullList;
    }
}
