namespace TextTools;

/// <summary>Adds fonts of the device as fallbacks, so that names in other scripts can be shown.</summary>
public sealed class OSFontsLoader : Component
{
    [Authored] private FontData[] _fonts = [];
    [Authored] private bool _loadOnAwake = true;

    public delegate void FontDelegate(FontData font);

    public event FontDelegate? OnFontLoadSuccessEvent, OnFontLoadFailedEvent;

    public void LoadFonts()
    {
        foreach (var font in _fonts)
            (font.Load() ? OnFontLoadSuccessEvent : OnFontLoadFailedEvent)?.Invoke(font);
    }

    protected override void OnCreated()
    {
        if (_loadOnAwake)
            LoadFonts();
    }
}
