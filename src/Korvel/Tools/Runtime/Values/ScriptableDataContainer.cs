namespace Tools;

/// <summary>Provides one data asset to the components of its child objects.</summary>
public abstract class ScriptableDataContainer<T> : Component where T : DataAsset
{
    [Authored] private T _data = null!;

    public T GetData() => _data;
}

/// <summary>A number inside other authored data.</summary>
public sealed class IntDataContainer
{
    [Authored] private int _value;

    public int Value => _value;
}
