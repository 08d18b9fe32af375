/*
 * Feeds the views beside the stroke animation with the strokes of the nearest parent character.
 * The guide, the count and the list of steps each subscribe to ListenStrokes when enabled, so a
 * new character updates them all. The guide also follows the drawer's hide and animate events, and
 * the list follows the CurrentStroke of each displayer.
 */
using System.Globalization;
using Japanese;
using Localization;
using MVVM;
using TextTools;
using UITools;

namespace JapaneseCalligraphy;

// Views shown next to the stroke animation, for the character in the nearest parent container.

internal static class StrokeLookups
{
    /// <summary>
    /// Each char of the value is looked up by itself, so a digraph gives two entries. A null
    /// character gives an empty array.
    /// </summary>
    public static Observable<CharacterStrokes?[]> ListenStrokes(this Component component) => component.ListenAbove<JapaneseCharacter>()
        .Select(static character => (character?.Value ?? "").Select(static half => JapaneseCharacterDrawer.Instance.GetStrokes(half)).ToArray());

    /// <summary>
    /// A character without stroke data counts as 0.
    /// </summary>
    public static int CountStrokes(this IEnumerable<CharacterStrokes?> characters) => characters.Sum(static character => character?.Strokes.Length ?? 0);
}

/// <summary>Shows the whole character faintly in the diagram on its object, as a guide for tracing.</summary>
public sealed class StrokeGuideView : Component
{
    protected override void OnEnabled()
    {
        var diagram = this.Get<StrokeDiagram>()!;
        this.ListenStrokes().Subscribe(characters => diagram.Show(characters, current: -1)).AddToEnabled(this);
        JapaneseCharacterDrawer.Instance.HideObservable.Subscribe(_ => diagram.Enabled = false).AddToEnabled(this);
        // Index 0 starts a whole run; later indexes only continue it with the next character.
        JapaneseCharacterDrawer.Instance.AnimateObservable.Where(static run => run.Index == 0).Subscribe(_ => diagram.Enabled = true).AddToEnabled(this);
        diagram.Enabled = true;
    }
}

public sealed class StrokeCountText : BasicText
{
    protected override void OnEnabled() => this.ListenStrokes()
        .Subscribe(characters => SetText(new LocalizedString("Basic/StrokeCount/WithValue").Replace("#VALUE", $"{characters.CountStrokes()}")))
        .AddToEnabled(this);
}

/// <summary>Fills the list on its object with a numbered diagram for each stroke, and scrolls to the stroke being drawn.</summary>
public sealed class StrokeStepsView : Component
{
    private HorizontalRecyclingListView _list = null!;
    private CharacterStrokes?[] _characters = [];

    protected override void OnEnabled()
    {
        _list = this.Get<HorizontalRecyclingListView>()!;
        // Set before Show can refresh the list, whose items it fills.
        _list.ItemCallback = Fill;
        this.ListenStrokes().Subscribe(Show).AddToEnabled(this);
        foreach (var displayer in JapaneseCharacterDrawer.Instance.Displayers)
            displayer.CurrentStroke.Where(static stroke => stroke >= 0).Subscribe(stroke => Follow(displayer.Index, stroke)).AddToEnabled(this);
    }

    private void Show(CharacterStrokes?[] characters)
    {
        _characters = characters;
        _list.ColCount = characters.CountStrokes();
        _list.Refresh();
    }

    /// <summary>
    /// Rows count strokes across all characters, but displayers count within their own. If the
    /// first character has 3 strokes, stroke 1 of character 1 goes to row 4. A missing first
    /// character adds nothing, which matches CountStrokes.
    /// </summary>
    private void Follow(int character, int stroke) =>
        _list.ScrollToRow(character > 0 && _characters is [{ } first, ..] ? first.Strokes.Length + stroke : stroke);

    private void Fill(HorizontalRecyclingListViewItem item, int stroke)
    {
        item.GetBelow<StrokeDiagram>(includeInactive: true)!.Show(_characters, stroke);
        item.GetBelow<Label>(includeInactive: true)!.Text = (stroke + 1).ToString(CultureInfo.InvariantCulture);
    }
}
