namespace Engine2D;

/// <summary>Shows a text with tags in its rectangle.</summary>
public sealed class Label : Graphic, IMeasured
{
    [Authored] private string _text = "";
    [Authored] private float _fontSize = 32;
    [Authored] private FontStyle _fontStyle;
    [Authored] private TextAlignment _alignment;
    [Authored] private VerticalAlignment _verticalAlignment;
    [Authored] private bool _wraps = true;
    [Authored] private bool _isCompact;
    [Authored] private bool _isPaged;
    [Authored] private bool _fitsSize;
    [Authored] private float _smallestSize = 16;
    [Authored] private StyleSheet? _styleSheet;

    /// <summary>True to let the pointer reach what lies behind, except on a link.</summary>
    [Authored] private bool _blocksOnlyOnLinks;

    private readonly TextLayout _layout = new();
    private readonly MeasuredText _paragraphs = new();
    private readonly MeasuredText _lines = new();
    private float _sizeFactor = 1;
    private int _page = 1;
    private int _visibleCharacters = int.MaxValue;

    public string Text
    {
        get => _text;
        set => Change(ref _text, value ?? "");
    }

    /// <summary>The height of a character in canvas units; the largest one when the label fits its size.</summary>
    public float FontSize
    {
        get => _fontSize;
        set => Change(ref _fontSize, value);
    }

    /// <inheritdoc cref="TextSettings.SizeFactor"/>
    public float SizeFactor
    {
        get => _sizeFactor;
        set => Change(ref _sizeFactor, value);
    }

    public FontStyle FontStyle
    {
        get => _fontStyle;
        set => Change(ref _fontStyle, value);
    }

    public TextAlignment Alignment
    {
        get => _alignment;
        set => Change(ref _alignment, value);
    }

    public VerticalAlignment VerticalAlignment
    {
        get => _verticalAlignment;
        set => Change(ref _verticalAlignment, value);
    }

    /// <summary>Ends lines at the right edge of the rectangle.</summary>
    public bool Wraps
    {
        get => _wraps;
        set => Change(ref _wraps, value);
    }

    /// <summary>
    /// Draws the text at three quarters of its size in small windows, where <see cref="Screen.InterfaceScale"/> is below 2.
    /// </summary>
    public bool IsCompact
    {
        get => _isCompact;
        set => Change(ref _isCompact, value);
    }

    private float Compactness => _isCompact && Screen.InterfaceScale < 2 ? 0.75f : 1;

    /// <summary>Shows one page at a time, cut at the lower edge of the rectangle and at page tags.</summary>
    public bool IsPaged
    {
        get => _isPaged;
        set => Change(ref _isPaged, value);
    }

    /// <summary>Takes a smaller size, down to the smallest, until the text fits the rectangle.</summary>
    public bool FitsSize
    {
        get => _fitsSize;
        set => Change(ref _fitsSize, value);
    }

    public float SmallestSize
    {
        get => _smallestSize;
        set => Change(ref _smallestSize, value);
    }

    /// <summary>The styles of this label; null uses <see cref="StyleSheet.Default"/>.</summary>
    public StyleSheet? StyleSheet
    {
        get => _styleSheet;
        set => Change(ref _styleSheet, value);
    }

    /// <summary>The shown page, from 1.</summary>
    public int Page
    {
        get => _page;
        set => Show(ref _page, value);
    }

    public int PageCount => Current.Pages.Length;

    /// <summary>Characters from this index on are hidden.</summary>
    public int VisibleCharacters
    {
        get => _visibleCharacters;
        set => Show(ref _visibleCharacters, value);
    }

    /// <summary>All characters with their current layout.</summary>
    public ReadOnlySpan<TextCharacter> Characters
    {
        get
        {
            GetMesh();
            return _layout.Characters;
        }
    }

    public ReadOnlySpan<TextLine> Lines => Current.Lines;

    public ReadOnlySpan<TextPage> Pages => Current.Pages;

    public ReadOnlySpan<TextWord> Words => Current.Words;

    public ReadOnlySpan<TextLink> Links => Current.Links;

    /// <summary>The vertices of all visible characters. They may be moved and coloured until the label next rebuilds its mesh.</summary>
    public Span<Vertex> Vertices => GetMesh().Vertices;

    /// <summary>The width that shows every paragraph on one line.</summary>
    public float PreferredWidth => _paragraphs.Measure(_text, Settings(0)).X;

    /// <summary>The id of links that let the pointer through like the text around them.</summary>
    public string? PassedLink { get; set; }

    /// <summary>The height of all lines at the present width.</summary>
    public float PreferredHeight => GetPreferredHeight(Rect.Size.X);

    private TextLayout Current
    {
        get
        {
            if (LayOut())
                SetDirty();
            return _layout;
        }
    }

    public float GetPreferredHeight(float width) => _lines.Measure(_text, Settings(width)).Y;

    /// <summary>Resets all vertices to their laid-out positions and colours.</summary>
    public void Restore()
    {
        SetDirty();
        GetMesh();
    }

    public override bool IsHit(Vector2 localPoint) =>
        base.IsHit(localPoint) && (!_blocksOnlyOnLinks || FindLink(Rect.ToWorld(localPoint)) is { } link && link.Id != PassedLink);

    /// <summary>The link under a point of the screen.</summary>
    public TextLink? FindLink(Vector2 screenPoint)
    {
        GetMesh();
        return _layout.FindLink(Rect.FromWorld(screenPoint));
    }

    /// <summary>The character of the shown page that is nearest to a point of the screen, hidden ones included; -1 for an empty text.</summary>
    public int FindNearestCharacter(Vector2 screenPoint)
    {
        GetMesh();
        return _layout.FindNearest(Rect.FromWorld(screenPoint));
    }

    protected override void BuildMesh(Mesh mesh)
    {
        LayOut();
        _layout.Fill(mesh, Color, _page - 1, _visibleCharacters);
    }

    private bool LayOut() => _layout.Lay(_text, Settings(0) with { Area = Rect.Area });

    private TextSettings Settings(float width) => new()
    {
        Area = new Area(Vector2.Zero, new Vector2(width, 0)),
        PixelsPerUnit = Canvas?.Scale ?? Screen.InterfaceScale / 2f,
        Size = _fontSize * Compactness,
        SmallestSize = _fitsSize ? _smallestSize : null,
        SizeFactor = _sizeFactor * Compactness,
        Style = _fontStyle,
        Alignment = _alignment,
        VerticalAlignment = _verticalAlignment,
        Wraps = _wraps,
        IsPaged = _isPaged,
        StyleSheet = _styleSheet,
    };

    /// <summary>Sets a property that affects the text's preferred size.</summary>
    private void Change<T>(ref T field, T value)
    {
        if (Show(ref field, value))
            Layout.Request();
    }

    private bool Show<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return false;

        field = value;
        SetDirty();
        return true;
    }
}
