/*
 * Builds small scenes around holders of the test slot and checks what their views show. The first
 * test follows the save sign through time; the second writes the slot's files, loads their holders
 * and only then opens the scene, so that the texts find their values when they start.
 */
using SaveSystem;
using Tests.SaveSystemTests;

namespace Tests.SaveTests;

/// <summary>What the player sees of the loaded slot.</summary>
public sealed class SaveFeedback : SaveTest
{
    [Fact]
    public void A_sign_appears_for_a_moment_at_each_save_that_counts()
    {
        var shown = Notes();
        var silent = Notes("Silent", """ "displaySaveFeedback": false """);
        shown.Load(Slot);
        silent.Load(Slot);
        // Both holders are on the list that the indicator watches, so only displaySaveFeedback can
        // keep the sign hidden for the silent one.
        Write("Saves/All.json", """{ "type": "SaveDataList", "value": ["Saves/Notes", "Saves/Silent"] }""");
        var sign = OpenScene("""
            { "name": "Sign", "rect": {}, "SaveIndicatorView": { "content": "#Icon", "image": "#Icon", "saveList": "Saves/All" },
              "children": [ { "name": "Icon", "active": false, "rect": {}, "Image": {} } ] }
            """).Roots[0].Child("Icon")!;
        Frames();

        silent.Save();
        Assert.False(sign.ActiveSelf);
        shown.Save();
        shown.Save();
        // After 0.5 seconds the sign is still fully opaque, and after 1.1 seconds in all it is
        // gone. Two saves in a row must not make it stay longer.
        Seconds(0.5);
        Assert.Equal((true, 255), (sign.ActiveSelf, sign.Get<Image>()!.Color.A));
        Seconds(0.6);
        Assert.False(sign.ActiveSelf);
    }

    /// <summary>
    /// Two days in a row give 2. The gap before 20310404 starts the count again at 1, and the best
    /// run of 2 is then added in brackets.
    /// </summary>
    [Theory]
    [InlineData("20310401 20310402", "2")]
    [InlineData("20310401 20310402 20310404", "1 (most: 2)")]
    public void Texts_tell_of_the_slot(string days, string expected)
    {
        Write("Days.json", """{ "type": "DailyPlaySessionsSavedDataHolder", "saveFileName": "days", "isCrypted": false }""");
        Write("Name.json", """{ "type": "CharacterNameSavedDataHolder", "saveFileName": "name", "isCrypted": false }""");
        Write("Player.json", """{ "type": "PlayerIdSavedData", "saveFileName": "player", "isCrypted": false }""");
        WriteInSlot("days.data", $$"""{"D":[{{string.Join(',', days.Split(' ').Select(day => $$"""{"D":"{{day}}","S":5}"""))}}]}""");
        WriteInSlot("name.data", """{"N":"<b>Aki"}""");
        WriteInSlot("player.data", """{"I":"a1"}""");
        foreach (var holder in (string[])["Days", "Name", "Player"])
            Assets.Load<BasicSaveData>(holder).Load(Slot);

        var texts = OpenScene("""
            { "name": "Days", "rect": {}, "Label": {}, "ConsecutiveDaysPlayedText": { "maxLocalization": { "key": "most" }, "playedSessionData": "Days" } },
            { "name": "Name", "rect": {}, "Label": {}, "PlayerNameTextView": { "characterName": "Name" } },
            { "name": "Player", "rect": {}, "Label": {}, "PlayerIdText": { "savedData": "Player", "textWithValue": { "key": "id #VALUE" } } }
            """).Roots.Select(static text => text.Get<Label>()!.Text);

        // The name contains a tag, which must appear as literal text instead of making the label
        // bold.
        Assert.Equal([expected, RichText.Literal("<b>Aki"), "id a1"], texts);
    }
}
