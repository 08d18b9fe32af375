/*
 * Runs console commands on two kept games and checks each error code together with the name that
 * is then loaded or stored. It is one long scenario: each step starts from the slot that the step
 * before left loaded, so the order matters.
 */
using DevConsole;
using SaveSystem;
using Tests.GameFlowTests;

namespace Tests.SaveTests;

public sealed class SaveCommands : TitleTest
{
    private static CharacterNameSavedDataHolder Name => Assets.Load<CharacterNameSavedDataHolder>("Saves/CharacterName");

    [Fact]
    public void List_load_rename_and_begin_slots()
    {
        // Aki is kept last but listed as number 0, which is why LoadSave with 0 loads that game.
        var (haru, _) = (KeepGame("Haru", 100), KeepGame("Aki", 7));
        StartGame();
        var log = "";
        void Hear(LogLevel level, string line) => log += line;
        Log.Written += Hear;
        var listed = Run("LoadSave", "-list");
        Log.Written -= Hear;

        Assert.Equal(ErrorCodes.OK, listed);
        Assert.Contains($"Save folders in {SaveManager.DefaultSaveDirectory}\n0: /37\n{{\"N\":\"Aki\"}}\n\n{{\"D\":7}}\n\n1: /4100\n", log, StringComparison.Ordinal);

        Assert.Equal((ErrorCodes.OK, "Aki"), (Run("LoadSave", "0"), Name.CharacterName));
        // Two games make 2 the first number out of range. A refused argument must leave the loaded
        // game as it is.
        foreach (var wrong in (string[])["2", "-1", "nowhere", ""])
            Assert.Equal((ErrorCodes.WrongArgument, "Aki"), (Run("LoadSave", wrong), Name.CharacterName));
        Assert.Equal((ErrorCodes.OK, "Haru"), (Run("LoadSave", haru), Name.CharacterName));

        Assert.Equal(ErrorCodes.MissingArgument, Run("PlayerName"));
        Assert.Equal((ErrorCodes.OK, "Haru Mori"), (Run("PlayerName", "Haru Mori"), Name.ReadName(haru, null)));

        Assert.Equal((ErrorCodes.OK, 3), (Run("NewGame"), SaveManager.Instance.GetSaveSlotNumber()));
        Assert.Equal(Name.DefaultName, Name.CharacterName);
    }

    private static int Run(string command, params string[] args)
    {
        var result = Assets.Load<ConsoleCommand>("Commands/" + command).Process(args);
        // Lets a load that the command began finish before the caller reads the name, which stands
        // after Run in its tuples.
        Seconds(8);
        return result;
    }
}
