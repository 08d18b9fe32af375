/*
 * Drives the test screen of the game as a player would, by keys, clicks and a gamepad, and reads
 * back what it then shows. The constructor opens the sample scene and keeps its data container;
 * Run hands that container a Course of small made-up questions and starts it, after which a test
 * types or chooses. Cells and Hint turn the visible state into short strings, so that most checks
 * are comparisons of text. Input takes effect only as frames pass, hence the Frames and Seconds
 * calls between an action and its check.
 */
using InputSystemTools;
using Japanese;
using Japanese.VirtualKeyboards;
using MVVM;
using Tests.LessonTests;
using Tools;
using UIFlow;

namespace Tests.JapaneseTestTests;

/// <summary>What a test screen does between the questions, with a test of typed answers and one of choices.</summary>
public sealed class TestScreenCourse : GameTest
{
    /// <summary>
    /// Only Reopen uses the screen itself; the constructor opens the sample scene directly.
    /// </summary>
    private static readonly UIScreen TestScreen = Assets.Load<UIScreen>("Screens/Test");

    private readonly TestDataContainer _test;

    /// <summary>
    /// xUnit builds a new instance for each case, so each row of a theory opens the scene anew. The
    /// pause comes before Find, whose result the tests use without a null check.
    /// </summary>
    public TestScreenCourse()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Test");
        Seconds(0.2);
        _test = Scenes.Find<TestDataContainer>()!;
    }

    /// <summary>
    /// One entry per cell, over all rows: "_" is an empty cell, "+" and "-" follow a kana marked
    /// right or wrong, "|" stands before the cell with the main indicator and behind the one with
    /// the secondary indicator. After "ka" for かばん this gives "か |_ _". Rows are joined, so a line
    /// break in a long answer does not show.
    /// </summary>
    private static string Cells => string.Join(' ', Scenes.FindAll<VirtualKeyboardInputFieldLimitedCharactersSetter>()
        .SelectMany(static row => row.GetAllBelow<ModelContainer>())
        .Select(static cell => cell.GetValue<VirtualKeyboardInputFieldCharViewModel>()!)
        .Select(static cell => (cell.DisplayIndicator ? "|" : "") + (cell.Text is "" ? "_" : cell.Text) + Mark(cell.TextColor) + (cell.DisplaySecondaryIndicator ? "|" : "")));

    /// <summary>
    /// Empty both when there is no help view and when it is hidden, so a check for "" covers
    /// either.
    /// </summary>
    private static string Hint => Scenes.Find<TestTypingSlipHelpView>() is { } help && help.IsShown() ? help.GetBelow<Label>()!.Text : "";

    private static bool IsNextOffered => Scenes.FindAll<NextQuestionButton>().Count > 0;

    private static JapaneseWordsDictionaries Dictionaries => Assets.Load<JapaneseWordsDictionaries>("Dictionary/All");

    /// <summary>
    /// Every question made here needs an entry, and this one serves for all; the expected answer is
    /// given separately and need not match it.
    /// </summary>
    private static DictionaryEntry Cat => Assets.Load<JapaneseWordDictionary>("Text/Words").Get("K00050")!;

    [Fact]
    public void Romaji_fill_the_cells_and_the_answer_is_corrected_there()
    {
        // Three kana are expected, so three empty cells appear, with the indicator before the
        // first.
        Run(new Written("かばん"));
        Assert.Equal("|_ _ _", Cells);
        Type("ka");
        Assert.Equal("か |_ _", Cells);
        Type("ban");
        Tap(Key.Enter);
        Assert.True(_test.LastAnswer.Value!.IsCorrect);
        Frames(3);
        Assert.Equal("か+ ば+ ん+", Cells);

        Run(new Written("あいえお"));
        // Three kana are typed for four cells: う stands where え belongs and is wrong, and the cell
        // left empty is filled with a wrong "x".
        Type("aiu");
        Tap(Key.Enter);
        Frames(3);
        Assert.Equal("あ+ い+ う- x-", Cells);
        // Once the answer is given, further letters must leave the corrected cells as they are.
        Type("ka");
        Assert.Equal("あ+ い+ う- x-", Cells);

        // With this option the number of cells may not give the length away: there is one empty
        // cell at first, and cells are added as kana come in. The mark then stands behind the last
        // cell instead of before the next one.
        GameOptions.Instance.HideNumberOfCharactersInputClue.Value = true;
        Run(new Written("カメラ"));
        Assert.Equal("_|", Cells);
        Type("kamera");
        Assert.Equal("カ メ ラ|", Cells);
    }

    /// <summary>The key that writes "r" also plays the word again, and a gamepad's button deletes too.</summary>
    [Fact]
    public void Letters_are_the_answer_whatever_the_player_did_before()
    {
        Tap(PlugInGamepad().RightStickPress);
        // Each action leaves focus or the last used device in a different state; the same letters
        // must still fill the same cells.
        foreach (var before in (Action[])[static () => HandsWith("mouse").Press(Listen), static () => Click(8, 8), static () => Tap(Key.Down), static () => Focus.Select(Listen.Object)])
        {
            Run(new Heard("りんご"));
            before();
            Type("ringo");
            Assert.Equal("り ん ご", Cells);
            // With all cells full no indicator is shown; deleting ご frees the third cell and the
            // indicator returns to it.
            Tap(Key.Backspace);
            Assert.Equal("り ん |_", Cells);
        }

        Run(new Heard("りんご"));
        Click(8, 8);
        // Both letters are fed without a frame between them, as when someone types very fast, and
        // must still join to り. The key comes from the letter's distance to "a": "r" is 17 keys
        // after Key.A.
        foreach (var letter in "ri")
        {
            Input.Feed(InputEvent.Press(Input.Keyboard[Key.A + (letter - 'a')]));
            Input.Feed(InputEvent.Type(letter));
        }

        Frames(2);
        Assert.Equal("り |_ _", Cells);
    }

    [Fact]
    public void Another_word_that_fits_costs_nothing_and_the_expected_one_is_shown()
    {
        // The second word is also accepted, though its seven kana do not fit the four cells.
        var question = new Written("もんだい", "しつもんします");
        Run(question);
        Assert.Equal("|_ _ _ _", Cells);
        Type("shitsumonshimasu");
        Tap(Key.Enter);
        Frames(3);
        // The other word is not taken as an answer: no answer is recorded, the cells are emptied
        // for another try and the hint names the expected word.
        Assert.Null(_test.LastAnswer.Value);
        Assert.Contains("もんだい", Hint, StringComparison.Ordinal);
        Assert.Equal("|_ _ _ _", Cells);

        // One call per letter, so the input is handled in many steps, and the hint has to outlast
        // them all until the answer is given.
        foreach (var letter in "mondai")
            Type($"{letter}");
        Assert.Equal("も ん だ い", Cells);
        Assert.Contains("もんだい", Hint, StringComparison.Ordinal);
        Tap(Key.Enter);
        Frames(3);
        // Exactly one right and no wrong answer: the first Enter was not counted either way.
        Assert.Equal((1, 0), (question.CorrectAnswerCount, question.WrongAnswerCount));
        Assert.Equal("", Hint);
    }

    /// <summary>
    /// Each row holds the expected answer, the typed letters and the cells after correction. A
    /// surplus that makes another word or form counts, as る in たべる; a mere extra vowel or n is
    /// dropped, as in "nekoo" or "honnn".
    /// </summary>
    [Theory]
    [InlineData("たべ", "tabemasu", "た+ べ+ ま- す-")]
    [InlineData("たべた", "tabetai", "た+ べ+ た+ い-")]
    [InlineData("たべ", "tabetaidesu", "た+ べ+ た- い- で- す-")]
    [InlineData("たべた", "tabetaidesu", "た+ べ+ た+ い- で- す-")]
    [InlineData("たべない", "tabenaidekudasai", "た+ べ+ な+ い+ で- く- だ- さ- い-")]
    [InlineData("カメラ", "kameramann", "カ+ メ+ ラ+ マ- ン-")]
    [InlineData("ご", "gofun", "ご+ ふ- ん-")]
    [InlineData("たべ", "TABEMASU", "た+ べ+ ま- す-")]
    [InlineData("ねこ", "nekoo", "ね+ こ+")]
    [InlineData("ほん", "honnn", "ほ+ ん+")]
    [InlineData("すし", "sushio", "す+ し+")]
    [InlineData("カメラ", "kamerae", "カ+ メ+ ラ+")]
    [InlineData("たべ", "taberu", "た+ べ+ る-")]
    [InlineData("あお", "aoi", "あ+ お+ い-")]
    public void Typing_that_goes_on_beyond_the_cells_counts_if_it_makes_another_word(string expected, string letters, string corrected)
    {
        Run(new Written(expected));
        Type(letters);
        // Before Enter only the expected number of kana is visible, whatever was typed beyond
        // them; the surplus gets cells of its own at the correction.
        Assert.Equal(string.Join(' ', expected.AsEnumerable()), Cells);
        Tap(Key.Enter);
        Frames(3);
        // Whether the answer is right follows from the marks: one "-" makes it wrong, so "ね+ こ+"
        // is right and "た+ べ+ る-" is not.
        Assert.Equal((corrected, !corrected.Contains('-')), (Cells, _test.LastAnswer.Value!.IsCorrect));
    }

    [Theory, MemberData(nameof(TypedAnswers.OtherAnswers), MemberType = typeof(TypedAnswers))]
    public void Another_right_answer_to_a_meaning_costs_nothing(string word, string answers)
    {
        // Several entries can share one spelling; each is asked on its own, as the hint names its
        // reading.
        foreach (var entry in Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues().Where(entry => entry.Word.Word == word))
        {
            var question = new WordReadingFromMeaningWithoutExempleOpenQuestion(entry, Dictionaries);
            Run(question);
            foreach (var answer in answers.Split(' '))
            {
                Type(string.Concat(answer.GetTypedLetters()));
                Tap(Key.Enter);
                Frames(3);
                // The answer is on both sides only so that a failure names it. The question has to
                // stay open after each of these answers, as the next one is typed into the same
                // question.
                Assert.Equal((answer, $"Almost! Here, write {entry.Reading}.", false), (answer, Hint, question.IsAlreadyAnswered));
            }

            // An ending that does not belong to the word makes the answer wrong. The count of
            // exactly 1 also shows that none of the answers before was held against the player.
            Type(string.Concat($"{entry.Reading}ですね".GetTypedLetters()));
            Tap(Key.Enter);
            Assert.Equal(1, question.WrongAnswerCount);
        }
    }

    /// <summary>
    /// For K00013 both です and ですか may follow, so the continuation may be typed in part; でしょ is not
    /// how the sentence goes on and is marked wrong.
    /// </summary>
    [Theory]
    [InlineData("K00013", "13", "nandesuka", "な+ ん+")]
    [InlineData("K00013", "13", "nandesu", "な+ ん+")]
    [InlineData("K00013", "13", "nandesho", "な+ ん+ で- し- ょ-")]
    [InlineData("K00037", "37", "toirehadokodesuka", "ト+ イ+ レ+")]
    public void Who_also_types_how_the_sentence_goes_on_that_is_heard_is_right(string word, string sentence, string letters, string corrected)
    {
        var sentences = Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences");
        sentences.Init();
        Run(new MissingWordReadingFromSentenceAudioOpenQuestion(Assets.Load<JapaneseWordDictionary>("Text/Words").Get(word)!, sentences.Get(sentence)!, Dictionaries));
        Type(letters);
        Tap(Key.Enter);
        Frames(3);
        Assert.Equal((corrected, !corrected.Contains('-')), (Cells, _test.LastAnswer.Value!.IsCorrect));
    }

    /// <summary>Some write は, へ and を as they sound.</summary>
    [Fact]
    public void Who_types_all_that_is_heard_from_the_missing_word_on_is_right()
    {
        var sentences = Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences");
        sentences.Init();
        var (faults, count) = (new List<string>(), 0);
        // Goes through all words of a single element with all their sentences, also those still
        // locked; a word without sentences is passed over.
        foreach (var word in Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues().Where(static word => !word.IsMultiElement))
            foreach (var sentence in sentences.GetExempleSentences(word.Key, onlyUnlocked: false) ?? [])
            {
                // Skips up to the first block that belongs to the word, then that block too, so
                // that only what is heard after the missing word is left.
                var blocks = sentence.Sentence.GetBlocks().SkipWhile(block => !block.IsRelatedToWord(word)).Skip(1).Where(static block => !block.IsPunctuation);
                // Typed letters need kana, so a block that is a known word gives its reading; any
                // other block gives its own text.
                var next = blocks.Select(static block => block.GetJapaneseWord(Dictionaries, useCache: false)?.Reading ?? block.ToString()).ToArray();
                // The continuation is tried as it is spelled and as it sounds. Distinct avoids
                // asking twice where both are equal, and the length check drops sentences that end
                // with the missing word.
                foreach (var heard in ((string[])[string.Concat(next), string.Concat(next.Select(Hear))]).Distinct().Where(static text => text.Length > 0))
                {
                    var question = new MissingWordReadingFromSentenceAudioOpenQuestion(word, sentence, Dictionaries);
                    Run(question);
                    Type(string.Concat((question.Answer.GetFirstAnswer() + heard).GetTypedLetters()));
                    Tap(Key.Enter);
                    // Faults are gathered rather than asserted at once, so one run lists every
                    // failing pair.
                    if (question.CorrectAnswerCount != 1)
                        faults.Add($"{question.Answer.GetFirstAnswer()} {heard}");
                    count++;
                }
            }

        Assert.Empty(faults);
        // Without this an empty dictionary or a filter that is too strict would pass, since no
        // question means no fault.
        Assert.True(count > 4000, $"{count}");

        // Only a block that is へ or を as a whole changes; は becomes わ just in words listed as
        // exceptions, so は in はな is kept.
        static string Hear(string word) => word switch
        {
            "へ" => "え",
            "を" => "お",
            _ => WordPronunciationExceptions.IsHaException(word) ? word.Replace('は', 'わ') : word,
        };
    }

    [Fact]
    public void Who_types_too_much_and_goes_back_is_right()
    {
        Run(new Written("たべ"));
        Type("tabemasu");
        // One Backspace drops the hidden surplus ます together with べ, the last kana in sight; if it
        // took only す, the player would see nothing happen.
        Tap(Key.Backspace);
        Assert.Equal("た |_", Cells);
        Type("be");
        Tap(Key.Enter);
        Assert.True(_test.LastAnswer.Value!.IsCorrect);
    }

    /// <summary>
    /// The hint may not give the long vowel away, so it is empty while typing and appears only
    /// after Enter.
    /// </summary>
    [Theory]
    [InlineData("ありがとう", "arigato", "with う")]
    [InlineData("コーヒー", "kohi", "with ー")]
    public void A_short_vowel_is_explained_after_the_answer(string word, string letters, string hint)
    {
        Run(new Written(word));
        Type(letters);
        Assert.Equal("", Hint);
        Tap(Key.Enter);
        Frames(3);
        Assert.Contains(hint, Hint, StringComparison.Ordinal);
    }

    [Fact]
    public void The_hint_about_a_slip_stays_with_the_wrong_answer()
    {
        Run(new Written("おちゃ"));
        // These letters give おちや, with a full-sized や in place of the small one.
        Type("ochiya");
        Tap(Key.Enter);
        Seconds(0.5);
        Assert.False(_test.LastAnswer.Value!.IsCorrect);
        Assert.Contains("For ちゃ", Hint, StringComparison.Ordinal);

        // A new question must not inherit the hint of the one before.
        Run(new Chosen(4));
        Assert.Equal("", Hint);
    }

    [Fact]
    public void Who_writes_a_whole_word_as_it_sounds_is_told_its_spelling()
    {
        Run(new Written("こんにちは"));
        // Of the three n, two make ん and the third begins に. The word is not complete yet, so
        // there is no hint.
        Type("konnnichi");
        Assert.Equal("", Hint);
        Type("wa");
        Assert.Contains("written は", Hint, StringComparison.Ordinal);

        Run(new Written("はな"));
        // A single わ is no whole word written by sound, so nothing is explained.
        Type("wa");
        Assert.Equal("", Hint);
    }

    [Fact]
    public void All_kana_are_offered_to_those_who_want_them()
    {
        GameOptions.Instance.FullKanaKeyboardForTest.Value = true;
        Run(new Written("か"), new Written("た"));
        for (var answers = 0; answers < 2; answers++)
        {
            var keys = Scenes.Find<VirtualKeyboard>()!.GetKeys();
            // Both answers are a single kana, so pressing the key of the first character completes
            // them. The keyboard is fetched anew in each round, for the question that is then
            // current.
            keys.OfType<KeyboardKanaKey>().First(key => key.Value == _test.CurrentQuestion.Value!.Answer.GetFirstAnswer()[0]).TriggerAction();
            Frames();
            // More than one such key may exist; only one that can be pressed now will do.
            keys.OfType<KeyboardValidateKey>().First(static key => key.IsInteractable()).TriggerAction();
            Assert.True(_test.LastAnswer.Value!.IsCorrect);
            Read();
            Tap(Key.Enter);
            Seconds(1);
        }

        Assert.False(_test.IsTestRunning);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1600, 900)]
    [InlineData(2560, 1080)]
    public void Choices_stand_below_their_question_in_every_window(int width, int height)
    {
        Screen.Resize(width, height);
        Run(new Chosen(4));
        Seconds(0.2);
        // Centres are taken in world coordinates, because the choices and the question have
        // different parents.
        var places = Scenes.FindAll<QuestionMultipleAnswerButton>().ConvertAll(static choice => choice.Rect.ToWorld(choice.Rect.Area.Center));
        var question = Scenes.Find<TestQuestionModelSetter>()!.Rect;

        var middle = (places.Min(static place => place.X) + places.Max(static place => place.X)) / 2;
        // Dividing by the interface scale removes the effect of the window, so one number holds
        // for all three sizes.
        Assert.Equal(616, (places.Max(static place => place.X) - places.Min(static place => place.X)) * 2 / Screen.InterfaceScale);
        Assert.Equal(middle, question.ToWorld(question.Area.Center).X);
        // Y grows upwards, so the largest Y belongs to the choice nearest below the question.
        Assert.Equal(236, (question.ToWorld(question.Area.Center).Y - places.Max(static place => place.Y)) * 2 / Screen.InterfaceScale);
    }

    [Theory]
    [InlineData("十")]
    [InlineData("四月")]
    [InlineData("日曜日")]
    [InlineData("to turn<br>Te-form")]
    public void A_word_has_room_between_the_task_and_its_hint(string word)
    {
        Run(new Hinted(word));
        Seconds(0.2);
        var text = Scenes.Find<QuestionTextView>()!.Rect;
        var (hint, room) = (Scenes.Find<HintTextView>()!.Object.Parent!.Rect, text.Object.Parent!.Rect);

        // Text and hint both have to stay inside the parent of the text, with the hint's lower
        // edge not above the text's upper edge. InRange takes the lower bound first, and Y grows
        // upwards.
        Assert.InRange(Top(text), Bottom(hint), Top(room));
        Assert.InRange(Bottom(hint), Bottom(room), Top(text));

        static float Top(RectTransform rect) => rect.ToWorld(rect.Area.Max).Y;
        static float Bottom(RectTransform rect) => rect.ToWorld(rect.Area.Min).Y;
    }

    [Theory]
    [InlineData("おたんじょうびに")]
    [InlineData("おいしくなかったです")]
    [InlineData("しずかではありませんでした")]
    public void A_long_answer_leaves_room_for_its_mark(string answer)
    {
        Run(new Written(answer));
        // One の for each character fills every cell, and none of these answers contains の, so all
        // cells are marked wrong at full length.
        Type(string.Concat(Enumerable.Repeat("no", answer.Length)));
        Tap(Key.Enter);
        Seconds(0.5);

        var mark = Scenes.Find<TestAnswerMarkView>()!.Rect;
        var last = Scenes.FindAll<VirtualKeyboardInputFieldLimitedCharactersSetter>().SelectMany(static row => row.GetAllBelow<ModelContainer>()).Last().GetAllBelow<Label>()[0];
        // Measured from the right edge of the last character itself, not of its cell, to the left
        // edge of the mark.
        var room = mark.ToWorld(mark.Area.Min).X - last.Rect.ToWorld(last.Characters[0].Area.Max).X;
        Assert.True(room >= 8, $"{room}");
    }

    [Fact]
    public void Right_answers_need_not_be_shown_again()
    {
        GameOptions.Instance.SkipShowCorrectAnswerInTest.Value = true;
        Run(new Chosen(3), new Chosen(3), new Chosen(3));
        // The buttons are looked up once and also used for the second question, so this relies on
        // the screen reusing them.
        var choices = Scenes.FindAll<QuestionMultipleAnswerButton>();
        Assert.Equal(3, choices.Count);

        choices.First(static choice => choice.HasCorrectAnswer).Button.Click();
        // After 0.4 seconds the right answer is still on show and nothing can be pressed; by 0.6
        // seconds the next question takes input, without a Next button in between.
        Seconds(0.4);
        Assert.False(IsNextOffered || choices.Exists(static choice => choice.IsInteractable()));
        Seconds(0.2);
        Assert.True(choices.TrueForAll(static choice => choice.IsInteractable()));

        // The option spares only right answers: after a wrong one Next is offered, and two of the
        // three choices are coloured.
        choices.First(static choice => !choice.HasCorrectAnswer).Button.Click();
        Seconds(2);
        Assert.True(IsNextOffered);
        Assert.Equal(2, choices.Count(static choice => choice.Get<Image>()!.Color != Color.White));
    }

    [Fact]
    public void Whoever_has_reacted_to_a_question_need_not_wait_to_answer_it()
    {
        var gamepad = PlugInGamepad();
        (TestQuestion Question, Action Answer)[] cases =
        [
            (new Chosen(4), static () => Tap(Key.Digit1)),
            (new Chosen(4), static () => { Tap(Key.Down); Tap(Key.Enter); }),
            (new Chosen(4), () => { Push(gamepad.Cross, 0, -1); Push(gamepad.Cross, 0, 0); Tap(gamepad.South); }),
            (new Written("か"), static () => { Type("ka"); Tap(Key.Enter); }),
        ];
        foreach (var (question, answer) in cases)
        {
            Run(question);
            // An Enter that comes before any reaction to the question may not answer it; the
            // action that follows has to work at once, with no pause.
            Tap(Key.Enter);
            Assert.False(question.IsAlreadyAnswered);
            answer();
            Assert.True(question.IsAlreadyAnswered);
        }

        // The last question is answered, so going on from it ends the test.
        Read();
        Tap(Key.Enter);
        Assert.False(_test.IsTestRunning);
    }

    [Fact]
    public void Keys_begin_at_a_choice_also_after_a_written_answer()
    {
        // Typing leaves no choice highlighted, so each kind of question is asked right after a
        // written answer.
        foreach (var question in (TestQuestion[])[new Chosen(4), new InBlocks("ここ|は|日本|です")])
        {
            Run(new Written("か"));
            Type("ka");
            Tap(Key.Enter);
            Seconds(1);

            Run(question);
            Seconds(0.6);
            Assert.NotNull(Focus.Highlighted);
            Tap(Key.Enter);
            // Enter answers a choice outright, but in a question of blocks it only places one; a
            // value of 0 or more is a filled place.
            Assert.True(question.IsAlreadyAnswered || Scenes.Find<AnswerByBlocksDataContainer>()!.BlocksInResult.Values.Any(static block => block >= 0));
        }
    }

    [Fact]
    public void A_review_goes_on_when_its_screen_is_opened_again()
    {
        var variable = Assets.Load<LanguageTestVariable>("Tests/Current");
        var review = Review();
        variable.Value = review;
        Reopen();
        Assert.Same(review, _test.CurrentTest.Value);
        var question = _test.CurrentQuestion.Value;

        // A different review in the variable may not replace the one that is running, nor change
        // its current question.
        variable.Value = Review();
        Reopen();
        Assert.Equal((review, question), (_test.CurrentTest.Value, _test.CurrentQuestion.Value));

        _test.FinishTest();
        // A finished review is not started again when the screen opens, while a new one is.
        variable.Value = review;
        Reopen();
        Assert.False(_test.IsTestRunning);
        variable.Value = Review();
        Reopen();
        Assert.True(_test.IsTestRunning);
    }

    /// <summary>
    /// Any other colour gives no mark, which is how cells look before the correction.
    /// </summary>
    private static string Mark(Color color) => color == ColorConstants.CorrectColor ? "+" : color == ColorConstants.WrongColor ? "-" : "";

    private static SmartTest Review()
    {
        var (known, sentences) = (Assets.Load<WordsSavedDataHolder>("Saves/Words"), Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences"));
        var words = Assets.Load<JapaneseWordDictionary>("Text/Words").GetWordsUpToPrefecture(1, 5, includeProperNoun: false);
        // The first five words are taken, so at least five must be found. Words, kanji, sentences
        // and kana share the same limits of 1 and 5.
        return new(
            new SmartTestConfig(), words[..5], words, known.GetKanjiDictionaryUpToPrefectureAndGroup(1, 5), sentences.GetUnlockedExempleSentences(1, 5),
            known.GetCharKanaUpToPrefectureAndGroup(1, 5), Dictionaries, []);
    }

    private static void Reopen()
    {
        TestScreen.Close();
        // The pause lets the closing end before the screen is opened again.
        Seconds(0.5);
        TestScreen.Open();
        Seconds(0.5);
    }

    /// <summary>Whatever was asked and chosen before, and however the player went on.</summary>
    [Theory, InlineData("keyboard", false), InlineData("gamepad", false), InlineData("keyboard", true)]
    public void Keys_begin_each_question_at_its_first_choice(string device, bool skipsRightAnswers)
    {
        GameOptions.Instance.SkipShowCorrectAnswerInTest.Value = skipsRightAnswers;
        var hands = (SteppingHands)HandsWith(device);
        Tap(Key.Down);
        // Four rounds of five questions make the 20 passes of the loop below; change both
        // together. The mix puts different kinds and numbers of choices next to each other.
        Run([.. Enumerable.Range(0, 4).SelectMany(static _ => (TestQuestion[])[new Chosen(4), new Written("か"), new Chosen(4), new Chosen(3), new InBlocks("ここ|は|日本|です", isHeard: true)])]);
        for (var asked = 0; asked < 20; asked++)
        {
            var question = _test.CurrentQuestion.Value!;
            Read();
            // Written answers are typed and have no first choice to check.
            if (question.Answer is not OpenQuestionAnswer)
            {
                Assert.Equal((asked, 0), (asked, Focus.Highlighted!.Object.Parent!.GetAllBelow<Selectable>().IndexOf(Focus.Highlighted)));
                Assert.Contains(question is Chosen ? "/Choices/" : "/Tray/", Focus.Highlighted.Object.Path(), StringComparison.Ordinal);
            }

            if (question is Chosen)
                hands.Press(Scenes.FindAll<QuestionMultipleAnswerButton>()[asked % 3].Button);
            else
                hands.Answer(question);
            Seconds(1);
            // With right answers skipped the next question may already be there, and confirming
            // then would act on that one.
            if (_test.CurrentQuestion.Value == question)
                hands.Confirm();
            Seconds(0.6);
        }
    }

    /// <summary>
    /// Replaces whatever test was running, so a test can call it repeatedly; the frames let the
    /// first question appear.
    /// </summary>
    private void Run(params TestQuestion[] questions)
    {
        _test.SetTest(new Course(questions));
        _test.StartTest();
        Frames(3);
    }

    internal sealed class Course(TestQuestion[] questions) : LanguageTest(questions);

    /// <summary>
    /// Looked up at each use, as the button belongs to the question on show; First throws if there
    /// is none.
    /// </summary>
    private static Button Listen => Scenes.FindAll<Button>().First(static button => button.Object.Name == "Listen");

    /// <summary>
    /// The question shows its own answer as text, which does not matter here: only the typed
    /// letters are judged.
    /// </summary>
    internal sealed class Written(string answer, params string[] otherWords) : Asked(new TextQuestionStatement(answer), answer, otherWords);

    /// <summary>
    /// The sound is that of Cat whatever the answer is, so it need not fit.
    /// </summary>
    private sealed class Heard(string answer) : Asked(new AudioQuestionStatement(Cat.Audio), answer);

    internal abstract class Asked(IQuestion question, string answer, params string[] otherWords)
        : TestQuestion(question, new OpenQuestionAnswer(answer) { OtherWords = otherWords }, Cat)
    {
        public override string? DescriptionKey => null;

        public override float GetDurationSec() => 1;
    }

    private sealed class Hinted(string word) : TestQuestion(new TextQuestionWithHintStatement(word, "dix"), new MultipleChoiceAnswer(["1", "2", "3", "4"], "1"), Cat)
    {
        public override string? DescriptionKey => null;

        public override float GetDurationSec() => 1;
    }

    /// <summary>
    /// The borders of the blocks are written as "|", so "ここ|は|日本|です" has four blocks.
    /// </summary>
    internal sealed class InBlocks(string sentence, bool isHeard = false)
        : TestQuestion(isHeard ? new AudioQuestionStatement(Cat.Audio) : new TextQuestionStatement("?"), new QuestionAnswerByBlocks(new(sentence), null, sentence), Cat)
    {
        public override string? DescriptionKey => null;

        public override float GetDurationSec() => 1;
    }

    /// <summary>
    /// Choices are the numbers from 1 up, and "1" is the right one, so Chosen(3) offers 1, 2 and 3.
    /// </summary>
    internal sealed class Chosen(int choices) : TestQuestion(
        new TextQuestionStatement("?"), new MultipleChoiceAnswer([.. Enumerable.Range(1, choices).Select(static number => $"{number}")], "1"), Cat)
    {
        public override string? DescriptionKey => null;

        public override float GetDurationSec() => 1;
    }
}
