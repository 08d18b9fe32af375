/*
 * Keeps the set of learnt forms in memory and converts it to and from an array of keys for the
 * save slot. Unlock adds to the set and tells subscribers, while the IsUnlocked overloads and the
 * filtered getters read it. Load finds each form again by its key, so a key must not change once
 * it has been saved.
 */
using SaveSystem;

/// <summary>The conjugated forms that the player has learnt in the slot.</summary>
public sealed class ConjugationSaveDataHolder : JsonBasedSaveData<SerializableConjugationSaveData>
{
    [Authored] private Lazy<UnlockableConjugationFormArrayData> _allConjugatedForms = null!;

    private readonly HashSet<UnlockableConjugationForm> _unlocked = [];
    private readonly Subject<UnlockableConjugationForm> _onUnlocked = new();

    public Observable<UnlockableConjugationForm> OnUnlocked => _onUnlocked;

    public int Count => _unlocked.Count;

    public void Unlock(UnlockableConjugationForm conjugationForm, bool save)
    {
        // A form that is already known ends here, so it causes neither a second notification nor a
        // save.
        if (!_unlocked.Add(conjugationForm))
            return;

        _onUnlocked.OnNext(conjugationForm);
        if (save)
            Save();
    }

    public bool IsUnlocked(UnlockableConjugationForm form) => _unlocked.Contains(form);

    /// <summary>Also false when this type of word has no such unlockable form.</summary>
    public bool IsUnlocked(ConjugationFormData form, ConjugableEntryType type) =>
        _allConjugatedForms.Value.GetConjugationForm(form, type) is { } unlockable && IsUnlocked(unlockable);

    public bool IsUnlocked(ConjugatedEntry entry) => IsUnlocked(entry.Form, entry.Type);

    /// <summary>
    /// Builds a new set on each call, so changing the result leaves the saved forms alone.
    /// </summary>
    public HashSet<UnlockableConjugationForm> GetUnlockedFormsForType(ConjugableEntryType type, bool onlyElligibleForTest) =>
        [.. _unlocked.Where(form => form.ConjugableType == type && (form.IsElligibleForTests || !onlyElligibleForTest))];

    public HashSet<UnlockableConjugationForm> GetUnlockedFormsForTest() => [.. _unlocked.Where(form => form.IsElligibleForTests)];

    protected override void ClearContent() => _unlocked.Clear();

    protected override void Load(SerializableConjugationSaveData data)
    {
        // The default applies only when V is null; an empty array loads no forms. Keys that match
        // no form are skipped, and OnUnlocked is not raised.
        foreach (var key in data.V ?? GetDefaultValue().V ?? [])
            if (Array.Find(_allConjugatedForms.Value.Value, form => form.Key == key) is { } known)
                _unlocked.Add(known);
    }

    protected override SerializableConjugationSaveData ToSerializableData() => new() { V = [.. _unlocked.Select(form => form.Key)] };
}

/// <summary>The keys of the learnt forms.</summary>
public sealed class SerializableConjugationSaveData
{
    [Authored] public string[]? V;
}
