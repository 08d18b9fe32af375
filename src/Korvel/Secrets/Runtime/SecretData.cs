using Tools;

namespace Secrets;

/// <summary>A secret that the player can find. Its location and effects are authored in the scenes.</summary>
public sealed class SecretData : DataAsset, IKey
{
    [Authored] private string _key = "";
    [Authored] private GameText _remark = new();

    public string Key => _key;

    /// <summary>Shown once, when the secret is found.</summary>
    public GameText Remark => _remark;
}

/// <summary>Every secret of the game.</summary>
public sealed class SecretDataList : StaticDataHolder<SecretData[]>
{
    public SecretData? Get(string key) => Array.Find(Value, secret => secret.Key == key);
}
