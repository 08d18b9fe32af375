using System.Globalization;
using DevConsole;
using Tools;

public sealed class StartBattleCommand : ConsoleCommand
{
    [Authored] private BattleDataList _gameBattles = null!;
    [Authored] private BattleSavedDataHolder _battleSaveData = null!;

    public override string Help =>
        $"{CommandWord} BattleKey => To start a battle by indicating the battle tag.\n"
        + $"{CommandWord} -list => Display the list of all the battle tags\n"
        + $"{CommandWord} random => Start a random battle.\n"
        + $"{CommandWord} BattleKey WantedScore => Win a battle with the given score.\n"
        + $"{CommandWord} all WantedScore => Win all battles with the given score.\n"
        + $"{CommandWord} random WantedScore => Win a random battle with the given score.";

    public override int Process(string[] args)
    {
        if (args is not [var key, ..])
            return ErrorCodes.MissingArgument;
        if (key == "-list")
            return WriteList("battles", _gameBattles.Value.Select(static battle => battle.Key));

        int? score = args.Length > 1 && int.TryParse(args[1], CultureInfo.InvariantCulture, out var number) ? number : null;
        if (key == "all")
            return score is { } all ? Win(_gameBattles.Value, all) : ErrorCodes.WrongArgument;

        var battle = key == "random" ? _gameBattles.Value.PickNRandomElements(1)?.FirstOrDefault() : Array.Find(_gameBattles.Value, battle => battle.Key == key);
        if (battle == null)
            return ErrorCodes.WrongArgument;
        if (score is { } best)
            return Win([battle], best);

        // Only world scenes have a BattleManager.
        if (Scenes.Find<BattleManager>() is not { } manager)
            return ErrorCodes.Error;

        manager.StartBattle(battle);
        return ErrorCodes.OK;
    }

    private int Win(BattleData[] battles, int score)
    {
        var firstWins = Array.FindAll(battles, battle => !_battleSaveData.HasWonBattle(battle));
        foreach (var battle in battles)
            _battleSaveData.SaveBattleScore(battle.Key, score, save: false);
        _battleSaveData.Save();

        // The story of the open scene listens for finished battles, not for scores.
        foreach (var battle in firstWins)
            BattleEvents.Instance.BattleFinished(won: true, battle);
        return ErrorCodes.OK;
    }
}
