/*
 * Carries the hand-picked kana between the options and the screen that edits them. The loader
 * fills the pool when it starts, edits then touch only the pool, and the saver writes the result
 * back when it is disabled.
 */
using Tools;

namespace Zephrin;

/// <summary>The hand-picked kana while the player edits them.</summary>
public sealed class ZephrinCustomKanaPool : DataAsset
{
    private readonly ReactiveList<string> _kana = [];

    public ReadOnlyReactiveList<string> KanaCollection => _kana;

    public int Count => _kana.Count;

    public void Init(string[]? kanaList)
    {
        _kana.Clear();
        // Going through Add drops duplicates and zero-length entries from the given list; null
        // leaves the pool empty.
        Array.ForEach(kanaList ?? [], Add);
    }

    public void Add(string kana)
    {
        // This check lets AddAll pass the entries of a chart unfiltered, including those already
        // picked.
        if (kana.Length > 0 && !_kana.Contains(kana))
            _kana.Add(kana);
    }

    /// <summary>
    /// One removal is enough, since Add lets no kana in twice.
    /// </summary>
    public void Remove(string kana) => _kana.Remove(kana);

    public void Toggle(string kana)
    {
        if (_kana.Contains(kana))
            Remove(kana);
        else
            Add(kana);
    }

    public void AddAll(bool isHiragana) => KanaChartConstants.GetChart(isHiragana).SelectMany(static row => row).ForEach(Add);

    /// <summary>
    /// Picks that aren't in this chart stay in the pool.
    /// </summary>
    public void Clear(bool isHiragana) => KanaChartConstants.GetChart(isHiragana).SelectMany(static row => row).ForEach(Remove);
}

/// <summary>Reads the hand-picked kana from the options.</summary>
public sealed class ZephrinCustomKanaPoolLoader : Component
{
    [Authored] private ZephrinCustomKanaPool _pool = null!;
    [Authored] private StringArrayReactiveVariable _customKana = null!;

    protected override void OnStarted()
    {
        _pool.Init(ZephrinOptions.Instance.GetCustomKana());
        _customKana.SetValue([.. _pool.KanaCollection]);
    }
}

/// <summary>Stores the hand-picked kana when their screen closes.</summary>
public sealed class ZephrinCustomKanaPoolSaver : Component
{
    [Authored] private ZephrinCustomKanaPool _pool = null!;
    [Authored] private StringArrayReactiveVariable _customKana = null!;

    protected override void OnDisabled()
    {
        // The spread copies the pool into a new array, so later edits don't reach the saved value.
        _customKana.SetValue([.. _pool.KanaCollection]);
        ZephrinOptions.Instance.SetCustomKana(_customKana.Value);
    }
}
