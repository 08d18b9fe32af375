/*
 * Caches the result of a delegate and recomputes it when the version sum of its sources has moved.
 * Reads go through Refresh. While there are subscribers, the sources call PublishChange, which
 * refreshes too and emits only if the version has moved since the last publication.
 */
namespace Engine2D;

/// <summary>Computes a value from others on access, and subscribes to them only while it has subscribers itself.</summary>
internal sealed class DerivedValue<T>(Func<T> derive, params IChanging[] sources) : ReadOnlyReactiveValue<T>
{
    private readonly IDisposable[] _watches = new IDisposable[sources.Length];
    private T _value = default!;
    private int _version;
    private int _sourceVersion = -1;
    private int _publishedVersion;
    private bool _isWatching;

    private protected override T Read()
    {
        Refresh();
        return _value;
    }

    private protected override int ReadVersion()
    {
        Refresh();
        return _version;
    }

    private protected override void PrepareSubscription()
    {
        if (_isWatching)
        {
            PublishChange();
            return;
        }

        // Set before watching, because a reactive value calls back at once on Watch; the equal
        // versions then stop a needless publication.
        _publishedVersion = ReadVersion();
        _isWatching = true;
        for (var i = 0; i < sources.Length; i++)
            _watches[i] = sources[i].Watch(PublishChange);
    }

    private protected override void LoseLastSubscriber()
    {
        _isWatching = false;
        foreach (var watch in _watches)
            watch.Dispose();
    }

    private void PublishChange()
    {
        if (ReadVersion() == _publishedVersion)
            return;

        _publishedVersion = _version;
        Publish(_value);
    }

    private void Refresh()
    {
        var sourceVersion = 0;
        foreach (var source in sources)
            sourceVersion += source.Version;
        if (sourceVersion == _sourceVersion)
            return;

        var value = derive();
        // The first result counts as a change even if it equals the default: deriving 0 for an int
        // still moves the version from 0 to 1.
        var isFirst = _sourceVersion == -1;
        _sourceVersion = sourceVersion;
        if (!isFirst && Sameness<T>.Comparer.Equals(_value, value))
            return;

        _value = value;
        _version++;
    }
}
