/*
 * Exercises the word book: search, sorting and filters, verb forms, the kanji grid and the
 * tooltips. Tests first set the progress with Learn and Unlock, then open the book, act on widgets
 * found by path or text, and compare what is listed or shown. Waits after an input let the list
 * catch up. Choose sets a filter directly, whereas HandsWith goes through the device under test.
 */
using Localization;
using Tools;
using Tutorial;
using UITools;

namespace Tests.BookTests;

public sealed class FindingWords : BookTest
{
    private static WordListDataContainer List => Scenes.Find<WordListDataContainer>()!;

    /// <summary>
    /// Keeps the order of the list, so a comparison covers the sorting as well as the selection.
    /// </summary>
    private static string Listed => string.Join(" ", List.WordList.Value!.Select(static word => word.DictionaryFormWord.Word));

    [Fact]
    public void A_search_finds_words_by_kana_romaji_meaning_theme_and_form()
    {
        Learn("みず", "海", "食べる", "は", "ホテル");
        Open("Book");
        Click("Search/Field");
        // "tabemashita" leads to the verb through its form and "drink" to みず through its theme.
        // The empty search lists all five words, the last learnt first.
        foreach (var (search, found) in new[]
        {
            ("うみ", "海"), ("海", "海"), ("MIZU", "みず"), ("hoteru", "ホテル"), ("Water", "みず"), ("drink", "みず"),
            ("tabemashita", "食べる"), ("topic", "は"), ("marker", ""), ("", "ホテル は 食べる 海 みず"),
        })
        {
            // Typing adds to what stands in the field, so the searches would run together without
            // this.
            At("Search/Field").Get<TextField>()!.Text = "";
            Type(search);
            Frames(2);
            // The search stands on both sides only so that a failure names it.
            Assert.Equal((search, found), (search, Listed));
            Assert.Equal(found == "", Texts.Any(static text => text.StartsWith("Nothing found", StringComparison.Ordinal)));
        }
    }

    /// <summary>
    /// Each spelling in the second column must find the same words: long vowels as oo, o- or ō, one
    /// n or two, は as wa or ha, and si for shi. In French, accents and the joined œ are optional,
    /// and "oeuf" also finds 牛肉, because it is part of bœuf.
    /// </summary>
    [Theory]
    [InlineData("en", "koohii ko-hi- kōhī", "コーヒー")]
    [InlineData("en", "kinyoubi kin'youbi kinnyoubi kinyoobi", "金曜日")]
    [InlineData("en", "konnichiwa konnichiha konnnichiha konichiwa", "こんにちは")]
    [InlineData("en", "susi sushi", "すし")]
    [InlineData("fr", "ecole école Ecole", "学校 学生")]
    [InlineData("fr", "legume", "野菜")]
    [InlineData("fr", "oeuf œuf", "卵 牛肉")]
    public void A_search_forgives_accents_and_finds_romaji_as_learners_type_them(string language, string searches, string found)
    {
        LocalizationManager.Instance.SetLanguage(language);
        Frames(3);
        Learn("学校", "学生", "コーヒー", "金曜日", "こんにちは", "すし", "野菜", "牛肉", "卵");
        Open("Book");
        foreach (var search in searches.Split(' '))
        {
            At("Search/Field").Get<TextField>()!.Text = search;
            Frames(2);
            Assert.Equal((search, found), (search, Listed));
        }
    }

    [Fact]
    public void The_cross_in_the_search_field_brings_all_words_back()
    {
        Learn("みず", "海");
        Open("Book");
        Click("Search/Field");
        Type("umi");
        Frames(2);
        Assert.Equal("海", Listed);

        Click("Field/Clear");
        Frames(2);
        Assert.Equal("海 みず", Listed);
        Assert.False(Scenes.Find<TextTools.ShownWhileFieldHasText>()!.IsShown());

        // A search left in the field must not limit the list when the book is opened again.
        Type("umi");
        Tap(Key.Escape);
        Seconds(1);
        Open("Book");
        Assert.Equal("海 みず", Listed);
    }

    [Fact]
    public void Orders_and_criteria_follow_the_reviews()
    {
        // Reviews are dated by this calendar, so moving Now lets days pass without waiting.
        var calendar = new TestCalendar(DateTime.UtcNow);
        Time.Calendar = calendar;
        Learn("みず", "海", "は");
        // Unlocked but, unlike the words given to Learn, not added to the reviews. It therefore
        // comes last under "Due first" and is missing under "New".
        Words.UnlockWord(Word("高松").Key, save: false);
        // 海 succeeds three times, 3 days apart, and みず fails once on day 9; は is left unreviewed.
        for (var review = 0; review < 3; review++, calendar.Now += TimeSpan.FromDays(3))
            Reviews.NotifySuccess(Word("海").Key, isSuccess: true, save: false);
        Reviews.NotifySuccess(Word("みず").Key, isSuccess: false, save: false);
        Open("Book");
        Assert.Contains("Town", Texts);
        // The newest word is on top: row 0 is 高松, row 1 は without mastery, and row 2 海 with the
        // level it has earned.
        foreach (var (row, flower) in new[] { (1, "mastery_0"), (2, $"mastery_{Reviews.GetMasteryLevel(Word("海").Key, isPrevious: false)}") })
        {
            Click(Scenes.FindAll<WordSelectionButton>()[row]);
            Assert.Same(Assets.Load<Sprite>("marks/" + flower), At("Progress/Mastery").GetBelow<Image>()!.Sprite);
        }

        Click("Search/Filter");

        // The choices build on each other, so their order matters. A new sorting replaces the last
        // one, but filters add up: "New" brings は to the words of "Learning", "Vocabulary" removes
        // it and "Grammar" lets it in again.
        foreach (var (choice, listed) in new[]
        {
            ("Oldest first", "みず 海 は 高松"), ("あ to ん", "海 高松 は みず"), ("Due first", "は みず 海 高松"), ("Due last", "高松 海 みず は"),
            ("Best known", "海 みず は 高松"), ("Learning", "海 みず"), ("New", "海 みず は"), ("Vocabulary", "海 みず"), ("Grammar", "海 みず は"), ("Drinks", "みず"),
        })
        {
            Choose(choice);
            Assert.Equal((choice, listed), (choice, Listed));
        }

        Assert.NotNull(At("Search/Filter").Get<Image>()!.Material);
        Assert.DoesNotContain("Mastered", Texts);
        Assert.Equal(0, new IntOption("dictionary_sorting_type", 1).Value);
    }

    [Fact]
    public void Hiragana_and_katakana_stand_in_one_order()
    {
        // The reading decides and not the script: うみ, えれべーたー, かめら, けーき, けしき, みず. By character
        // codes みず would come first and the kanji last.
        Learn("みず", "景色", "ケーキ", "カメラ", "海", "エレベーター");
        Open("Book");
        Click("Search/Filter");
        Choose("あ to ん");
        Assert.Equal("海 エレベーター カメラ ケーキ 景色 みず", Listed);
    }

    [Fact]
    public void A_status_that_no_word_has_any_more_leaves_the_filter()
    {
        Learn("みず");
        Open("Book");
        Click("Search/Filter");
        Choose("New");
        Tap(Key.Escape);
        Seconds(0.5);

        // The success takes the only word out of "New". A filter kept on that status would leave
        // the list empty with no toggle to switch it off.
        Reviews.NotifySuccess(Word("みず").Key, isSuccess: true, save: false);
        Open("Book");
        Assert.Equal("みず", Listed);
        Click("Search/Filter");
        Assert.Contains("Next review in 22 hours", Texts);
    }

    [Fact]
    public void A_verb_shows_its_forms_under_their_headers_as_far_as_they_are_learnt()
    {
        Learn("みず", "食べる");
        Open("Book");
        var table = Scenes.Find<ConjugationTableDataSetter>()!;
        Assert.Equal(["Forms | Ichidan verb", "Present", "Negative", "Past", "Other forms"], Shown<ConjugationFormCategoryTitleText>());
        // The polite past has not been taught yet, so its form 食べました must be missing even though
        // the verb is known.
        Assert.DoesNotContain(Shown<ConjugatedEntryText>(), static form => form.EndsWith("べました", StringComparison.Ordinal));

        Tap(Key.Escape);
        Seconds(0.5);
        Assets.Load<ConjugationSaveDataHolder>("Saves/ConjugationForms").Unlock(Assets.Load<UnlockableConjugationForm>("Conjugation/Taught/verbPolitePast"), save: false);
        Open("Book");
        Assert.Contains(Shown<ConjugatedEntryText>(), static form => form.EndsWith("べました", StringComparison.Ordinal));
        Assert.Contains(Texts, static text => text.StartsWith("New form!<br>(Polite past", StringComparison.Ordinal));

        // Row 1 is みず, learnt before the verb; a noun has no forms, so the table disappears.
        Click(Scenes.FindAll<WordSelectionButton>()[1]);
        Assert.False(table.Object.ActiveSelf);
    }

    [Fact]
    public void The_kanji_grid_hides_unknown_kanji_and_finds_the_known_ones()
    {
        Unlock("kanjidex");
        Open("Book");
        Click("KanjiTab");
        Assert.Contains(Texts, static text => text.StartsWith("No kanji yet", StringComparison.Ordinal));
        // Unknown kanji keep their places in the grid, but with empty texts.
        Assert.All(Shown<KanjiModelText>(), Assert.Empty);
        Tap(Key.Escape);
        Seconds(0.5);

        Learn("食べる", "長い", "海");
        Open("Book");
        Assert.Equal(["eat, food"], Shown<KanjiMeaningText>());
        Assert.Contains("<link=長>長</link>", Texts);
        Assert.Contains("More to discover", Texts);

        var list = Scenes.Find<KanjiListDataContainer>()!;
        // Results stand in the order of the grid, so "海食飲" gives 食海. 飲 is not known yet, which is
        // why it is left out there and "drink" finds nothing.
        foreach (var (search, found) in new[] { ("umi", "海"), ("なが", "長"), ("food", "食"), ("海食飲", "食海"), ("drink", "") })
        {
            At("Search/Field").Get<TextField>()!.Text = search;
            Assert.Equal(found, string.Concat(list.List.Value!.Select(static kanji => kanji.KanjiEntry.Kanji)));
        }

        At("Search/Field").Get<TextField>()!.Text = "";
        Click("Search/Filter");
        Choose("Known last");
        // Three kanji are known, so the third from the end is the first of them.
        Assert.True(list.List.Value![^3].IsUnlocked);
        Choose("Only kanji that I know");
        // Adds to the choice before it: of the three known kanji, only 海 passes both.
        Choose("N4");
        Assert.Equal('海', Assert.Single(list.List.Value!).KanjiEntry.Kanji);
    }

    [Theory]
    [InlineData("mouse"), InlineData("keyboard"), InlineData("gamepad")]
    public void One_device_alone_goes_through_all_pages(string device)
    {
        Unlock("kanjidex");
        Learn("みず", "海", "は");
        Seconds(8);
        var hands = HandsWith(device);
        if (device == "mouse")
            Click("HomeButtons/Book");
        else
            Tap(device == "keyboard" ? Input.Keyboard[Key.V] : Input.Gamepad!.North);
        Seconds(0.5);
        // Row 1 is 海, because は was learnt after it and stands above.
        hands.Press(Scenes.FindAll<WordSelectionButton>()[1].Button);
        Seconds(0.3);
        Assert.Contains("sea", Texts);

        Press("Kanji1");
        Press("Write");
        Assert.Equal("Book Kanji Calligraphy", OpenScreens);
        Press("Done");
        Press("Paper/Close");
        Press("Search/Filter");
        hands.Press(Widget("Oldest first"));
        Seconds(0.3);
        Assert.Equal("みず 海 は", Listed);

        Press("KanjiTab");
        Press("KanaTab");
        Press("Scripts/Katakana");
        hands.Press(Widget("キ"));
        Seconds(0.3);
        Assert.Equal(["Strokes: 3"], Shown<KanaStrokeCountView>());
        Press("Book/Close");
        Assert.Equal("", OpenScreens);

        void Press(string path)
        {
            hands.Press(At(path));
            Seconds(0.5);
        }
    }

    [Fact]
    public void What_is_chosen_takes_the_place_of_the_filters()
    {
        Unlock("kanjidex");
        Learn("みず", "海", "食べる");
        Open("Book");
        foreach (var (tab, row, order) in new[] { ("WordsTab", typeof(WordSelectionButton), "Oldest first"), ("KanjiTab", typeof(SelectKanjiInListButton), "Only kanji that I know") })
        {
            Click(tab);
            Click("Search/Filter");
            Choose(order);
            Assert.Contains(order, Texts);
            // Compares the exact type of the button, and IsInteractable passes over those that
            // cannot be pressed.
            Click(Scenes.FindAll<BasicButton>().First(button => button.GetType() == row && button.IsInteractable()));
            Assert.DoesNotContain(order, Texts);
        }

        Click("Search/Filter");
        Click("Search/Field");
        // Typing alone leaves the filters open; Enter is what puts the result in their place.
        Type("umi");
        Assert.Contains("N5", Texts);
        Tap(Key.Enter);
        Frames(3);
        Assert.DoesNotContain("N5", Texts);
    }

    [Fact]
    public void A_gamepad_searches_with_the_keyboard_on_the_screen()
    {
        Learn("みず", "海");
        var hands = HandsWith("gamepad");
        Open("Book");
        hands.Press(At("Search/Field"));
        Seconds(0.5);
        Assert.Equal("Book Keyboard", OpenScreens);

        // One letter is enough: "w" begins water, and nothing about 海 matches it.
        hands.Press(Widget("w"));
        hands.Press(Scenes.Find<InputSystemTools.KeyboardValidateKey>()!.Get<Selectable>()!);
        Seconds(0.5);
        Assert.Equal(("Book", "みず"), (OpenScreens, Listed));
    }

    [Theory]
    [InlineData("keyboard")]
    [InlineData("gamepad")]
    [InlineData("mouse")]
    public void The_tutorial_lets_the_player_look_a_word_up(string device)
    {
        Learn("みず", "海", "わたし");
        var hands = HandsWith(device);
        TutorialManager.Instance.FinishTutorial(Assets.Load<TutorialData>("Story/Tutorials/walking"));
        TutorialManager.Instance.StartTutorial(Assets.Load<TutorialData>("Story/Tutorials/dictionary"));
        Seconds(5);
        hands.Press(At("HomeButtons/Book"));
        Seconds(1);
        // The keyboard opens the field with Enter and types into it. Mouse and gamepad press the
        // letters on the screen and have to confirm them, which closes that keyboard again.
        if (device == "keyboard")
        {
            Tap(Key.Enter);
            Frames(2);
            foreach (var letter in "water")
                Type($"{letter}");
        }
        else
        {
            hands.Press(At(device == "mouse" ? "Search/Keyboard" : "Search/Field"));
            Seconds(0.5);
            foreach (var letter in "water")
                hands.Press(Widget($"{letter}"));
            hands.Press(Scenes.Find<InputSystemTools.KeyboardValidateKey>()!.Get<Selectable>()!);
        }

        Assert.Equal("water", At("Search/Field").Get<TextField>()!.Text);
        Seconds(2);
        Assert.Equal(("Book", "みず", "next"), (OpenScreens, Listed, TutorialManager.Instance.CurrentTutorialStep.Value?.ButtonKey));
    }

    [Fact]
    public void A_key_goes_through_the_words_of_a_sentence_and_the_kanji_in_their_tooltips()
    {
        // TakeWhile stops before 海, so it is appended; learnt last, it heads the list.
        Learn(AllWords.TakeWhile(static word => word.Word.Word != "海").Append(Word("海")));
        Open("Book");
        var seen = new List<string>();
        for (var i = 0; i < 12; i++)
        {
            Tap(Key.F2);
            Seconds(0.3);
            seen.Add(OpenScreens);
        }

        Assert.Contains("Book Tooltip", seen);
        Assert.Contains("Book Tooltip PartTooltip", seen);
        // Starts from the first kanji tooltip, so this asks for a way back from the kanji to the
        // tooltip of a word.
        Assert.Contains("Book Tooltip", seen.Skip(seen.IndexOf("Book Tooltip PartTooltip")));
    }

    [Fact]
    public void Another_word_ends_what_is_said_about_the_one_before()
    {
        Learn(AllWords.TakeWhile(static word => word.Word.Word != "海"));
        Open("Book");
        var shown = Scenes.Find<ExempleSentencesFromEntryDataSetter>()!;
        Click(shown.GetBelow<ExempleSentenceAudioButton>()!);
        Assert.True(shown.GetAbove<AudioSource>()!.IsPlaying);

        // Row 1 is not the word shown on opening, so the click changes the word while its sentence
        // is still being spoken.
        Click(Scenes.FindAll<WordSelectionButton>()[1]);
        Assert.False(shown.GetAbove<AudioSource>()!.IsPlaying);
    }

    /// <summary>Sends the click itself, because the choice may be scrolled out of sight.</summary>
    private static void Choose(string text)
    {
        // The path limits the search to the filters, as other toggles may bear the same text.
        Focus.Submit(Scenes.FindAll<Toggle>().First(toggle => toggle.Object.Path().Contains("/Filters/") && toggle.GetBelow<Label>()!.Text == text).Object);
        Frames(3);
    }
}
