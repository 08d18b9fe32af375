namespace Engine2D;

/// <summary>Named looks for parts of texts: the tags that a style tag stands for.</summary>
public sealed class StyleSheet : DataAsset
{
    [Authored] private Dictionary<string, TextStyle> _styles = [];

    public StyleSheet() { }

    public StyleSheet(Dictionary<string, TextStyle> styles) => _styles = styles;

    /// <summary>The sheet of all texts that name no other.</summary>
    public static StyleSheet? Default => Assets.Find<StyleSheet>("Text/Styles");

    public TextStyle? Find(string name) => _styles.GetValueOrDefault(name);
}

/// <summary>What stands for the opening and for the closing tag of a style.</summary>
public sealed record TextStyle(string Opening, string Closing);
