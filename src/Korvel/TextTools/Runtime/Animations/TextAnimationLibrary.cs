/*
 * Finds animations by key in a dictionary that is filled from the loaded array, on load or at the
 * first lookup that finds it empty.
 */
using Tools;

namespace TextTools;

/// <summary>The animations that texts can request.</summary>
public sealed class TextAnimationLibrary : StaticDataHolder<TextAnimationData[]>
{
    private readonly Dictionary<string, TextAnimationData> _dict = [];

    public TextAnimationData? Get(string key)
    {
        if (_dict.Count == 0)
            RefreshDict();
        return _dict.GetValueOrDefault(key);
    }

    protected override void OnLoaded() => RefreshDict();

    private void RefreshDict()
    {
        _dict.Clear();
        // A later entry replaces an earlier one with the same key.
        foreach (var animation in Value)
            _dict[animation.Key] = animation;
    }
}
