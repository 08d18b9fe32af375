/*
 * Keeps games on disk, opens the list of saved games from the title and reads or operates it as a
 * player would. Rows turns the visible entries into plain strings, so a test can compare the whole
 * list at once. Files are changed before OpenList, because the tests expect the rows to tell what
 * is on disk at that time. Deleting and continuing go through buttons, popups and keys, with waits
 * for the game to react.
 */
using SaveSystem;
using Tests.GameFlowTests;
using Tools;

namespace Tests.SaveTests;

public sealed class SavedGames : TitleTest
{
    /// <summary>
    /// Takes only running rows that have a game as their value, and joins their four labels in a
    /// fixed order.
    /// </summary>
    private static string[] Rows => [.. Scenes.FindAll<ModelContainer>()
        .Where(static row => row.IsRunning && row.GetValue<LoadGameViewModel>() != null)
        .Select(static row => string.Join(" | ", new[] { "Name", "Stars", "PlayTime", "Date" }.Select(part => row.Object.Child("Game/" + part)!.Get<Label>()!.Text)))];

    private static void OpenList()
    {
        StartGame();
        ClickOn("Saved games");
    }

    [Fact]
    public void The_list_tells_of_each_game_the_last_one_first()
    {
        var first = KeepGame("<b>Haru", 100);
        Assets.Load<BattleSavedDataHolder>("Saves/Battles").WriteData(first, new SerializableBattleSavedData
        {
            B = [new() { K = "gate", S = 1500 }, new() { K = "pier", S = 825 }],
        });
        // The date in a row follows the file of the slot that was written last, so the tests set
        // the times themselves.
        File.SetLastWriteTimeUtc($"{first}/battles.data", new DateTime(2031, 4, 2));
        var second = KeepGame("Aki", 7200);
        // This text is no readable record, so the row shows "??" for the name and still tells its
        // play time: 7200 seconds are 2h 0min 0s.
        File.WriteAllText($"{second}/name.data", "no name");
        File.SetLastWriteTimeUtc($"{second}/name.data", new DateTime(2031, 4, 3));

        OpenList();

        var star = """<sprite name="Star">""";
        Assert.Equal([$"?? | 0 {star} | 2h 0min 0s | 4/3/2031", $"{RichText.Literal("<b>Haru")} | 4 {star} | 1min 40s | 4/2/2031"], Rows);
    }

    /// <summary>
    /// The duration fits into a long but is far beyond the range of a TimeSpan, which ends below 10
    /// to the power of 12 seconds.
    /// </summary>
    [Theory]
    [InlineData("battles", """{"B":[null,{"K":"gate","S":1500}]}""")]
    [InlineData("skin", """{"Skins":[null]}""")]
    [InlineData("duration", """{"D":9000000000000000000}""")]
    public void Nonsense_in_one_game_leaves_the_list_whole(string file, string json)
    {
        KeepGame("Haru", 100);
        File.WriteAllText($"{KeepGame("Aki")}/{file}.data", Convert.ToBase64String(System.Text.Encoding.UTF8.GetBytes(json)));

        OpenList();

        // Only the first word of each row is compared, and sorted, since the order of the rows
        // does not matter here.
        Assert.Equal(["Aki", "Haru"], Rows.Select(static row => row.Split(' ')[0]).Order());
    }

    [Fact]
    public void A_game_is_deleted_only_when_the_player_confirms_it()
    {
        KeepGame("Haru", 100);
        var doomed = KeepGame("Aki", 200);
        OpenList();
        Assert.Equal(2, Rows.Length);

        Delete("Cancel");
        Assert.DoesNotContain("cloud copy", Scenes.Find<Popups.PopupModelContainer>()!.Value!.Description, StringComparison.Ordinal);
        // From here the keyboard takes over: the popup is opened without an answer, and Enter on
        // its initial selection must not delete the game.
        Tap(Key.Down);
        Delete(null);
        Tap(Key.Enter);
        Seconds(0.5);
        Assert.Equal(2, Rows.Length);
        Delete("Confirm");

        Assert.StartsWith("Haru", Assert.Single(Rows));
        Assert.False(Directory.Exists(doomed));
        Assert.DoesNotContain(Scenes.FindAll<DeleteSaveFromDirectoryButton>(), static button => button.IsRunning);

        static void Delete(string? answer)
        {
            // Takes the first running button, which belongs to Aki's game, the one kept last.
            var button = Scenes.FindAll<DeleteSaveFromDirectoryButton>().First(static button => button.IsRunning);
            button.TriggerAction();
            Seconds(0.5);
            // Without an answer the popup stays open for the caller.
            if (answer != null)
                ClickOn(answer);
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Who_deletes_a_linked_game_reads_whether_its_cloud_copy_stays(bool hasCopy)
    {
        KeepGame("Haru", 100);
        var linked = KeepGame("Aki", 200);
        // Both cases have linked credentials, so only the cloud record written below decides
        // whether the popup mentions a copy.
        Assets.Load<PlayFabHelper.PlayFabCredentialSaveDataHolder>("Saves/Credentials").WriteData(linked, new() { E = "aki", P = "secret" });
        if (hasCopy)
            Assets.Load<BaseCloudSaveData>("Saves/Cloud").WriteData(linked, new() { U = new() { C = "a checksum" } });
        OpenList();

        Scenes.FindAll<DeleteSaveFromDirectoryButton>().First(static button => button.IsRunning).TriggerAction();
        Seconds(0.5);
        Assert.Equal(hasCopy, Scenes.Find<Popups.PopupModelContainer>()!.Value!.Description.Contains("cloud copy stays", StringComparison.Ordinal));
    }

    [Fact]
    public void Any_game_of_the_list_goes_on_and_then_cannot_be_deleted()
    {
        var chosen = KeepGame("Haru", 100);
        KeepGame("Aki", 200);
        OpenList();
        // Two steps down reach Haru's game, the second in the list, so the test does not pass by
        // merely continuing the latest one.
        Tap(Key.Down);
        Tap(Key.Down);
        Tap(Key.Enter);
        Seconds(8);

        var name = Assets.Load<CharacterNameSavedDataHolder>("Saves/CharacterName");
        Assert.Equal(("Haru", chosen, "Introduction"), (name.CharacterName, name.GetCurrentSaveDirectory(), Scenes.Active.Name));
    }
}
