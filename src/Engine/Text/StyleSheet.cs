namespace Engine2D;

/// <summary>Named looks for parts of texts: the tags that a style tag stands for.</summary>
public sealed class StyleSheet : DataAsset
{
    [Authored] private Dictionary<string, StyleDefinition> _styles = [];

    public StyleSheet() { }

    public StyleSheet(Dictionary<string, StyleDefinition> styles) => _styles = styles;

    /// <summary>The sheet of all texts that name no other.</summary>
    public static StyleSheet? Default => Assets.Find<StyleSheet>("Text/Styles");

    public StyleDefinition? Find(string name) => _styles.GetValueOrDefault(name);
}

/// <summary>The markup that replaces the opening and the closing tag of a style.</summary>
public sealed record StyleDefinition(string Opening, string Closing);
