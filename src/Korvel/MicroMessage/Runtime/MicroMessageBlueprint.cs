namespace MicroMessage;

/// <summary>A kind of toast. Its template has a <see cref="MicroMessageModelDataContainer"/>.</summary>
public sealed class MicroMessageBlueprint : DataAsset
{
    [Authored] private Template _prefab = null!;

    public Template GetPrefab() => _prefab;
}
