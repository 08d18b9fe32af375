using Japanese;
using Tools;

namespace JapaneseCalligraphy;

/// <summary>Shows the textures of the <see cref="JapaneseCharacterDrawer"/> for a character, while this is the front viewer.</summary>
public abstract class StrokeImageView : Component
{
    [Authored] private bool _animateByDefault = true;

    private JapaneseCharacterDrawer _drawer = null!;

    public bool IsFront => IsRunning && _drawer.FrontViewer.Value == this;

    /// <summary>The text to draw: one character, or a digraph such as きゃ.</summary>
    protected abstract Observable<string> Texts { get; }

    /// <summary>One for each displayer that it uses.</summary>
    protected abstract RawImage[] Images { get; }

    protected override void OnEnabled()
    {
        _drawer = JapaneseCharacterDrawer.Instance;
        _drawer.AddViewer(this);
        Texts.CombineLatest(_drawer.FrontViewer, static (text, _) => text).Subscribe(Draw).AddToEnabled(this);
    }

    protected override void OnDisabled()
    {
        if (_drawer is { IsDestroyed: false })
            _drawer.RemoveViewer(this);
    }

    private void Draw(string text)
    {
        if (IsFront)
            _drawer.Reset();
        foreach (var (i, image) in Images.Index())
        {
            var strokes = IsFront && i < text.Length ? _drawer.GetStrokes(text[i]) : null;
            image.Enabled = strokes != null;
            if (strokes == null)
                continue;

            var cell = StrokeDiagram.CellOf(i, text.Length);
            (image.Rect.AnchorMin, image.Rect.AnchorMax) = (cell.Min, cell.Max);
            image.Texture = _drawer.Displayers[i].Texture;
            _drawer.DrawCharacter(strokes, image.Texture, withAnimation: false);
        }

        if (IsFront && _animateByDefault)
            _drawer.Animate(0, 1);
    }
}

/// <summary>Draws the kana or kanji in the nearest parent container.</summary>
public sealed class CharacterStrokeImageView : StrokeImageView
{
    [Authored] private RawImage _firstCharacter = null!;
    [Authored] private RawImage _secondCharacter = null!;

    protected override Observable<string> Texts => this.ListenAbove<JapaneseCharacter>().WhereNotNull().Select(static character => character.Value);

    protected override RawImage[] Images => [_firstCharacter, _secondCharacter];
}

/// <summary>Draws the kanji in the nearest parent text container.</summary>
public sealed class KanjiStrokeImageView : StrokeImageView
{
    protected override Observable<string> Texts => this.ListenAbove<string>().WhereNotNull();

    protected override RawImage[] Images => [this.GetBelow<RawImage>(includeInactive: true)!];
}
