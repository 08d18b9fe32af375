/*
 * Types answers into the lesson screen and checks which are accepted, what kana the letters become
 * and which hint appears. The constructor starts a lesson and waits for its opening, because the
 * tests need its screen. Ask then replaces the lesson's exercises with a single one and leads to
 * its text field, so it must come before typing. After that, tests type with the keyboard or the
 * mouse and read the exercise, the field or Help, while TypeWord reuses an open field to turn
 * romaji into kana.
 */
using System.Text.RegularExpressions;
using Japanese;
using Tools;

namespace Tests.LessonTests;

/// <summary>What learners type for a word on the screen of a lesson.</summary>
public sealed class TypedAnswers : GameTest
{
    /// <summary>Kana whose letters depend on their neighbours.</summary>
    private const string TypedWithOthers = "ゃゅょャュョァィェォーっッんン";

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
    [InlineData("行きます", "いきます", "ゆきます")]
    [InlineData("いい", "いい", "よい")]
    public void Each_usual_reading_of_a_word_is_right(string word, string taught, string other)
    {
        var entry = Array.Find(Words.GetValues(), entry => entry.Word.Word == word)!;
        foreach (var device in (string[])["keyboard", "mouse"])
            foreach (var reading in (string[])[taught, other])
            {
                Ask(entry);
                var cells = Scenes.Find<VirtualKeyboardInputFieldLimitedCharactersSetter>()!.Object.Child("Field/Row/Cells")!;
                // The number of cells follows the taught reading even when the other one differs
                // in length: 日本 shows three cells, yet the four kana of にっぽん are right too.
                Assert.Equal(taught.Length, cells.Children.Count(static cell => cell.ActiveSelf));
                HandsWith(device).Write(reading);
                Assert.True(Run.CurrentExercice.Value!.IsFinished(), $"{reading} by {device}");
                Seconds(0.1);
            }
    }

    /// <summary>Asks for words until every kana and every pair of kana of the course was written once.</summary>
    [Fact]
    public void The_letters_under_the_keys_write_the_word()
    {
        var (written, faults) = (new HashSet<string>(), new List<string>());
        foreach (var word in Words.GetValues().Where(static word => !word.IsMultiElement && word.Reading.Length > 1))
        {
            // For きゅう the pairs are きゅ and ゅう, as both contain ゅ; かばん gives only ばん.
            var pairs = word.Reading.Zip(word.Reading.Skip(1), static (one, next) => $"{one}{next}").Where(static pair => pair.AsSpan().ContainsAny(TypedWithOthers));
            // Count visits the whole sequence, so each new kana and pair is recorded. Any would
            // stop at the first new one and leave the rest out. A word that adds nothing new is
            // skipped.
            if (word.Reading.Select(static one => $"{one}").Concat(pairs).Count(written.Add) == 0)
                continue;

            Ask(word);
            // A label may hold several spellings separated by a slash, one for each place where
            // the kana needs different letters. They are queued in the order of the word.
            var shown = Scenes.FindAll<KeyNewKanaRomajiView>().Where(static key => key.Get<Label>()!.Text.Length > 0)
                .ToDictionary(static key => key.GetAbove<InputSystemTools.KeyboardCharKey>()!.Value, static key => new Queue<string>(key.Get<Label>()!.Text.Split('/')));
            // Takes the next spelling while more than one is left and then keeps the last, so a
            // kana that occurs again with the same letters still finds them.
            var letters = word.Reading.Select(one => shown[one].Count > 1 ? shown[one].Dequeue() : shown[one].Peek()).ToArray();
            HandsWith("keyboard").Write(string.Concat(letters));
            if (!Run.CurrentExercice.Value!.IsFinished())
                faults.Add($"{word.Reading}: {string.Join(' ', letters)} gives {Scenes.Find<InputSystemTools.VirtualKeyboardInputData>()!.Value}");
            Frames(2);
        }

        Assert.Empty(faults);
        // Guards against a test that passes because hardly any words were tried.
        Assert.True(written.Count > 150);
    }

    [Fact]
    public void The_romaji_of_every_kana_write_it()
    {
        GameOptions.Instance.HideNumberOfCharactersInputClue.Value = true;
        // The word only serves to open a text field; what is typed is read back and not judged as
        // its answer.
        Ask(Words.Get("K00014")!);
        // Skips the empty places of the chart and ん.
        foreach (var kana in KanaChartConstants.HiraganaChart.SelectMany(static row => row).Where(static kana => kana.Length > 0 && kana != "ん"))
            foreach (var romaji in new Kana(kana).GetRomanjiText().Split('/'))
                Assert.Equal((romaji, kana), (romaji, TypeWord(romaji)));
    }

    /// <summary>The romaji below the examples of the teachers' pages, typed word by word.</summary>
    [Fact]
    public void The_romaji_of_every_page_write_its_example()
    {
        GameOptions.Instance.HideNumberOfCharactersInputClue.Value = true;
        Ask(Words.Get("K00014")!);
        var (faults, count) = (new List<string>(), 0);
        foreach (var cells in File.ReadLines(Path.Combine(Assets.Root, "Tables", "lessons.tsv")).Select(static line => line.Split('\t')))
            foreach (var line in cells[9..11].SelectMany(ExplanationLine.Parse))
                if (line.Notes is [var romaji, _] && !romaji.Contains('+'))
                {
                    var typed = string.Concat(romaji.WithoutBBCode().Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(TypeWord));
                    // Compares only the end, since an example may begin with kana that the romaji
                    // leaves out. A word may be read by its main reading or by its joined
                    // Readings, and either may match.
                    if (!Read(line.Text, static word => word.Reading).EndsWith(typed, StringComparison.Ordinal)
                        && !Read(line.Text, static word => string.Concat(word.Readings)).EndsWith(typed, StringComparison.Ordinal))
                        faults.Add($"{cells[0]}: {romaji} gives {typed}");
                    count++;
                }

        Assert.Empty(faults);
        Assert.True(count > 150);

        // Replaces word, verb and adjective tags with readings from the dictionary, then keeps
        // only kana, as hiragana. Groups 1, 3 and 5 hold the first letter of the kind and 2, 4 and
        // 6 the key. Groups that took no part are empty, so joining them leaves the matched one: a
        // verb tag gives "v" from group 3 and its key from group 4.
        static string Read(string example, Func<IJapaneseWordWithMeaning, string> read) => Tarnwick.KanaTools.KatakanaToHiragana(string.Concat(
            Regex.Replace(example, "<(w)ord=(.+?)>|<(v)erb=(.+?)>|<(a)djective=(.+?)>", tag => read(Assets.Load<JapaneseWordsDictionaries>("Dictionary/All")
                .Get(string.Concat(tag.Groups.Values.Where((_, i) => i is 2 or 4 or 6)), string.Concat(tag.Groups.Values.Where((_, i) => i is 1 or 3 or 5))[0])!))
                .WithoutBBCode().Where(static character => character.IsKana())));
    }

    /// <summary>
    /// Each hint belongs to one habit: "kinyoubi" turns nyo into にょ, so ん is lost. The cases with
    /// null are other words, other readings or plain mistakes, for which no hint may be shown.
    /// </summary>
    [Theory]
    [InlineData("こんにちは", "konnichiha", "press n i")]
    [InlineData("こんにちは", "kon'nichiwa", "written は: h a")]
    [InlineData("金曜日", "kinyoubi", "ん takes n n")]
    [InlineData("金曜日", "kin'yobi", "Lengthen it with う (key u)")]
    [InlineData("昨日", "kinoo", "Lengthen it with う (key u)")]
    [InlineData("大きい", "oukii", "Lengthen it with お (key o)")]
    [InlineData("先生", "sensee", "Lengthen it with い (key i)")]
    [InlineData("コーヒー", "koohii", "Lengthen it with ー (key -)")]
    [InlineData("コーヒー", "kohi", "Lengthen it with ー (key -)")]
    [InlineData("パーティー", "pa-ti-", "For ティ, press t h i")]
    [InlineData("お茶", "ochiya", "For ちゃ, press c h a")]
    [InlineData("切符", "kitsupu", "For っぷ, press p p u")]
    [InlineData("続けます", "tsuzukemasu", "written づ: d u")]
    [InlineData("新聞", "shimbun", "For ん, press n n")]
    [InlineData("ではありません", "dewa", "written は: h a")]
    [InlineData("はい", "wai", null)]
    [InlineData("花", "wana", null)]
    [InlineData("歯", "wa", null)]
    [InlineData("部屋", "eya", null)]
    [InlineData("ではありません", "deharimasen", null)]
    [InlineData("七", "shichi", null)]
    [InlineData("なん", "nani", null)]
    [InlineData("猫", "inu", null)]
    public void A_habit_of_typing_gets_its_hint(string word, string letters, string? hint)
    {
        Ask(Array.Find(Words.GetValues(), entry => entry.Word.Word == word)!);
        foreach (var letter in letters)
        {
            Type($"{letter}");
            Frames();
            // A hint may appear in the middle of a word and go again with the next letter, so its
            // first appearance is enough.
            if (hint != null && Help.Contains(hint, StringComparison.Ordinal))
                return;
        }

        // Reached without a hint so far: with null, Help must be empty after the last letter,
        // otherwise the test fails. The field's text is on both sides only to show it in the
        // message.
        Assert.Equal((hint ?? "", Scenes.Find<TextField>()!.Text), (Help, Scenes.Find<TextField>()!.Text));
    }

    [Fact]
    public void A_vowel_that_is_too_short_at_the_end_gets_its_hint_once_the_word_is_submitted()
    {
        Ask(Words.Get("K00017")!);
        Type("arigato");
        Frames();
        // Until Enter is pressed the learner may still be going to type the final u, so there is
        // no hint yet.
        Assert.Equal("", Help);
        Tap(Key.Enter);
        Frames(3);
        Assert.Contains("Lengthen it with う (key u)", Help, StringComparison.Ordinal);
        // The first letter after a refused answer clears the hint and begins the word anew.
        // Together with "rigatou" it gives the whole word, which would not be right behind the old
        // ありがと.
        Type("a");
        Frames();
        Assert.Equal("", Help);
        Type("rigatou");
        Tap(Key.Enter);
        Assert.True(Run.CurrentExercice.Value!.IsFinished());
    }

    /// <summary>Once the hint about what is missing has come, some write only that, and others begin again.</summary>
    [Fact]
    public void Whoever_left_out_the_end_of_a_word_may_add_it_or_write_the_whole_word()
    {
        var (faults, count) = (new List<string>(), 0);
        foreach (var word in Words.GetValues().Where(static word => !word.IsMultiElement))
            for (var end = 1; end < word.Reading.Length; end++)
                foreach (var second in (string[])[word.Reading, word.Reading[end..]])
                {
                    Ask(word);
                    Submit(word.Reading[..end]);
                    // The beginning may be a right answer by itself, and then there is nothing to
                    // complete. The break skips both continuations.
                    if (Run.CurrentExercice.Value!.IsFinished())
                        break;

                    // Pressing Enter again on the refused text must not make it right.
                    Tap(Key.Enter);
                    if (Run.CurrentExercice.Value!.IsFinished())
                        faults.Add($"{word.Reading[..end]} is right at the second press");
                    Submit(second);
                    if (!Run.CurrentExercice.Value!.IsFinished())
                        faults.Add($"{word.Reading[..end]}, then {second}");
                    count++;
                }

        Assert.Empty(faults);
        Assert.True(count > 2000, $"{count}");

        // At the end, a single n is enough.
        static void Submit(string kana)
        {
            var letters = string.Concat(kana.GetTypedLetters());
            Type(letters.EndsWith("nn", StringComparison.Ordinal) ? letters[..^1] : letters);
            Tap(Key.Enter);
        }
    }

    [Fact]
    public void The_keyboard_goes_on_where_the_mouse_has_begun()
    {
        Ask(Array.Find(Words.GetValues(), static entry => entry.Word.Word == "ケーキ")!);
        HandsWith("mouse").Press(Scenes.FindAll<InputSystemTools.KeyboardCharKey>().First(static key => key.Value == 'ケ').Button);
        // The letters must join the ケ entered by mouse, giving ケーキ, and not begin a new answer.
        Type("-ki");
        Tap(Key.Enter);
        Assert.True(Run.CurrentExercice.Value!.IsFinished());
    }

    /// <summary>Other right answers to the meaning of a word: many begin with the word and go on beyond its cells.</summary>
    public static TheoryData<string, string> OtherAnswers => new()
    {
        { "ありがとう", "どうもありがとうございます ありがとうございました どうもありがとうございました" },
        { "どうも", "どうもありがとうございます" },
        { "はじめまして", "はじめましてどうぞよろしく はじめましてよろしくおねがいします よろしくおねがいいたします" },
        { "よろしく", "よろしくおねがいいたします" },
        { "右", "みぎがわ" },
        { "左", "ひだりがわ" },
        { "外", "そとがわ" },
        { "桜", "さくらのき" },
        { "テレビ", "テレビジョン" },
        { "アパート", "アパートメント" },
        { "デパート", "デパートメントストア" },
        { "ノート", "ノートブック" },
        { "ハンカチ", "ハンカチーフ" },
        { "自分", "じぶんじしん" },
        { "兄弟", "きょうだいしまい" },
        { "だれ", "どなたですか" },
        { "どう", "いかがですか" },
        { "いくら", "おいくらですか どのくらいですか どれくらいですか" },
        { "いくつ", "おいくつですか なんさいですか なんこですか" },
        { "どちら", "どっちですか" },
        { "どこ", "どちらですか" },
        { "なん", "なんですか" },
        { "何", "なんですか" },
    };

    [Theory, MemberData(nameof(OtherAnswers))]
    public void Another_right_answer_to_a_meaning_costs_nothing(string word, string answers)
    {
        // Several entries can share one written form, so each of them is tested.
        foreach (var entry in Words.GetValues().Where(entry => entry.Word.Word == word))
        {
            var exercice = new WriteEntryReadingExercice(entry, WordQuestionUtils.GetOtherWords(entry, sentence: null, Assets.Load<JapaneseWordsDictionaries>("Dictionary/All")));
            // The added answer with ですね also begins with the word but is no other answer, so it
            // must get no hint. For 右, みぎがわ brings "Almost! Here, write みぎ." while みぎですね brings
            // nothing.
            foreach (var (answer, isOther) in answers.Split(' ').Select(static answer => (answer, true)).Append((entry.Reading + "ですね", false)))
            {
                // The same exercise is asked again for each answer, which works because none of
                // them finishes it.
                Ask(exercice);
                Type(string.Concat(answer.GetTypedLetters()));
                Tap(Key.Enter);
                Frames(3);
                Assert.Equal((answer, isOther ? $"Almost! Here, write {entry.Reading}." : "", false), (answer, Help, exercice.IsFinished()));
            }
        }
    }

    [Fact]
    public void Whoever_leaves_out_the_beginning_of_arimasen_has_not_shortened_a_vowel()
    {
        Ask(new WriteConjugationFormExercice(Words.Get("K00001")!, Form("desuPolite"), Form("desuNegativeColl")));
        // In じゃありません the あ belongs to ありません, so leaving it out may not be taken for a shortened
        // じゃあ.
        Type("jari");
        Assert.Equal(("", "じゃり"), (Help, Scenes.Find<TextField>()!.Text));

        static UnlockableConjugationForm Form(string name) => Assets.Load<UnlockableConjugationForm>("Conjugation/Taught/" + name);
    }

    private static string TypeWord(string romaji)
    {
        var field = Scenes.Find<TextField>()!;
        field.Text = "";
        foreach (var letter in romaji)
            Type($"{letter}");
        // The last step handles what the field still holds as letters once typing stops. It needs
        // a field that Ask has opened, and clearing the field first keeps words apart.
        return TestInputValidationUtils.InputSafePostProcess(field.Text, charLimit: 0);
    }

    /// <summary>
    /// Empty both when there is no help view and when it is hidden, so a test for no hint covers
    /// either case.
    /// </summary>
    private static string Help => Scenes.Find<LessonTypingSlipHelpView>() is { } help && help.IsShown() ? help.GetBelow<Label>()!.Text : "";

    private static void Ask(DictionaryEntry word) => Ask(new WriteEntryReadingExercice(word));

    /// <summary>
    /// The sequence has to be set before the step to its first exercise. ContinueLesson then goes
    /// on from the page to the exercise itself, and the frames let the screen build its field.
    /// </summary>
    private static void Ask(Exercice exercice)
    {
        Run.SetExerciceSequence(new ExerciceSequence([exercice]));
        Run.GoToNextExercice(isIntro: false);
        Run.ContinueLesson();
        Frames(3);
    }
}
