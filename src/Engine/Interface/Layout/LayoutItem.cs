namespace Engine2D;

/// <summary>
/// Gives the parent layout this object's preferred size. Without it, text uses its measured size and everything else keeps its
/// current size.
/// </summary>
public sealed class LayoutItem : Component
{
    [Authored] private float _preferredWidth = -1;
    [Authored] private float _preferredHeight = -1;
    [Authored] private float _leastWidth;
    [Authored] private float _flexibleWidth;
    [Authored] private float _flexibleHeight;
    [Authored] private bool _isIgnored;

    /// <summary>Negative means unset.</summary>
    public float PreferredWidth
    {
        get => _preferredWidth;
        set => Change(ref _preferredWidth, value);
    }

    public float PreferredHeight
    {
        get => _preferredHeight;
        set => Change(ref _preferredHeight, value);
    }

    /// <summary>The minimum width of a text, so that columns line up.</summary>
    public float LeastWidth => _leastWidth;

    /// <summary>Its weight when spare or missing space is distributed.</summary>
    public float FlexibleWidth
    {
        get => _flexibleWidth;
        set => Change(ref _flexibleWidth, value);
    }

    public float FlexibleHeight
    {
        get => _flexibleHeight;
        set => Change(ref _flexibleHeight, value);
    }

    /// <summary>True to keep its authored position, ignored by the layout.</summary>
    public bool IsIgnored
    {
        get => _isIgnored;
        set => Change(ref _isIgnored, value);
    }

    private static void Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;

        field = value;
        Layout.Request();
    }
}
