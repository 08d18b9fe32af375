/*
 * Keeps the set of version keys whose notes are unseen, and a reactive flag that is true while the
 * set isn't empty. Edits by callers end in RefreshAndSave, which updates the flag and then saves,
 * while ClearContent and Load only refresh the flag.
 */
using SaveSystem;

namespace Changelog;

/// <summary>The versions whose change notes the player has not seen yet. Migrations of old slots add to its file.</summary>
public sealed class ChangelogSavedDataHolder : JsonBasedSaveData<ChangelogSaveDataSerializable>
{
    private readonly HashSet<string> _changelogsNotSeen = [];
    private readonly ReactiveValue<bool> _hasChangelogToSeeProperty = new();

    public ReadOnlyReactiveValue<bool> HasChangelogToSeeProperty => _hasChangelogToSeeProperty;

    public bool IsChangelogNeedToBeSeen(ChangelogData changelog) => IsChangelogNeedToBeSeen(changelog.Key);

    public bool IsChangelogNeedToBeSeen(string changelogKey) => _changelogsNotSeen.Contains(changelogKey);

    public void AddToNeedToSeeList(ChangelogData changelog)
    {
        // Adding a version twice keeps a single key, though it still saves again.
        _changelogsNotSeen.Add(changelog.Key);
        RefreshAndSave();
    }

    public void MarkAsSeen(ChangelogData changelog)
    {
        _changelogsNotSeen.Remove(changelog.Key);
        RefreshAndSave();
    }

    public void MarkAllSeen()
    {
        _changelogsNotSeen.Clear();
        RefreshAndSave();
    }

    protected override void ClearContent()
    {
        _changelogsNotSeen.Clear();
        Refresh();
    }

    protected override void Load(ChangelogSaveDataSerializable data)
    {
        // Adds to the set without emptying it, so earlier keys stay unless ClearContent has run
        // first. A null array counts as empty.
        _changelogsNotSeen.UnionWith(data.K ?? []);
        Refresh();
    }

    protected override ChangelogSaveDataSerializable ToSerializableData() => new() { K = [.. _changelogsNotSeen] };

    private void Refresh() => _hasChangelogToSeeProperty.Value = _changelogsNotSeen.Count > 0;

    private void RefreshAndSave()
    {
        Refresh();
        Save();
    }
}

public sealed class ChangelogSaveDataSerializable
{
    public string[]? K = [];
}
