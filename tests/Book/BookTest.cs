using Tests.MinigameTests;
using Tools;

namespace Tests.BookTests;

/// <summary>A game in the garden, with helpers that unlock what a test needs.</summary>
public abstract class BookTest : GardenTest
{
    protected BookTest() => Unlock("dictionary");

    protected static WordsSavedDataHolder Words => Assets.Load<WordsSavedDataHolder>("Saves/Words");

    protected static DictionaryEntry[] AllWords => [.. Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues().Where(static word => !word.IsNotInLesson)];

    protected static DictionaryEntry Word(string written) => AllWords.First(word => word.DictionaryFormWord.Word == written);

    protected static void Learn(params string[] written) => Learn(written.Select(Word));

    protected static void Learn(IEnumerable<DictionaryEntry> words)
    {
        foreach (var word in words)
        {
            Words.UnlockWord(word.Key, save: false);
            Reviews.AddNewWord(word.Key, save: false);
        }
    }

    /// <summary>The plain texts of all active views of a kind.</summary>
    protected static string[] Shown<T>() where T : Component => [.. Scenes.FindAll<T>().Select(static view => view.GetBelow<Label>()!.Text.WithoutBBCode())];

    /// <summary>The active widget whose path has this ending.</summary>
    protected static Selectable At(string path) =>
        Scenes.FindAll<Selectable>().Last(widget => widget.Object.Path().EndsWith("/" + path, StringComparison.Ordinal));

    protected static void Click(Component at)
    {
        var point = at.Rect.GetRealCenterWorldPosition();
        Click(point.X, point.Y);
        Seconds(0.3);
    }

    protected static void Click(string path) => Click(At(path));
}
