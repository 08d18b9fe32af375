using Tools;
using UITools;

namespace VelmiraKanji.Views;

/// <summary>Lays out one card from the pool of its object for each dealt note.</summary>
public sealed class KanjiNotesInstantier : Component
{
    private const float DelayAnimationPerItem = 0.08f;

    /// <summary>Shown when there is no word to deal.</summary>
    [Authored] private SceneObject _emptyNotice = null!;
    /// <summary>The container is made as wide as half of the cards, so that they lie in two rows.</summary>
    [Authored] private float _columnWidth = 196;

    protected override void OnStarted() => this.ListenAbove<IKanjiNote[]>().Subscribe(LayOut).AddTo(this);

    private void LayOut(IKanjiNote[]? notes)
    {
        var pool = this.Get<PrefabBasedPoolHandler>()!;
        pool.ReleaseActiveElements();
        _emptyNotice.SetActive(notes is []);
        pool.GetContainer().Rect.SizeDelta = new Vector2((notes.SafeCount() + 1) / 2 * _columnWidth, 0);
        foreach (var (i, note) in (notes ?? []).Index())
        {
            var card = pool.Get();
            card.SiblingIndex = i;
            card.Get<ModelContainer>()!.SetValue(note);
            var animator = card.GetBelow<ScaleAnimator>(includeInactive: true)!;
            animator.Kill();
            animator.Animate(delay: i * DelayAnimationPerItem);
        }

        Focus.Enter(pool.GetContainer());
    }
}

/// <summary>Hides the card of an empty slot, and shows the edges of the cards in a stack.</summary>
public sealed class KanjiNoteViewSwitcher : Component
{
    [Authored] private SceneObject _noteContent = null!;
    [Authored] private SceneObject[] _stackedNotes = [];

    protected override void OnEnabled() => this.ListenClosestModel<IKanjiNote>().Subscribe(note =>
    {
        _noteContent.SetActive(note is not (null or EmptyNote));
        foreach (var (i, edge) in _stackedNotes.Index())
            edge.SetActive(i < note?.GetNumberOfNotes() - 1);
    }).AddToEnabled(this);
}

/// <summary>Shows the top note on the card, styled by its kind.</summary>
public sealed class KanjiNoteFaceView : Component
{
    private const int LongestFullSizeMeaning = 9;

    [Authored] private Image _icon = null!;
    [Authored] private Label _text = null!;
    [Authored] private Image _picture = null!;
    [Authored] private SideStyle _word = null!;
    [Authored] private SideStyle _reading = null!;
    [Authored] private SideStyle _meaning = null!;
    [Authored] private Sprite _pictureIcon = null!;

    protected override void OnEnabled() => this.ListenClosestModel<IKanjiNote>().WhereNotNull().Subscribe(note => Show(note.GetTop())).AddToEnabled(this);

    private void Show(IKanjiNote note)
    {
        var style = note switch { WordKanjiNote => _word, ReadingKanjiNote => _reading, MeaningKanjiNote => _meaning, _ => null };
        _icon.Sprite = style?.Icon ?? _pictureIcon;
        _picture.Sprite = (note as IImage)?.Image;
        _picture.Enabled = _picture.Sprite != null;
        _text.Text = (note as IText)?.Text ?? "";
        if (style == null)
            return;

        (_text.Color, _text.FontSize) = (style.Color, style.FontSize);
        _text.IsCompact = note is MeaningKanjiNote && _text.Text.Length > LongestFullSizeMeaning;

        // A short Japanese word stays on one line.
        _text.Wraps = note is MeaningKanjiNote || _text.Text.Length > style.LongestLine;
    }

    public sealed record SideStyle(Sprite Icon, Color Color, float FontSize, int LongestLine = 0);
}

/// <summary>Tints its image while a dragged note is over it.</summary>
public sealed class KanjiNoteColorSwitcherOnDragOver : Component, IPointerEnter, IPointerExit, ISelect, IDeselect
{
    [Authored] private KanjiNoteReactiveVariable _draggedNote = null!;
    [Authored] private Color _highlightColor;
    [Authored] private Image _image = null!;

    private Color _defaultColor;

    public void OnPointerEnter(PointerEvent pointer) => OnSelect();

    public void OnPointerExit(PointerEvent pointer) => OnDeselect();

    public void OnSelect() => _image.Color = _draggedNote.Value != null ? _highlightColor : _defaultColor;

    public void OnDeselect() => _image.Color = _defaultColor;

    protected override void OnCreated() => _defaultColor = _image.Color;

    protected override void OnEnabled() => _draggedNote.Property.Subscribe(_ => OnDeselect()).AddToEnabled(this);
}
