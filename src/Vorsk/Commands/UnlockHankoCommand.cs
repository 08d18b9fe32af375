/*
 * Unlocks hanko from the console and saves after each one. CatalogCommand drives the command,
 * using the catalog, the lookup and the action given here.
 */
using DevConsole;

public sealed class UnlockHankoCommand : CatalogCommand<HankoData>
{
    [Authored] private HankoDataList _hankoList = null!;
    [Authored] private HankoSavedDataHolder _hankoSavedData = null!;

    public override string Help =>
        "Unlock a given hanko.\n"
        + $"Ex: {CommandWord} key.\n"
        + $"Using {CommandWord} all unlock all the hanko of the game.\n"
        + $"To check the list of hanko do: {CommandWord} {ListArg}\n";

    protected override IEnumerable<HankoData> All => _hankoList.Value;

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("hanko", All.Select(static hanko => hanko.Key));

    /// <summary>
    /// The first hanko with exactly this key is taken, and the case matters; null means that there
    /// is none.
    /// </summary>
    protected override HankoData? Find(string key) => All.FirstOrDefault(hanko => hanko.Key == key);

    protected override void Apply(HankoData element, string[] args) => _hankoSavedData.Unlock(element, save: true);
}
