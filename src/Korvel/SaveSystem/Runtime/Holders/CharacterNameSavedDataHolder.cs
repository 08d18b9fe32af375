/*
 * Keeps the loaded slot's character name in memory and saves it whenever ChangeName is called,
 * even with the same name. Loading and clearing set the field without emitting OnNameChanged, so a
 * subscriber must read CharacterName itself after a slot loads.
 */
namespace SaveSystem;

public sealed class SerializableCharacterNameSavedData
{
    [Authored] public string? N = "";
}

/// <summary>What the player's character is called.</summary>
public sealed class CharacterNameSavedDataHolder : JsonBasedSaveData<SerializableCharacterNameSavedData>
{
    private readonly Subject<string> _onNameChanged = new();
    private string _characterName = "";

    public string CharacterName => _characterName;

    /// <summary>
    /// Each read deserializes a new copy of the default record.
    /// </summary>
    public string DefaultName => GetDefaultValue().N ?? "";

    public Observable<string> OnNameChanged => _onNameChanged;

    public void ChangeName(string playerName)
    {
        // Set before the event, so that subscribers who read CharacterName get the new name.
        _characterName = playerName;
        _onNameChanged.OnNext(playerName);
        Save();
    }

    /// <summary>Reads the name in any slot; <paramref name="nullValue"/> if there is none.</summary>
    public string? ReadName(string saveDirectory, string? nullValue) =>
        FindData(saveDirectory)?.N is { Length: > 0 } name ? name : nullValue;

    protected override void ClearContent() => _characterName = "";

    protected override void Load(SerializableCharacterNameSavedData data) => _characterName = data.N ?? "";

    protected override SerializableCharacterNameSavedData ToSerializableData() => new() { N = _characterName };
}
