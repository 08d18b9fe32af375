namespace Engine2D;

/// <summary>The sprites that texts can hold, by the names that sprite tags use.</summary>
public sealed class InlineSprites : DataAsset
{
    [Authored] private Dictionary<string, Sprite> _sprites = [];

    public bool Has(string name) => _sprites.ContainsKey(name);

    internal static Sprite? Find(string name) => Assets.Find<InlineSprites>("Text/Sprites")?._sprites.GetValueOrDefault(name);
}
