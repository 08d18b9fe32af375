namespace Engine2D;

/// <summary>
/// Knows how much room its content wants. Layouts ask for it, and have to be told of changes by <see cref="Layout.Request"/>.
/// Negative sizes mean that the rectangle keeps its own.
/// </summary>
public interface IMeasured
{
    /// <summary>The width that shows everything without additional line breaks.</summary>
    float PreferredWidth { get; }

    float GetPreferredHeight(float width);
}
