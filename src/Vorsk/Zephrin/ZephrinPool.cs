using Japanese;

namespace Zephrin;

/// <summary>The kana that can appear with the current options.</summary>
public sealed class ZephrinPool : DataAsset
{
    private readonly ReactiveValue<string[]> _property = new([]);
    private string[] _basicKanaPool = [];
    private string[] _poolWithDakuten = [];

    public ReadOnlyReactiveValue<string[]> Property => _property;

    public string[] Value => _property.Value;

    public int Length => Value.Length;

    /// <summary>The size from which a pool gives the full score.</summary>
    public int MaxKana { get; private set; }

    public void Set(string[] kanaPool, int maxKana)
    {
        _poolWithDakuten = Array.FindAll(kanaPool, static kana => kana.Length == 1);
        _basicKanaPool = Array.FindAll(_poolWithDakuten, static kana => new Kana(kana) is { HasFirstDakuten: false, HasSecondDakuten: false });
        MaxKana = maxKana;
        _property.Value = kanaPool;
    }

    /// <summary>Returns the whole pool if the filters would leave it empty.</summary>
    public string[] GetPool(bool includeDakuten, bool includeTripleKana)
    {
        var pool = includeTripleKana ? Value : includeDakuten ? _poolWithDakuten : _basicKanaPool;
        return pool.Length > 0 ? pool : Value;
    }
}
