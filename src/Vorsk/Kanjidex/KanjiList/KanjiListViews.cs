/*
 * Connects the grid, its cells and its counters to the KanjiListDataContainer above them. The grid
 * lays the filtered list out in rows, and the counters are derived from that same list. A click on
 * a cell sends its kanji to the container as the selection, which comes back to the cells as a
 * colour. The classes at the end bind the shared views for picked lists to KanjiModel.
 */
using Tools;
using UITools;

// Views of a kanji list and of its cells.

/// <summary>Shows the kanji as a grid, in the recycling list on its object.</summary>
public sealed class KanjiListView : Component
{
    /// <summary>
    /// When above 1, it must equal the number of cells in a row's KanjiListRowDataSetter, which
    /// works out its offset from its own cells; otherwise kanji are skipped or repeated.
    /// </summary>
    [Authored] private int _columnCount = 5;

    private KanjiModel[] _kanji = [];

    protected override void OnCreated()
    {
        var rows = this.Get<RecyclingList>()!;
        // Set before the subscription, so that rows can be filled as soon as RowCount is set.
        rows.FillRow = Fill;
        this.GetAbove<KanjiListDataContainer>()!.List.Subscribe(kanji =>
        {
            rows.Clear();
            _kanji = kanji ?? [];
            // Rounds up, so that a partly filled last row counts: 11 kanji in 5 columns give (11 +
            // 4) / 5 = 3 rows, and none give 0.
            rows.RowCount = (_kanji.Length + _columnCount - 1) / _columnCount;
        }).AddTo(this);
    }

    private void Fill(SceneObject row, int index)
    {
        // A row of a single column carries the kanji container itself. In wider rows, the setter
        // gives null to the cells after the last kanji.
        if (_columnCount == 1)
            row.Get<KanjiModelReactiveDataContainer>()!.SetValue(_kanji[index]);
        else
            row.Get<KanjiListRowDataSetter>()!.SetData(index, _kanji);
    }
}

public sealed class KanjiListResultCountView : ResultCountView
{
    [Authored] private bool _countOnlyUnlocked;

    /// <summary>
    /// Counts what the filter leaves, with 0 for a list not set yet.
    /// </summary>
    protected override Observable<int> Count =>
        this.GetAbove<KanjiListDataContainer>()!.List.Select(all => all?.Count(kanji => kanji.IsUnlocked || !_countOnlyUnlocked) ?? 0);
}

/// <summary>Shows its content while the list has no kanji that the player knows.</summary>
public sealed class KanjiListEmptyView : EmptyListView
{
    protected override Observable<int> Count => Data.List.Select(static all => all?.Count(static kanji => kanji.IsUnlocked) ?? 0);

    /// <summary>
    /// Taken from the unfiltered list, which separates a player who knows no kanji from a filter
    /// that matches none.
    /// </summary>
    protected override bool IsAnyKnown => Data.HasUnlockedKanji;

    private KanjiListDataContainer Data => this.GetAbove<KanjiListDataContainer>()!;
}

public sealed class SelectKanjiInListButton : BasicButton
{
    [Authored] private bool _disableNotUnlocked;

    public override void ClickAction()
    {
        this.GetAbove<KanjiListDataContainer>()!.Select(this.ListenAbove<KanjiModel>().Value);
        this.GetAbove<IActiveFilter>()?.CloseWidgets();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // A cell without a kanji, such as one after the end of the list, is disabled whatever the
        // option says.
        this.ListenAbove<KanjiModel>().Subscribe(kanji => Enable(kanji != null && (kanji.IsUnlocked || !_disableNotUnlocked))).AddTo(this);
    }
}

/// <summary>Colours the graphic of a cell whose kanji is the selected one, or is not known yet.</summary>
public sealed class KanjiStatusColorView : Component
{
    [Authored] private GameColor _selectedColor = null!;
    [Authored] private GameColor _notUnlockedColor = null!;

    protected override void OnStarted()
    {
        var graphic = this.Get<Graphic>()!;
        // Read once, before the subscription overwrites the graphic's colour, so that it can be
        // restored when the cell's state changes.
        var usual = graphic.Color;
        // Being selected takes priority over being unknown. A cell without a kanji gets the colour
        // for unknown ones.
        this.GetAbove<KanjiListDataContainer>()!.SelectedElement
            .CombineLatest(this.ListenAbove<KanjiModel>(), (selected, kanji) =>
                selected != null && selected == kanji ? _selectedColor.Color : kanji is { IsUnlocked: true } ? usual : _notUnlockedColor.Color)
            .Subscribe(color => graphic.Color = color)
            .AddTo(this);
    }
}

public sealed class AddCurrentKanjiToListButton : AddToPickedListButton<KanjiModel>;

public sealed class KanjiListAddRemoveButtonSwitcher : AddRemoveButtonSwitcher<KanjiModel>;

public sealed class KanjiDynamicListView : PickedListView<KanjiModel>;
