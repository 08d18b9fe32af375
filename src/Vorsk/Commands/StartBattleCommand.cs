/*
 * Starts a battle from the console or, when a score follows the key, records it as won without a
 * fight. GetScore decides between the two wherever it matters: whether the command is possible,
 * whether "all" is accepted, and what Apply does. A fight needs a BattleManager in the open
 * scenes, while a recorded win only writes the save data and may raise the event of a finished
 * battle.
 */
using System.Globalization;
using DevConsole;
using Tools;

public sealed class StartBattleCommand : CatalogCommand<BattleData>
{
    private const string RandomArg = "random";

    [Authored] private BattleDataList _gameBattles = null!;
    [Authored] private BattleSavedDataHolder _battleSaveData = null!;

    public override string Help =>
        $"{CommandWord} BattleKey => To start a battle by indicating the battle tag.\n"
        + $"{CommandWord} {ListArg} => Display the list of all the battle tags\n"
        + $"{CommandWord} {RandomArg} => Start a random battle.\n"
        + $"{CommandWord} BattleKey WantedScore => Win a battle with the given score.\n"
        + $"{CommandWord} {AllArg} WantedScore => Win all battles with the given score.\n"
        + $"{CommandWord} {RandomArg} WantedScore => Win a random battle with the given score.";

    protected override IEnumerable<BattleData> All => _gameBattles.Value;

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("battles", All.Select(static battle => battle.Key));

    /// <summary>
    /// The word "random" is resolved here, so each lookup may pick another battle; an empty pick
    /// gives null, like an unknown key.
    /// </summary>
    protected override BattleData? Find(string key) =>
        key == RandomArg ? _gameBattles.Value.PickNRandomElements(1)?.FirstOrDefault() : All.FirstOrDefault(battle => battle.Key == key);

    /// <summary>A battle is fought only in the world, whose scenes have a manager for it.</summary>
    protected override bool IsPossible(string[] args) => GetScore(args) != null || Scenes.Find<BattleManager>() != null;

    /// <summary>
    /// Several battles can be won in one go but not fought in one go, so "all" needs a score.
    /// </summary>
    protected override bool Accepts(string[] args) => args[0] != AllArg || GetScore(args) != null;

    protected override void Apply(BattleData element, string[] args)
    {
        if (GetScore(args) is { } score)
            Win(element, score);
        else
            Scenes.Find<BattleManager>()!.StartBattle(element);
    }

    /// <summary>
    /// The score is the second argument and must be a whole number: "key 500" gives 500. A missing
    /// or unreadable one, such as "12.5", gives null, and the command is then taken as a request to
    /// fight.
    /// </summary>
    private static int? GetScore(string[] args) => args.Length > 1 && int.TryParse(args[1], CultureInfo.InvariantCulture, out var score) ? score : null;

    private void Win(BattleData battle, int score)
    {
        // This has to be read before the score is saved, because saving can change the answer.
        var isFirstWin = !_battleSaveData.HasWonBattle(battle);
        _battleSaveData.SaveBattleScore(battle.Key, score, save: true);

        // The story of the open scene listens for finished battles, not for scores.
        if (isFirstWin)
            BattleEvents.Instance.BattleFinished(won: true, battle);
    }
}
