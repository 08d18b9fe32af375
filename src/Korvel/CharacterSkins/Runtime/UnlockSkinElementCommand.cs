/*
 * Lets the developer console unlock one skin element by key, or all of them, through the same
 * method that other unlocks use, so the event, the badge and the available list follow as well.
 */
using DevConsole;

namespace CharacterSkins;

public sealed class UnlockSkinElementCommand : CatalogCommand<SkinElementData>
{
    [Authored] private SkinCollectionDataHolder _unlockableSkins = null!;
    [Authored] private SkinsUnlockedSavedDataHolder _unlockedSkins = null!;

    public override string Help => $"""
        Unlock a given skin element.
        Ex: {CommandWord} key.
        Using {CommandWord} {AllArg} unlock all the skins of the game.
        To check the list of skins do: {CommandWord} {ListArg}

        """;

    protected override IEnumerable<SkinElementData> All => _unlockableSkins.Value;

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("skins", All.Select(static element => element.Key));

    protected override SkinElementData? Find(string key) => _unlockableSkins.GetSkinElement(key);

    /// <summary>
    /// Saves once per newly unlocked element; one that is already unlocked is skipped without a
    /// save.
    /// </summary>
    protected override void Apply(SkinElementData element, string[] args) => _unlockedSkins.UnlockSkinElement(element, save: true);
}
