namespace Tooltips;

/// <summary>A kind of tooltip. Its template has a screen and a <see cref="TooltipModelContainer"/>.</summary>
public sealed class TooltipBlueprint : DataAsset
{
    [Authored] private Template _prefab = null!;

    public Template GetPrefab() => _prefab;
}
