namespace Engine2D;

public enum TextAlignment
{
    Left,
    Center,
    Right,

    /// <summary>Wrapped lines fill the whole width; the last line of a paragraph doesn't.</summary>
    Justified,

    /// <summary>Every line fills the whole width.</summary>
    Flush,
}

public enum VerticalAlignment
{
    Top,
    Middle,
    Bottom,
}
