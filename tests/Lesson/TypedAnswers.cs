namespace Tests.LessonTests;

/// <summary>What learners type for a word on the screen of a lesson.</summary>
public sealed class TypedAnswers : GameTest
{
    public TypedAnswers()
    {
        Scenes.OpenOnTopNow("Scenes/Start");
        Frames(2);
        LessonManager.Instance.StartLesson(Assets.Load<LessonData>("Lessons/p1g1"));
        Seconds(3.5);
    }

    private static JapaneseWordDictionary Words => Assets.Load<JapaneseWordDictionary>("Text/Words");

    private static LessonDataContainer Run => LessonManager.Instance.Get<LessonDataContainer>()!;

    [Theory]
    [InlineData("七", "なな", "しち")]
    [InlineData("四", "よん", "し")]
    [InlineData("九", "きゅう", "く")]
    [InlineData("家", "いえ", "うち")]
    [InlineData("明日", "あした", "あす")]
    [InlineData("日本", "にほん", "にっぽん")]
    [InlineData("開きます", "あきます", "ひらきます")]
    public void Each_usual_reading_of_a_word_is_right(string word, string taught, string other)
    {
        var entry = Array.Find(Words.GetValues(), entry => entry.Word.Word == word)!;
        foreach (var device in (string[])["keyboard", "mouse"])
            foreach (var reading in (string[])[taught, other])
            {
                Ask(entry);
                var cells = Scenes.Find<VirtualKeyboardInputFieldLimitedCharactersSetter>()!.Object.Child("Field/Row/Cells")!;
                Assert.Equal(taught.Length, cells.Children.Count(static cell => cell.ActiveSelf));
                HandsWith(device).Write(reading);
                Assert.True(Run.CurrentExercice.Value!.IsFinished(), $"{reading} by {device}");
                Seconds(0.1);
            }
    }

    private static void Ask(DictionaryEntry word)
    {
        Run.SetExerciceSequence(new ExerciceSequence([new WriteEntryReadingExercice(word)]));
        Run.GoToNextExercice(isIntro: false);
        Run.ContinueLesson();
        Frames(3);
    }
}
