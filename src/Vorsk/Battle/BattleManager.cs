/*
 * Opens the battle screen and passes the battle on to the BattleDataContainer, which holds the
 * running state.
 */
using Tools;
using UIFlow;

/// <summary>Starts battles.</summary>
public sealed class BattleManager : Singleton<BattleManager>
{
    [Authored] private UIScreen _battleScreen = null!;

    private BattleDataContainer _data = null!;

    /// <summary>Does nothing while another battle is running.</summary>
    public void StartBattle(BattleData battleData)
    {
        // The container refuses a second battle too, but without this check the screen would
        // already have been opened.
        if (_data.IsRunning)
            return;

        _battleScreen.Open();
        _data.StartBattle(battleData, _battleScreen);
    }

    protected override void OnRegistered() => _data = this.Get<BattleDataContainer>()!;
}
