/*
 * Fills the kana chart row by row and keeps the selected kana in step with it. The list view picks
 * the grid for the parent's script, and each row hands its cells a kana and a known flag, to which
 * the cell views react. A click writes the cell's kana to a reactive variable, which the effect
 * view compares with its own kana.
 */
using Japanese;
using Tools;
using UITools;

// Views of the kana chart. The chart's parent bool container is true for hiragana; a cell's bool container is true for a known kana.

public sealed class KanaChartListView : Component
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;

    protected override void OnEnabled()
    {
        // The known kana are fetched once per enabling, not at each switch of script.
        var (rows, known) = (this.Get<RecyclingList>()!, _wordSavedData.GetKanaUnlocked());
        this.ListenAbove<bool>().Select(KanaChartConstants.GetChart).Subscribe(chart =>
        {
            rows.FillRow = (row, index) => row.Get<KanaChartRowDataSetter>()!.SetData(chart[index], known);
            rows.RowCount = chart.Length;
            // Both scripts have equally many rows, so the count stays the same on a switch and it
            // is the refresh that asks for new content.
            rows.Refresh();
        }).AddToEnabled(this);
    }
}

public sealed class KanaChartRowDataSetter : Component
{
    [Authored] private KanaDataContainer[] _cells = [];

    public void SetData(string[] row, string[] knownKana)
    {
        // The row needs at least as many entries as there are cells; chart rows have five.
        for (var i = 0; i < _cells.Length; i++)
        {
            // A reused cell may get the value that it already holds, and its listeners must run
            // even then.
            _cells[i].SetValue(new Kana(row[i]), forceNotify: true);
            _cells[i].Get<ReactiveBoolDataContainer>()!.SetValue(knownKana.Contains(row[i]), forceNotify: true);
        }
    }
}

/// <summary>Colours a cell by its script, faintly while its kana is not known, and shows nothing in an empty cell.</summary>
public sealed class KanaChartElementKnownIndicatorView : WidgetWithContent
{
    public const float NotKnownAlpha = 0.2f;

    [Authored] private GameColorApplier _kanaColor = null!;
    [Authored] private GameColorApplier _romanjiColor = null!;

    protected override void OnCreated() => this.ListenAbove<Kana>()
        .WhereNotNull()
        .CombineLatest(this.Get<ReactiveBoolDataContainer>()!.Property, static (kana, isKnown) => (kana, isKnown))
        .Subscribe(cell =>
        {
            var color = cell.kana.GetScriptColor().ChangeAlpha(cell.isKnown ? 1 : NotKnownAlpha);
            _kanaColor.OverrideColor(color);
            _romanjiColor.OverrideColor(color);
            Show(!cell.kana.IsEmpty());
        })
        .AddTo(this);
}

public sealed class KanaChartListAnimationView : Component
{
    [Authored] private BasicAnimator[] _animators = [];

    protected override void OnStarted() => this.ListenAbove<bool>()
        .Subscribe(_ => Array.ForEach(_animators, static animator => animator.Animate()))
        .AddTo(this);
}

/// <summary>Converts the selected kana when the chart switches script. The first kana is selected by default.</summary>
public sealed class KanaChartSelectionKeeper : Component
{
    [Authored] private KanaReactiveVariable _kana = null!;

    /// <summary>
    /// A kana already in the chosen script stays as it is, while き becomes キ for katakana. With
    /// nothing selected, the result is あ or ア.
    /// </summary>
    protected override void OnStarted() => this.ListenAbove<bool>()
        .Subscribe(isHiragana => _kana.SetValue(new Kana(KanaChartConstants.InScript(_kana.Value?.Value ?? "あ", isHiragana))))
        .AddTo(this);
}

public sealed class KanaSelectionButton : BasicButton
{
    [Authored] private KanaReactiveVariable _kana = null!;

    public override void ClickAction()
    {
        // Empty cells of the grid can't be selected, but a kana that is not known yet can.
        if (this.ListenAbove<Kana>().Value is { } kana && !kana.IsEmpty())
            _kana.SetValue(kana);
    }
}

public sealed class KanaSelectedEffectView : WidgetWithContent
{
    [Authored] private KanaReactiveVariable _kanaVariable = null!;

    /// <summary>
    /// A cell without a kana counts as not selected.
    /// </summary>
    protected override void OnCreated() => this.ListenAbove<Kana>()
        .CombineLatest(_kanaVariable.Property, static (own, selected) => own != null && own.Equals(selected))
        .Subscribe(Show)
        .AddTo(this);
}
