/// <summary>Saves the score of a won battle before its result is published.</summary>
public sealed class BattleResultSaver : TestResultSaver
{
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;

    private BattleDataContainer _battleData = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        _battleData = this.Get<BattleDataContainer>()!;
    }

    protected override void OnTestFinished(LanguageTest? test)
    {
        if (test == null)
            return;

        // HasWonBattle only asks whether an entry exists, so saving a score of 0 would mark a lost
        // battle as won.
        if (test is BattleTest battleTest && battleTest.GetScore() is > 0 and var score)
            _battleSavedData.SaveBattleScore(_battleData.BattleData.Key, score, save: true);
        // Runs last, so the base class acts when the new best score is already stored.
        base.OnTestFinished(test);
    }
}
