/*
 * Checks which line three people choose from what the player has found, wears or has unlocked. The
 * constructor writes all data as JSON and then opens a scene with the three of them, and the test
 * changes the saved data step by step and reads Lines after each step. The selectors look at the
 * data anew whenever they are asked, so the scene is not opened again in between.
 */
using CharacterSkins;
using Dialogue;
using Secrets;
using Tests.EngineTests.Content;

namespace Tests.RPG2DTests;

/// <summary>A guard speaks of secrets, a tailor of clothes that are worn, a judge of clothes that were earned.</summary>
public sealed class LinesForWhatPlayersHave : ContentTest
{
    private readonly Scene _scene;

    public LinesForWhatPlayersHave()
    {
        // The nodes are told apart by their names, which come from the file names, so Lines can
        // show the chosen one directly.
        foreach (var line in (string[])["None", "Some", "Both"])
            Write($"{line}.json", $$"""{ "type": "DialogueNodeData", "texts": [{ "key": "{{line}}" }] }""");
        foreach (var slot in (string[])["Head", "Feet"])
            Write($"{slot}.json", $$"""{ "type": "BodyElement", "key": "{{slot}}", "gameText": { "key": "{{slot}}" } }""");
        Write("Hat.json", """{ "type": "SkinElementData", "key": "hat", "bodyElement": "Head" }""");
        Write("Shoes.json", """{ "type": "SkinElementData", "key": "shoes", "bodyElement": "Feet" }""");
        Write("Nothing.json", """{ "type": "SkinCollectionDataHolder", "value": [] }""");
        Write("Things.json", """{ "type": "SkinCollectionDataHolder", "value": ["Hat", "Shoes"] }""");
        Write("Rows.json", """{ "type": "BodyElementsCategories", "value": [{ "bodyElements": ["Head"] }, { "bodyElements": ["Feet"] }] }""");
        // No skin is a default one, and both can be unlocked. Without this the judge could find
        // clothes that nobody earned.
        Write("Available.json", """
            { "type": "AvailableSkinsRuntimeData", "defaultSkins": "Nothing", "unlockableSkins": "Things", "allSkinsCollection": "Things", "categories": "Rows" }
            """);
        Write("Look.json", """{ "type": "SkinSavedDataHolder", "saveFileName": "look", "availableSkins": "Available" }""");
        Write("New.json", """{ "type": "SkinBadgesSavedDataHolder", "saveFileName": "new" }""");
        Write("Earned.json", """{ "type": "SkinsUnlockedSavedDataHolder", "saveFileName": "earned", "badges": "New", "availableSkins": "Available" }""");
        Write("Cave.json", """{ "type": "SecretData", "key": "cave" }""");
        Write("Found.json", """{ "type": "SecretsSavedDataHolder", "saveFileName": "found" }""");
        // Shared by tailor and judge, so that "wearing" is the one difference between them. The
        // entry that asks for all skins has to come first: the second fits as soon as one of them
        // is there, and the first fitting entry wins.
        const string Clothes = """
            "defaultDialogue": "None", "skinSavedData": "Look", "unlockedSkinData": "Earned",
            "dialogues": [{ "skins": ["Hat", "Shoes"], "all": true, "dialogue": "Both" }, { "skins": ["Hat", "Shoes"], "dialogue": "Some" }]
            """;
        _scene = OpenScene($$"""
            {
              "name": "Guard", "DialogueBasedOnSecretUnlockedSelector": {
                "defaultDialogue": "None", "secretSavedData": "Found", "dialoguesBasedOnSecret": [{ "secret": "Cave", "dialogue": "Some" }]
              }
            },
            { "name": "Tailor", "DialogueBasedOnSkinSelector": { {{Clothes}} } },
            { "name": "Judge", "DialogueBasedOnSkinSelector": { "wearing": false, {{Clothes}} } }
            """);
    }

    /// <summary>
    /// One name per person in the order of the scene: guard, tailor, judge.
    /// </summary>
    private string Lines => string.Join(" ", _scene.Roots.Select(person => person.Get<IDialogueSelector>()!.GetDialogue()!.Name));

    [Fact]
    public void The_first_line_that_fits_is_said()
    {
        Assert.Equal("None None None", Lines);
        // With save: false here and below, the change is made without asking for a save, and the
        // selectors have to see it all the same.
        Assets.Load<SecretsSavedDataHolder>("Found").UnlockSecret("cave", save: false);
        Assert.Equal("Some None None", Lines);

        var (hat, shoes) = (Assets.Load<SkinElementData>("Hat"), Assets.Load<SkinElementData>("Shoes"));
        var look = new CharacterSkin();
        look.AddSkin(hat, Color.White);
        Assets.Load<SkinSavedDataHolder>("Look").SetSkin(look, save: false);
        // One of two skins is worn, which is enough for the tailor's second entry but not for the
        // one with "all". The judge is not moved, since wearing a hat does not mean that it was
        // unlocked.
        Assert.Equal("Some Some None", Lines);

        var earned = Assets.Load<SkinsUnlockedSavedDataHolder>("Earned");
        earned.UnlockSkinElement(hat, save: false);
        earned.UnlockSkinElement(shoes, save: false);
        // Both skins are unlocked now, so the judge reaches the first entry. The tailor stays at
        // "Some", because the shoes are still not worn.
        Assert.Equal("Some Some Both", Lines);
        // Unlocking also marks the skins as new in the holder that Earned names as its badges, in
        // the order of unlocking.
        Assert.Equal(["hat", "shoes"], Assets.Load<SkinBadgesSavedDataHolder>("New").Badges);
    }
}
