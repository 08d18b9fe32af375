using Tools;

/// <summary>A stamp for the player's book, the prize of a prefecture.</summary>
public sealed class HankoData : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private Sprite? _image;
    [Authored] private GameText _description = new();

    public string Key => _key;

    public Sprite? Image => _image;

    public GameText Description => _description;
}
