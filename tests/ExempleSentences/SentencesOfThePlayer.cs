/*
 * Checks against the game's real dictionary when a sentence counts as unlocked: through its own
 * word, through a completed lesson, or through a prefecture and group given by the caller. The
 * constructor initialises the sentences and loads the lesson and word saves from a slot, which
 * starts without progress. Complete finishes the lesson of a word and loads the saves again, so
 * the checks after it see what was stored.
 */
namespace Tests.ExempleSentencesTests;

/// <summary>Sentences open with the words and lessons of the game's own course.</summary>
public sealed class SentencesOfThePlayer : GameTest
{
    private const string Eat = "K00040", Udon = "K00038", Morning = "K00077";

    public SentencesOfThePlayer()
    {
        Sentences.Init();
        Load();
    }

    private static ExempleSentencesDictionary Sentences => Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences");

    private static LessonsSavedDataHolder Lessons => Assets.Load<LessonsSavedDataHolder>("Saves/Lessons");

    private static WordsSavedDataHolder Words => Assets.Load<WordsSavedDataHolder>("Saves/Words");

    private static JapaneseWordDictionary Dictionary => Assets.Load<JapaneseWordDictionary>("Text/Words");

    [Fact]
    public void Open_with_their_word_or_their_lesson()
    {
        Assert.Empty(Sentences.GetUnlockedExempleSentences());
        var main = Sentences.GetMainExempleSentence(Eat)!;
        // Without any progress the main sentence is already open to its own word, though the
        // general list above is empty and a request for another word doesn't give it.
        Assert.Equal([main], Sentences.GetExempleSentences(Eat, onlyUnlocked: true)!);
        Assert.DoesNotContain(main, Sentences.GetExempleSentences(Udon, onlyUnlocked: true)!);

        Complete(Dictionary.Get(Eat)!);

        Assert.Contains(main, Sentences.GetUnlockedExempleSentences());
        Assert.True(Words.IsDiscovered(Eat) && !Words.IsDiscovered(Morning));
        // Takes a sentence that needs more than its word, to show that completing the lesson of
        // the word doesn't open it.
        var late = Sentences.GetExempleSentences(Eat, onlyUnlocked: false)!.First(sentence => !sentence.IsUnlockedByDefault);
        Assert.False(Sentences.IsSentenceUnlocked(late));
    }

    [Fact]
    public void Show_the_word_in_the_form_that_is_asked_for()
    {
        var eat = Dictionary.Get(Eat)!;
        var negative = Assets.Load<JapaneseWordsDictionaries>("Dictionary/All").Get("V0002cv", 'v')!;

        var found = Sentences.GetExempleSentences(Eat, onlyUnlocked: false, negative)!;

        Assert.NotEmpty(found);
        Assert.All(found, sentence => Assert.Contains("食べません", sentence.Sentence.ToString()));
        // The word is asked for in its dictionary form, and the sentence gives back the very entry
        // of the negative form that it contains.
        Assert.Same(negative, found[0].ExtractWordFromSentence(eat, Assets.Load<JapaneseWordsDictionaries>("Dictionary/All")));
        // The main sentence is open in this slot, but it doesn't pass the filter for the negative
        // form, so nothing is left to pick from.
        Assert.Null(Sentences.GetRandomExempleSentence(Eat, onlyUnlocked: true, negative));
        Assert.Equal(Sentences.GetMainExempleSentence(Eat), Sentences.GetExempleSentences(Eat, false)!.PickOneExempleSentence(eat, pickOnlyMain: true));
    }

    [Fact]
    public void For_a_battle_depend_on_the_place_alone()
    {
        var eat = Dictionary.Get(Eat)!;
        var main = Sentences.GetMainExempleSentence(Eat)!;

        // No lesson is completed in this test, so the prefecture and group passed in are all that
        // can open the sentence. One group earlier it is still closed.
        Assert.Contains(main, Sentences.GetUnlockedExempleSentences(eat.Prefecture, eat.Group));
        Assert.DoesNotContain(main, Sentences.GetUnlockedExempleSentences(eat.Prefecture, eat.Group - 1));
        // p1g2 opens at prefecture 1, group 2 and not yet at group 1. A text that names no place,
        // such as "gone", stays closed however far the player is.
        Assert.True(Sentences.IsSentenceUnlocked(main with { Unlock = "p1g2" }, 1, 2));
        Assert.False(Sentences.IsSentenceUnlocked(main with { Unlock = "p1g2" }, 1, 1));
        Assert.False(Sentences.IsSentenceUnlocked(main with { Unlock = "gone" }, 9, 9));
    }

    private static void Complete(DictionaryEntry entry)
    {
        // The lesson asset is named after the place of the word: prefecture 1 and group 2 give
        // Lessons/p1g2.
        Lessons.CompleteLesson(Assets.Load<WordLessonData>($"Lessons/p{entry.Prefecture}g{entry.Group}"), save: true);
        Load();
    }

    private static void Load()
    {
        Lessons.Load($"{Files.DataFolder}/slot");
        Words.Load($"{Files.DataFolder}/slot");
    }
}
