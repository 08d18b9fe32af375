/*
 * Looks for unlocked sentences that are taller than the room on their card, first on the lesson
 * card in each language, then on the card of a sample scene. Both checks go through FindTooLong,
 * which puts one sentence after another on the real card and returns the keys of those that
 * overflow, so a failure names them.
 */
using Localization;
using Tests.GameFlowTests;

namespace Tests.ExempleSentencesTests;

/// <summary>The cards that show one sentence with its meaning, in lessons and after a written answer.</summary>
public sealed class SentenceCards : TitleTest
{
    [Theory]
    [InlineData("en")]
    [InlineData("fr")]
    public void Every_sentence_fits_on_its_card(string language)
    {
        StartGame();
        LocalizationManager.Instance.SetLanguage(language);
        LessonManager.Instance.StartLesson(Assets.Load<LessonDataList>("Lessons/All").Value.OfType<WordLessonData>().First());
        Seconds(3.5);
        LessonManager.Instance.Get<LessonDataContainer>()!.ContinueLesson();
        Seconds(1);
        Assert.Empty(FindTooLong("Sentence"));

        Scenes.OpenOnTopNow("Scenes/Samples/Test");
        Seconds(0.2);
        Assert.Empty(FindTooLong("Example"));
    }

    private static List<string> FindTooLong(string name)
    {
        var card = Scenes.FindAll<ExempleSentenceDataContainer>(includeInactive: true).First(card => card.Object.Name == name);
        // Switches on the card and everything above it up to the root, since the search also finds
        // inactive cards.
        for (var at = card.Object; at != null; at = at.Parent)
            at.SetActive(true);
        var (room, tooLong) = (card.GetAllBelow<VerticalLayout>()[0], new List<string>());
        foreach (var sentence in Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences").GetUnlockedExempleSentences(8, 99))
        {
            card.SetValue(sentence);
            // The labels are measured only after the layout had frames to follow the new text.
            Frames(2);
            // One spacing is added to the label heights, and only an excess counts: 40 and 30 with
            // a spacing of 10 still fit into 80.
            if (room.GetAllBelow<Label>().Sum(static text => text.Rect.Size.Y) + room.Spacing > room.Rect.Size.Y)
                tooLong.Add(sentence.Key);
        }

        return tooLong;
    }
}
