namespace Engine2D;

/// <summary>The sprites that texts can contain, by the names that sprite tags use.</summary>
public sealed class InlineSprites : DataAsset
{
    /// <summary>White shapes that take the colour of the text, as letters do.</summary>
    [Authored] private Dictionary<string, Sprite> _signs = [];

    /// <summary>Sprites that keep their own colours.</summary>
    [Authored] private Dictionary<string, Sprite> _sprites = [];

    public bool Has(string name) => _signs.ContainsKey(name) || _sprites.ContainsKey(name);

    internal static Sprite? Find(string name, out bool isSign)
    {
        isSign = false;
        if (Assets.Find<InlineSprites>("Text/Sprites") is not { } known)
            return null;

        isSign = known._signs.TryGetValue(name, out var sprite);
        return isSign ? sprite : known._sprites.GetValueOrDefault(name);
    }
}
