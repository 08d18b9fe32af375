/*
 * Keeps the keys of the found secrets in a set, which is saved as an array. Each unlock ends in
 * the overload that takes a key, which adds it, tells subscribers and then saves if asked.
 */
using SaveSystem;

namespace Secrets;

/// <summary>The secrets that were found in the slot.</summary>
public sealed class SecretsSavedDataHolder : JsonBasedSaveData<SerializableSecretsSavedData>
{
    private readonly HashSet<string> _secrets = [];
    private readonly Subject<string> _onSecretDiscovered = new();

    public int Count => _secrets.Count;

    /// <summary>Emits the key of each secret when it is found.</summary>
    public Observable<string> OnSecretDiscovered => _onSecretDiscovered;

    public bool IsSecretFound(SecretData secret) => IsSecretFound(secret.Key);

    public bool IsSecretFound(string secretKey) => _secrets.Contains(secretKey);

    public void UnlockSecret(SecretData secret, bool save) => UnlockSecret(secret.Key, save);

    public void UnlockSecret(string key, bool save)
    {
        // Add returns false for a key already in the set, so a repeated unlock neither emits nor
        // saves.
        if (!_secrets.Add(key))
            return;

        _onSecretDiscovered.OnNext(key);
        if (save)
            Save();
    }

    protected override void ClearContent() => _secrets.Clear();

    /// <summary>
    /// Merges into the set without emitting, so loading does not announce old secrets; a null array
    /// counts as empty.
    /// </summary>
    protected override void Load(SerializableSecretsSavedData data) => _secrets.UnionWith(data.S ?? []);

    protected override SerializableSecretsSavedData ToSerializableData() => new() { S = [.. _secrets] };
}

/// <summary>The keys of the found secrets.</summary>
public sealed class SerializableSecretsSavedData
{
    public string[]? S;
}
