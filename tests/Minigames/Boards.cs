using Tools;
using VelmiraKanji;
using VelmiraKanji.Views;
using Zephrin;

namespace Tests.MinigameTests;

/// <summary>What somebody who knows all kana sees in Zephrin's game.</summary>
public static class ZephrinField
{
    public static IReadOnlyList<KunaiHandler> Kunai => Assets.Load<KunaiCollectionReactiveDataHolder>("Minigames/Zephrin/Kunai").Value;

    /// <summary>What to type for the kunai nearest to the limit; empty when there is none.</summary>
    public static string NextAnswer => Kunai.Where(static kunai => !kunai.IsTargeted).MinBy(static kunai => kunai.Transform.Position.X)?.Romanji switch
    {
        null => "",
        "n" when Kunai.Any(static kunai => kunai.Romanji is ['n', _, ..]) => "nn",
        var romaji => romaji,
    };
}

/// <summary>What somebody who knows all words sees on Velmira's table.</summary>
public static class CardTable
{
    public const string Suki = "K00111";

    public static List<Button> Places => [.. Scenes.FindAll<KanjiNoteDragHandler>().Select(static card => card.Get<Button>()!)];

    public static List<Button> Cards => Places.FindAll(static card => NoteOf(card) is not EmptyNote);

    public static Button Bin => Scenes.Find<GarbageModelSetter>()!.Get<Button>()!;

    public static IKanjiNote NoteOf(Button card) => card.GetModel<IKanjiNote>()!;

    /// <summary>Intruders go first, which gives a bonus.</summary>
    public static (Button Card, Button Target) FindRightMove()
    {
        if (Cards.Find(static card => NoteOf(card).IsIntruder()) is { } intruder)
            return (intruder, Bin);

        var word = Cards.GroupBy(static card => NoteOf(card).Key).First(static word => word.Count() > 1).ToArray();
        return (word[0], word[1]);
    }
}
