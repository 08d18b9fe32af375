/// <summary>Adds more decoy kana to the keyboard in later battles.</summary>
public sealed class BattleVirtualKanaKeyboardKeysInitialiser : VirtualKanaKeyboardKeysInitialiser
{
    /// <summary>
    /// The number of decoy kana that a battle adds from each weight on. A battle's weight is 100 × (prefecture + 1) + group.
    /// </summary>
    private static readonly (int Weight, int Kana)[] Steps =
        [(315, 99), (310, 9), (305, 8), (300, 7), (220, 6), (215, 5), (210, 4), (205, 3), (200, 2), (100, 1)];

    private BattleDataContainer _battleData = null!;

    public static int GetWeight(int prefecture, int group) => group + prefecture * 100 + 100;

    public static int GetAdditionalWords(int weight) => Array.Find(Steps, step => weight >= step.Weight).Kana;

    public override int GetNumberOfOptionalKeys()
    {
        var battle = _battleData.BattleData;
        return GetAdditionalWords(GetWeight(battle.Prefecture, battle.GroupMax)) + InitAdditionalKeys;
    }

    protected override void OnCreated() => _battleData = this.GetAbove<BattleDataContainer>()!;
}
