namespace Tools;

/// <summary>The number of the spawn point for the next scene load. Numbers start at 1, so 0 means none, like <see cref="NoValue"/>.</summary>
public sealed class SpawnPointVariable : DataAsset, IResettable
{
    public const int NoValue = -1;

    public int Value { get; set; }

    public bool IsDefined => !IsNotDefined;

    public bool IsNotDefined => Value is NoValue or 0;

    public void Set(int spawnPoint) => Value = spawnPoint;

    public void Reset() => Value = NoValue;
}
