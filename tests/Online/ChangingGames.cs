/*
 * Moves a player between saved games and checks which progress survives, first among games with
 * and without an account, then when a linked game is restored over an older copy on the same
 * device. Both tests act through the helpers inherited from OnlineTest and compare Progress and
 * the conflict flag only after WaitForScene has let a load finish. BeginGame sets up each game and
 * returns its slot, which the test later passes to LoadFromFullDirectory.
 */
using PlayFabHelper;
using SaveSystem;

namespace Tests.OnlineTests;

/// <summary>The player goes from one saved game to another, on a device that also knows games without an account.</summary>
public sealed class ChangingGames : OnlineTest
{
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void Each_game_loads_from_any_other_and_what_was_new_in_the_linked_one_is_in_the_cloud(bool isLeftLinked, bool isNextLinked)
    {
        var next = BeginGame("next", isNextLinked, "next@example.org");
        var left = BeginGame("left", isLeftLinked, Email, isFirst: false);

        // Written after BeginGame has linked the game, so if "left" is linked, only an upload made
        // later can bring this text to the laptop at the end.
        Progress = "left behind";
        SaveManager.Instance.LoadFromFullDirectory(next);
        WaitForScene();
        Assert.Equal(("next", next), (Progress, Slot));
        SaveManager.Instance.LoadFromFullDirectory(left);
        WaitForScene();
        Assert.Equal(("left behind", left, false), (Progress, Slot, Cloud.IsInConflict));
        Assert.Empty(Errors);

        if (isLeftLinked)
        {
            Restore("laptop");
            Assert.Equal("left behind", Progress);
        }
    }

    [Theory]
    [InlineData(false, "cloud")]
    [InlineData(true, "cloud")]
    [InlineData(true, "here")]
    public void Restoring_over_an_unlinked_copy_of_the_game_never_ends_in_the_old_one_unasked(bool hasProgress, string kept)
    {
        NewGame("home");
        Progress = "old";
        Link();
        Restore("laptop");
        Await(PlayFabManager.Instance.DeleteMasterPlayerObservable());
        // Without credentials the laptop holds an unlinked copy of a game that "home" links again
        // below.
        Credentials.ResetEmailAndPassword();
        if (hasProgress)
            Progress = "here";

        // The account is gone, but the same game is linked anew.
        Continue("home");
        Link();
        Progress = "cloud";
        Assert.True(Quit());

        Continue("laptop");
        OpenOnlineOptions();
        ClickOn("Restore");
        FillIn(Email, Password);
        WaitForScene();
        // An untouched "old" copy gives way silently, whereas "here" was written after the link
        // was lost, so the player has to choose.
        Assert.Equal(hasProgress, Cloud.IsInConflict);
        if (hasProgress)
        {
            ClickOn(kept == "here" ? "KeepLocal" : "KeepCloud");
            ClickOn("Replace");
            WaitForScene();
        }

        Assert.Equal((kept, Email, 1), (Progress, Credentials.Email, SaveManager.Instance.GetSaveSlotNumber()));
        Assert.True(Credentials.IsEmailLinked());
    }

    private string BeginGame(string progress, bool isLinked, string email, bool isFirst = true)
    {
        if (isFirst)
            NewGame("home");
        else
        {
            SaveManager.Instance.LoadFromFullDirectory(PrepareSlot());
            WaitForScene();
        }

        Progress = progress;
        if (isLinked)
            Link(email);
        return Slot;
    }
}
