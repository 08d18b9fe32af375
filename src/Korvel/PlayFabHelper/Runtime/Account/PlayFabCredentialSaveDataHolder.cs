using System.Security.Cryptography;
using SaveSystem;
using Tools;

namespace PlayFabHelper;

public sealed class SerializablePlayFabCredentialData
{
    public string? C;
    public string? E;
    public string? P;
}

/// <summary>
/// The slot's online identity: its custom id and linked e-mail address. The password is never stored, only whether one is set.
/// The address is encrypted with the key in "online.json", and is not written if there is no key.
/// </summary>
public sealed class PlayFabCredentialSaveDataHolder : JsonBasedSaveData<SerializablePlayFabCredentialData>
{
    private const string PasswordMarker = "linked", RestoredMarker = "restored";

    private readonly Subject<Unit> _onEmailOrPasswordChanged = new();
    private string? _customId, _password;

    /// <summary>What the file holds but the current key can't decrypt; it is written back unchanged.</summary>
    private string? _unreadEmail, _unreadPassword;

    public string? Email { get; set; }

    public Observable<Unit> OnEmailOrPasswordChanged => _onEmailOrPasswordChanged;

    public void SetCustomId(string? customId) => PlayFabManager.Instance.SetCustomId(_customId = customId);

    public void SetEmail(string? email, bool save)
    {
        if (email == Email)
            return;

        (Email, _unreadEmail) = (email, null);
        Changed(save);
    }

    public void SetPassword(string? password, bool save)
    {
        (_password, _unreadPassword) = (string.IsNullOrEmpty(password) ? password : PasswordMarker, null);
        Changed(save);
    }

    public void SetEmailAndPassword(string? email, string? password)
    {
        SetEmail(email, save: false);
        SetPassword(password, save: true);
    }

    public void ResetEmailAndPassword() => SetEmailAndPassword("", "");

    public void DeleteEmail()
    {
        (Email, _unreadEmail) = ("", null);
        Changed(save: true);
    }

    public bool IsEmailLinked() => !string.IsNullOrEmpty(Email) && !string.IsNullOrEmpty(_password);

    /// <summary>Updates the e-mail address from the backend's account info. A failure changes nothing.</summary>
    public void RefreshEmailFromCloudData() => PlayFabManager.Instance.GetAccountInfo().OnOutcome(result =>
    {
        if (result?.AccountInfo is { CustomIdInfo: { } account } info && account.CustomId == _customId)
            SetEmail(info.PrivateInfo?.Email, save: true);
    });

    public bool ReadIsAccountLinked(string saveDirectory) => FindData(saveDirectory) is { E.Length: > 0, P.Length: > 0 };

    /// <summary>Reads the e-mail address of any slot; null if it is missing or unreadable.</summary>
    public string? ReadEmail(string saveDirectory) => DecryptIfNeeded(FindData(saveDirectory)?.E);

    public string? ReadCustomId(string saveDirectory) => FindData(saveDirectory)?.C;

    /// <summary>Writes the account's credentials into any slot's folder, without changing the loaded state.</summary>
    public void WriteFromAccountInfo(string saveDirectory, UserAccountInfo accountInfo) => WriteData(saveDirectory, new()
    {
        C = accountInfo.CustomIdInfo?.CustomId,
        E = EncryptIfNeeded(accountInfo.PrivateInfo?.Email),
        P = EncryptIfNeeded(RestoredMarker),
    });

    /// <summary>Hides the custom id, because it is enough to log in.</summary>
    public override string ReadSaveFileContent(string saveFolder) =>
        FindData(saveFolder) is { } data ? Json.General.Write(new SerializablePlayFabCredentialData { C = "(hidden)", E = data.E, P = data.P }) : "";

    public override void LoadDefaultData()
    {
        SetCustomId(Utils.GenerateUniqueId());
        Save();
    }

    protected override void ClearContent()
    {
        Email = _password = _unreadEmail = _unreadPassword = null;
        SetCustomId(null);
    }

    protected override void Load(SerializablePlayFabCredentialData data)
    {
        SetCustomId(data.C);
        Email = DecryptIfNeeded(data.E);
        _password = string.IsNullOrEmpty(data.P) ? data.P : PasswordMarker;
        _unreadEmail = Email == null ? data.E : null;
        _unreadPassword = DecryptIfNeeded(data.P) == null ? data.P : null;
        if ((_unreadEmail ?? _unreadPassword) != null && PlayFabManager.IsSetUp)
            PublishLoadFailure(new CryptographicException($"The key of {OnlineSettings.FileName} does not decrypt the slot's e-mail address."));
    }

    protected override SerializablePlayFabCredentialData ToSerializableData() =>
        new() { C = _customId, E = _unreadEmail ?? EncryptIfNeeded(Email), P = _unreadPassword ?? EncryptIfNeeded(_password) };

    private static string? EncryptIfNeeded(string? value) => Convert(value, EncryptionUtility.Encrypt);

    private static string? DecryptIfNeeded(string? value)
    {
        try
        {
            return Convert(value, EncryptionUtility.Decrypt);
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException)
        {
            return null;
        }
    }

    /// <summary>An empty value stays as it is. Without a key the result is null.</summary>
    private static string? Convert(string? value, Func<string, string, string, string> cipher) =>
        string.IsNullOrEmpty(value) ? value : OnlineSettings.Instance.Backend is { } backend ? cipher(value, backend.KeyBase64, backend.IvBase64) : null;

    private void Changed(bool save)
    {
        if (save)
            Save();
        _onEmailOrPasswordChanged.OnNext(default);
    }
}
