/*
 * Lists one diagram per stroke of the nearest parent character and keeps the stroke being animated
 * in view. Show sizes the list by the total stroke count, Fill draws an item on demand, and Follow
 * turns a displayer's own stroke number into a row.
 */
using System.Globalization;
using UITools;

namespace JapaneseCalligraphy;

/// <summary>Fills the list on its object with a numbered diagram for each stroke, and scrolls to the stroke being drawn.</summary>
public sealed class StrokeStepsView : Component
{
    private HorizontalRecyclingListView _list = null!;
    private CharacterStrokes?[] _characters = [];

    protected override void OnEnabled()
    {
        _list = this.Get<HorizontalRecyclingListView>()!;
        _list.ItemCallback = Fill;
        this.ListenStrokes().Subscribe(Show).AddToEnabled(this);
        foreach (var displayer in JapaneseCharacterDrawer.Instance.Displayers)
            displayer.CurrentStroke.Where(static stroke => stroke >= 0).Subscribe(stroke => Follow(displayer.Index, stroke)).AddToEnabled(this);
    }

    private void Show(CharacterStrokes?[] characters)
    {
        // Stored before the refresh, because Fill reads it.
        _characters = characters;
        _list.ColCount = characters.CountStrokes();
        _list.Refresh();
    }

    /// <summary>
    /// With 4 strokes in the first character, stroke 0 of character 1 goes to row 4.
    /// </summary>
    private void Follow(int character, int stroke) =>
        _list.ScrollToRow(character > 0 && _characters is [{ } first, ..] ? first.Strokes.Length + stroke : stroke);

    private void Fill(HorizontalRecyclingListViewItem item, int stroke)
    {
        item.GetBelow<StrokeDiagram>(includeInactive: true)!.Show(_characters, stroke);
        item.GetBelow<Label>(includeInactive: true)!.Text = (stroke + 1).ToString(CultureInfo.InvariantCulture);
    }
}
