using Tools;

namespace FeatureUnlock;

/// <summary>A game feature that is locked until progress unlocks it.</summary>
public sealed class FeatureData : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private GameText _featureText = new();
    [Authored] private bool _isOptional;

    public string Key => _key;

    public GameText FeatureText => _featureText;

    public bool IsOptional => _isOptional;
}
