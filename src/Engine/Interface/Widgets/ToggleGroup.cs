namespace Engine2D;

/// <summary>Toggles of which at most one is on; clicking that one keeps it on, unless none is allowed.</summary>
public sealed class ToggleGroup : Component
{
    [Authored] private bool _allowsNone;

    private readonly List<Toggle> _toggles = [];

    public bool AllowsNone
    {
        get => _allowsNone;
        set => _allowsNone = value;
    }

    /// <summary>The toggle that is on.</summary>
    public Toggle? Chosen => _toggles.Find(static toggle => toggle.IsOn);

    /// <summary>Adds a toggle; of several that are on, the first stays on.</summary>
    internal void Join(Toggle toggle)
    {
        if (_toggles.Contains(toggle))
            return;

        if (toggle.IsOn && Chosen != null)
            toggle.SetSilently(false);
        _toggles.Add(toggle);
    }

    internal void Leave(Toggle toggle) => _toggles.Remove(toggle);

    internal void SwitchOffOthers(Toggle chosen, bool silently)
    {
        foreach (var toggle in _toggles.ToArray())
        {
            if (toggle == chosen)
                continue;

            if (silently)
                toggle.SetSilently(false);
            else
                toggle.IsOn = false;
        }
    }
}
