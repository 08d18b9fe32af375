using Tools;
using UIFlow;

/// <summary>Starts battles. A battle ends when its screen closes.</summary>
public sealed class BattleManager : Singleton<BattleManager>
{
    [Authored] private UIScreen _battleScreen = null!;

    private readonly SerialDisposable _screenStateDisposable = new();
    private BattleDataContainer _data = null!;

    /// <summary>Does nothing while another battle is running.</summary>
    public void StartBattle(BattleData battleData)
    {
        if (_data.IsRunning)
            return;

        _battleScreen.Open();
        _data.StartBattle(battleData, _battleScreen);
        _screenStateDisposable.Disposable = _battleScreen.IsInStack
            .Where(static isInStack => !isInStack)
            .Take(1)
            .Subscribe(_ => _data.FinishBattle());
    }

    protected override void OnRegistered()
    {
        _screenStateDisposable.AddTo(this);
        _data = this.Get<BattleDataContainer>()!;
    }
}
