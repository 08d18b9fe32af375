/*
 * Console command that marks one secret, or all of them, as found through the saved data holder.
 */
using DevConsole;

namespace Secrets;

public sealed class UnlockSecretCommand : CatalogCommand<SecretData>
{
    [Authored] private SecretDataList _secrets = null!;
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;

    public override string Help => $"""
        Unlock a given secret.
        Ex: {CommandWord} key.
        To unlock all the secrets do: {CommandWord} {AllArg}
        To check the list of secrets do: {CommandWord} {ListArg}
        """;

    protected override IEnumerable<SecretData> All => _secrets.Value;

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("secrets", All.Select(static secret => secret.Key));

    protected override SecretData? Find(string key) => _secrets.Get(key);

    protected override void Apply(SecretData element, string[] args)
    {
        _secretSavedData.UnlockSecret(element, save: false);
        // A single key is saved at once. For all secrets, only the last one in the list saves:
        // with three, the first two calls skip Save and the third writes them together.
        if (args[0] != AllArg || element == _secrets.Value[^1])
            _secretSavedData.Save();
    }
}
