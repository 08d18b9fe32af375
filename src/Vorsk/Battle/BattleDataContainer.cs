/// <summary>Holds the battle that the screen below it shows.</summary>
public sealed class BattleDataContainer : Component
{
    private readonly ReactiveValue<BattleData> _battleDataProp = new();

    public BattleData BattleData => _battleDataProp.Value;

    public ReadOnlyReactiveValue<BattleData> BattleDataProp => _battleDataProp;
}
