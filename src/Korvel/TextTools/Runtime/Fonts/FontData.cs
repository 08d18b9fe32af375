namespace TextTools;

/// <summary>A fallback font for characters that the game's own fonts lack. It is found on the device by parts of its file name.</summary>
public sealed class FontData : DataAsset
{
    private static readonly string[] UnwantedStyles = ["bold", "dashed", "italic"];

    /// <summary>In the order of preference.</summary>
    [Authored] private string[] _possibleNames = [];

    /// <summary>In lower case.</summary>
    [Authored] private string[] _toExcludeList = [];

    /// <summary>All of these are loaded when no name is found.</summary>
    [Authored] private FontData[] _fallbacks = [];

    /// <summary>A content file to load instead of a font of the device.</summary>
    [Authored] private Optional<string> _fontToLoad;

    public static bool IsPathOk(string fontPath, string fontName) => fontPath.Contains(fontName, StringComparison.OrdinalIgnoreCase);

    /// <summary>The device's font files, without the excluded ones.</summary>
    public string[] LoadOSFontPaths() =>
        [.. Device.FontFiles().Where(path => !UnwantedStyles.Concat(_toExcludeList).Any(path.ToLowerInvariant().Contains))];

    /// <summary>Adds the font to the fallbacks of all texts; false when it is not found.</summary>
    public bool Load(string[]? osFontsPaths = null)
    {
        if (_fontToLoad.Enabled)
        {
            Fonts.AddFallback(_fontToLoad.Value);
            return true;
        }

        var paths = osFontsPaths ?? LoadOSFontPaths();
        foreach (var name in _possibleNames)
            if (Array.Find(paths, path => IsPathOk(path, name)) is { } found)
            {
                Fonts.AddFallback(found);
                return true;
            }

        return _fallbacks.Length > 0 && _fallbacks.Count(fallback => fallback.Load(paths)) == _fallbacks.Length;
    }
}
