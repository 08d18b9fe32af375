namespace Tools;

/// <summary>Hands one data asset to the components below its object.</summary>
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
