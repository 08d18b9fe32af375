/*
 * Lets the player pick kana from one of two charts. The list view makes one list row per chart
 * row, and the row setter puts one kana in each cell. The buttons only change
 * ZephrinCustomKanaPool, which is the shared state: the effect view listens to the pool, so its
 * marks follow a single toggle and a change of a whole chart alike.
 */
using Japanese;
using Tools;
using UITools;

namespace Zephrin.Views;

// The charts from which the player picks kana by hand.

public sealed class ZephrinChartListView : Component
{
    [Authored] private bool _isHiragana;

    protected override void OnEnabled()
    {
        var (list, chart) = (this.Get<RecyclingList>()!, KanaChartConstants.GetChart(_isHiragana));
        // Set before RowCount, so that the callback is in place by the time the list has rows to
        // fill.
        list.FillRow = (row, index) => row.Get<ZephrinChartRowDataSetter>()!.SetData(chart[index]);
        list.Clear();
        list.RowCount = chart.Length;
    }
}

public sealed class ZephrinChartRowDataSetter : Component
{
    public void SetData(string[] kanaArray)
    {
        // Inactive cells have to be included: an earlier row may have hidden a cell, and leaving
        // it out would shift all pairs after it.
        foreach (var (cell, kana) in this.GetAllBelow<KanaDataContainer>(includeInactive: true).Zip(kanaArray))
        {
            cell.SetValue(new Kana(kana));
            cell.Object.SetActive(kana.Length > 0);
        }
    }
}

public sealed class ZephrinCustomKanaSelectionButton : BasicButton
{
    [Authored] private ZephrinCustomKanaPool _pool = null!;

    public override void ClickAction() => _pool.Toggle(this.GetAbove<KanaDataContainer>()!.Value?.Value ?? "");
}

/// <summary>Marks the cell of a picked kana.</summary>
public sealed class ZephrinCustomKanaSelectedEffectView : Component
{
    [Authored] private SceneObject _selectedEffect = null!;
    [Authored] private Label _romanjiText = null!;
    [Authored] private ZephrinCustomKanaPool _pool = null!;

    /// <summary>
    /// The count is ignored as a value and only makes the check run again when the pool grows or
    /// shrinks, which a toggle does by one.
    /// </summary>
    protected override void OnEnabled() => this.ListenAbove<Kana>()
        .Derive(_pool.KanaCollection.ReactiveCount, (kana, _) => kana != null && _pool.KanaCollection.Contains(kana.Value))
        .Subscribe(isPicked =>
        {
            _selectedEffect.SetActive(isPicked);
            _romanjiText.FontStyle = isPicked ? FontStyle.Bold : FontStyle.Normal;
        })
        .AddToEnabled(this);
}

public sealed class NinjaCustomKanaSelectAllButton : BasicButton
{
    [Authored] private ZephrinCustomKanaPool _pool = null!;
    [Authored] private bool _isHiragana;

    public override void ClickAction() => _pool.AddAll(_isHiragana);
}

public sealed class NinjaCustomKanaUnselectAllButton : BasicButton
{
    [Authored] private ZephrinCustomKanaPool _pool = null!;
    [Authored] private bool _isHiragana;

    public override void ClickAction() => _pool.Clear(_isHiragana);
}
