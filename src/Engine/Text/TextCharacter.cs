namespace Engine2D;

/// <summary>One character of a text as it was laid out: a letter, a blank, a line break or an inline sprite.</summary>
public struct TextCharacter
{
    /// <summary>The index among all characters of the text.</summary>
    public int Index { get; internal set; }

    /// <summary>The index in the source text of the character, or of the style tag that inserted it.</summary>
    public int SourceIndex { get; internal set; }

    /// <summary>Its Unicode number; <see cref="RichText.Sprite"/> for a sprite.</summary>
    public int Code { get; internal set; }

    /// <summary>False for blanks, characters of other pages and those beyond the limit of visible characters.</summary>
    public readonly bool IsVisible => Texture != null;

    /// <summary>Its cell, in units of the area that the text fills.</summary>
    public Area Area { get; internal set; }

    /// <summary>The height that it is drawn with, in the same units.</summary>
    public float Size { get; internal set; }

    /// <summary>The texture that it is drawn from; null while it is not visible.</summary>
    public Texture? Texture { get; internal set; }

    /// <summary>
    /// The index of its first vertex in the mesh, or -1 while it is not visible. The four vertices are lower left, upper left,
    /// upper right and lower right; those of all visible characters follow each other in reading order.
    /// </summary>
    public int FirstVertex { get; internal set; }

    /// <summary>The first of the four vertices of the underline that it shares with its neighbours, or -1 without one.</summary>
    public int UnderlineVertex { get; internal set; }
}
