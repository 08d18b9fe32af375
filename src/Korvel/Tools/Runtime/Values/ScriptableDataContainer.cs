namespace Tools;

/// <summary>Provides one data asset to the components of its child objects.</summary>
public abstract class ScriptableDataContainer<T> : Component where T : DataAsset
{
    [Authored] private T _data = null!;

    public T GetData() => _data;
}
