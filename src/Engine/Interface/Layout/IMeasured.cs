namespace Engine2D;

/// <summary>
/// Reports the preferred size of its content to layouts, and must call <see cref="Layout.Request"/> when that changes. A negative
/// size means that the rectangle keeps its own.
/// </summary>
public interface IMeasured
{
    /// <summary>The width that shows everything without additional line breaks.</summary>
    float PreferredWidth { get; }

    float GetPreferredHeight(float width);
}
