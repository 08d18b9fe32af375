using Tools;

/// <summary>All tips in the language of the game.</summary>
public sealed class TipsDictionary : GameTextDictionaryVariable
{
    public const string DefaultTipKey = "1";

    /// <summary>The prefecture number for which only the default tip is shown.</summary>
    private const int NoTipsPrefecture = -2;

    public Tip GetDefault() => Get<Tip>(DefaultTipKey)!;

    /// <summary>A random tip that fits the player's progress, or the default tip if none does.</summary>
    public Tip GetRandomTip(int currentPrefecture, int maxPrefecture, int maxGroup)
    {
        if (currentPrefecture == NoTipsPrefecture)
            return GetDefault();

        var tips = GetValues<Tip>().Where(tip => tip.Key != DefaultTipKey && FilterTip(tip, currentPrefecture, maxPrefecture, maxGroup)).ToList();
        return tips.PickOneRandomElement() ?? GetDefault();
    }

    private static bool FilterTip(Tip tip, int currentPrefecture, int maxPrefecture, int maxGroup) =>
        (!tip.OnlyInPrefecture || tip.Prefecture == currentPrefecture)
        && tip.Prefecture <= maxPrefecture
        && (tip.Prefecture != currentPrefecture || tip.Group <= maxGroup);
}
