/*
 * Keeps the online identity of a save slot and converts it between memory and its stored form.
 * ToSerializableData encrypts the e-mail address and the password marker when both key and IV are
 * set, and Load reverses it. The setters change a value, save if asked and then signal
 * OnEmailOrPasswordChanged. The two Read methods look into the directory they are given and leave
 * the loaded values alone.
 */
using System.Security.Cryptography;
using SaveSystem;
using Tools;

namespace PlayFabHelper;

/// <summary>
/// C is stored as plain text, while E and P may be encrypted.
/// </summary>
public sealed class SerializablePlayFabCredentialData
{
    public string? C;
    public string? E;
    public string? P;
}

/// <summary>
/// Who the slot is online: an id of its own, and the e-mail address that the player linked. The password is never kept,
/// only that there is one.
/// </summary>
public sealed class PlayFabCredentialSaveDataHolder : JsonBasedSaveData<SerializablePlayFabCredentialData>
{
    private const string PasswordMarker = "linked";

    /// <summary>32 and 16 bytes as Base64; without them the address is kept as it is.</summary>
    [Authored] private string _encryptionKeyBase64 = "";
    [Authored] private string _ivBase64 = "";

    private readonly Subject<Unit> _onEmailOrPasswordChanged = new();
    private string? _password;

    public string? CustomId { get; private set; }

    public string? Email { get; set; }

    public Observable<Unit> OnEmailOrPasswordChanged => _onEmailOrPasswordChanged;

    public void SetEmail(string? email, bool save)
    {
        // An unchanged address neither saves nor signals, even when save is true.
        if (email == Email)
            return;

        Email = email;
        if (save)
            Save();
        _onEmailOrPasswordChanged.OnNext(default);
    }

    public void SetPassword(string? password, bool save)
    {
        // Null and empty stay as they are and mean that no password is linked.
        _password = string.IsNullOrEmpty(password) ? password : PasswordMarker;
        if (save)
            Save();
        _onEmailOrPasswordChanged.OnNext(default);
    }

    public void SetEmailAndPassword(string? email, string? password)
    {
        // The address is set without saving, so the one save in SetPassword writes both. A changed
        // address signals here already, while the old password state still holds.
        SetEmail(email, save: false);
        SetPassword(password, save: true);
    }

    public bool IsEmailLinked() => !string.IsNullOrEmpty(Email) && !string.IsNullOrEmpty(_password);

    /// <summary>
    /// Only tests that both stored texts are present, so nothing has to be decrypted.
    /// </summary>
    public bool ReadIsAccountLinked(string saveDirectory) =>
        FindData(saveDirectory) is { } data && !string.IsNullOrEmpty(data.E) && !string.IsNullOrEmpty(data.P);

    /// <summary>The address of any slot; null when it has none that can be read.</summary>
    public string? ReadEmail(string saveDirectory)
    {
        try
        {
            return DecryptIfNeeded(FindData(saveDirectory)?.E);
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException)
        {
            Log.Warning($"The e-mail address in {saveDirectory} can't be read: {exception.Message}");
            return null;
        }
    }

    public override void LoadDefaultData()
    {
        CustomId = Utils.GenerateUniqueId();
        Save();
    }

    protected override void ClearContent() => (CustomId, Email, _password) = (null, null, null);

    protected override void Load(SerializablePlayFabCredentialData data)
    {
        CustomId = data.C;
        Email = DecryptIfNeeded(data.E);
        // Any non-empty stored text becomes the marker, so IsEmailLinked depends only on its
        // presence.
        _password = DecryptIfNeeded(data.P) is { Length: > 0 } ? PasswordMarker : data.P;
    }

    protected override SerializablePlayFabCredentialData ToSerializableData() =>
        new() { C = CustomId, E = EncryptIfNeeded(Email), P = EncryptIfNeeded(_password) };

    private string? EncryptIfNeeded(string? value) =>
        IsPlain(value) ? value : EncryptionUtility.Encrypt(value!, _encryptionKeyBase64, _ivBase64);

    private string? DecryptIfNeeded(string? value) =>
        IsPlain(value) ? value : EncryptionUtility.Decrypt(value!, _encryptionKeyBase64, _ivBase64);

    /// <summary>
    /// Guards both directions alike, so values are written and read plain under the same settings.
    /// </summary>
    private bool IsPlain(string? value) => string.IsNullOrEmpty(value) || _encryptionKeyBase64.Length == 0 || _ivBase64.Length == 0;
}
