/*
 * Plays the focus test screen as a learner would, with mouse, keyboard or gamepad. A test picks a
 * kind, presses entries in the list at the left and starts; the questions of the running test are
 * then compared with what was picked. PressInList returns the pressed widget, from whose parents
 * the chosen word or kanji is read, and TakeTwice plays the test and its repetition before it
 * returns to the screen. Other tests cover choices that can't start and picks that outlast the
 * screen.
 */
using Tests.SmartTestTests;

namespace Tests.FocusTestTests;

/// <summary>Focus tests, put together on their screen.</summary>
public sealed class ComposedFocusTests : LearnerTest
{
    private static FocusTestDataContainer Settings => Scenes.Find<FocusTestDataContainer>()!;

    [Theory, InlineData("mouse"), InlineData("keyboard"), InlineData("gamepad")]
    public void Each_kind_asks_what_was_chosen_and_can_be_taken_again(string device)
    {
        var hands = HandsWith(device);
        GameOptions.Instance.TestQuestionNumber.Value = 3;
        Learn(14);
        // The conjugation list needs unlocked forms, which learning words alone isn't relied on to
        // provide.
        foreach (var form in Assets.Load<UnlockableConjugationFormArrayData>("Conjugation/All").Value)
            Assets.Load<ConjugationSaveDataHolder>("Saves/ConjugationForms").Unlock(form, save: false);
        Seconds(40);
        Open("FocusTest");

        var word = PressInList<AddCurrentEntryToListButton>(hands, 2).GetAbove<DictionaryEntryDataContainer>()!.Value;
        TakeTwice(hands, static test => test is FocusVocabularyTest, question => Assert.Same(word, question.Topic));

        Choose(hands, "Kind", "Grammar");
        var point = PressInList<WordSelectionButton>(hands, 3).GetAbove<DictionaryEntryDataContainer>()!.Value;
        TakeTwice(hands, static test => test is FocusGrammarTest, question => Assert.Same(point, question.Topic));

        Choose(hands, "Kind", "Conjugation");
        PressInList<FocusTestConjugationFormSelectionToggle>(hands, 3);
        // One press must select exactly one target form, which is read from the settings and not
        // from the widget.
        var target = Assert.Single(Settings.DestinationConjugationForms).Form;
        TakeTwice(hands, static test => test is FocusConjugationTest, question => Assert.Same(target, ((IConjugationFormData)question).ConjugationFormData));

        Choose(hands, "Kind", "Kanji");
        var kanji = PressInList<AddCurrentKanjiToListButton>(hands, 1).GetAbove<KanjiModelReactiveDataContainer>()!.Value!.KanjiEntry.Kanji;
        // A kanji test asks for words, so the picked kanji is looked for inside the word of each
        // question.
        TakeTwice(hands, static test => test is FocusKanjiTest, question => Assert.Contains(kanji, ((DictionaryEntry)question.Topic).Word.Word));
        // Four kinds are taken twice, but the vocabulary tests are not counted: 3 times 2 gives 6.
        Assert.Equal(6, Assets.Load<FocusTestSavedDataHolder>("Saves/FocusTests").TotalFocusTestCount);
    }

    [Fact]
    public void A_choice_that_makes_no_test_starts_nothing()
    {
        var hands = new MouseHands();
        Open("FocusTest");
        // Nothing has been learned yet, so each kind shows its notice, and pressing Start leaves
        // the screen as it is.
        foreach (var (kind, notice) in new[] { ("Words", "You know no words yet."), ("Grammar", "You know no grammar yet."), ("Kanji", "You know no kanji yet.") })
        {
            Choose(hands, "Kind", kind);
            Assert.Contains(notice, Texts);
            Use(hands, "Start");
            Assert.Equal("FocusTest", OpenScreens);
        }

        // Kept from here on: the same widget is read again after the screen was closed and
        // reopened.
        var start = Widget("Start");
        Choose(hands, "Kind", "Conjugation");
        Assert.False(start.IsInteractable);

        Stack.CloseAll();
        Learn(14);
        Seconds(1);
        Open("FocusTest");
        var forms = Assets.Load<UnlockableConjugationFormArrayData>("Conjugation/All").Value.Where(static form => form.ConjugableType.Key == "verb").ToArray();
        Settings.AddConjugationForm(forms[0], isOrigin: true);
        // A form that is both the only origin and the only target leaves nothing to convert, so
        // Start stays off until a second target is added.
        Settings.AddConjugationForm(forms[0], isOrigin: false);
        Assert.False(start.IsInteractable);
        Settings.AddConjugationForm(forms[1], isOrigin: false);
        Assert.True(start.IsInteractable);
    }

    [Fact]
    public void Picked_kanji_stay_ticked_when_the_screen_opens_again()
    {
        var hands = new MouseHands();
        Learn(14);
        Seconds(40);
        Open("FocusTest");
        Choose(hands, "Kind", "Kanji");
        PressInList<AddCurrentKanjiToListButton>(hands, 0);
        ClickOn("Done");
        Open("FocusTest");
        // The second press takes the tick away again. Had the tick been lost on closing, this
        // press would add the kanji and the list would not be empty.
        PressInList<AddCurrentKanjiToListButton>(hands, 0);
        Assert.Empty(Scenes.Find<KanjiModelListDataContainer>()!.List);
    }

    /// <summary>Presses a widget of the list at the left, counted from its top.</summary>
    private static T PressInList<T>(Hands hands, int index) where T : Component
    {
        // The path keeps out widgets of the same type elsewhere on the screen. Positions grow
        // upwards, so descending order puts the top one at index 0. ElementAt throws if the list
        // is too short.
        var widget = Scenes.FindAll<T>().Where(static found => found.Object.Path().Contains("/Lists/")).OrderByDescending(static found => found.Rect.Position.Y).ElementAt(index);
        hands.Press(widget.Get<Selectable>()!);
        Seconds(0.2);
        return widget;
    }

    private static void TakeTwice(Hands hands, Func<LanguageTest, bool> isOfKind, Action<TestQuestion> check)
    {
        // "Again" is offered once the first test has been taken, so the order matters. Both rounds
        // must open the same screens and pass the same check.
        foreach (var button in new[] { "Start", "Again" })
        {
            Use(hands, button);
            Assert.Equal("FocusTest Test", OpenScreens);
            Assert.True(isOfKind(RunningTest));
            Assert.All(RunningTest.GetQuestions(), check);
            TakeTest(hands);
        }

        // Leaves the finished test, so that the caller can choose the next kind.
        Use(hands, "Done");
    }
}
