namespace Engine2D;

/// <summary>Tells the layout above how large this object wants to be. Without it, text asks for its own size and everything else keeps its size.</summary>
public sealed class LayoutItem : Component
{
    [Authored] private float _preferredWidth = -1;
    [Authored] private float _preferredHeight = -1;
    [Authored] private float _leastWidth;
    [Authored] private float _flexibleWidth;
    [Authored] private float _flexibleHeight;
    [Authored] private bool _isIgnored;

    /// <summary>Negative for none.</summary>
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

    /// <summary>What a short text asks for, so that columns line up.</summary>
    public float LeastWidth => _leastWidth;

    /// <summary>The share that it takes of the room left over, or gives where room is missing.</summary>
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

    /// <summary>True to stand where it is authored, as if there were no layout.</summary>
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
