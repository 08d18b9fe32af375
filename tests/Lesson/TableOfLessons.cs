/*
 * Compares the lesson table with the lesson assets and checks the conjugation lessons and their
 * rules. The first test walks the table rows and the lesson list side by side, with KindOf and
 * Join turning a lesson's data into the text the table uses. The second starts the conjugation
 * lessons one after another in the running game and inspects the exercises generated for them. The
 * third asks dictionary words for the rule line that fits them.
 */
namespace Tests.LessonTests;

/// <summary>The table of lessons and the lesson assets must agree.</summary>
public sealed class TableOfLessons : GameTest
{
    [Fact]
    public void Tells_what_the_lessons_teach()
    {
        var lessons = Assets.Load<LessonDataList>("Lessons/All");
        // A lesson in a scene of its own stands in the list once its scene does.
        var rows = Assets.Load<Table>("Tables/lessons").Rows.Where(row => row["Kind"] != "scene" || lessons.GetLesson(row.Key) != null).ToArray();

        // Must come before the loop: Zip stops at the shorter side and would pass over surplus
        // rows or lessons.
        Assert.Equal(rows.Select(row => row.Key), lessons.Value.Select(lesson => lesson.Key));
        foreach (var (row, lesson) in rows.Zip(lessons.Value))
        {
            Assert.Equal((row["Kind"], row["Teacher"]), (KindOf(lesson), lesson.NPC!.Name!.Key));
            Assert.Equal(row["Explanation_en"].Length > 0, lesson.Description.Length > 0);
            if (lesson is IPrefectureAndGroup place)
                Assert.Equal((row["Prefecture"], row["Group"]), ($"{place.Prefecture}", $"{place.Group}"));
            if (lesson is WordLessonData words)
                Assert.Equal(row["HasGrammar"] == "TRUE", words.HasGrammar);
            if (lesson is ConjugationLessonData conjugation)
                Assert.Equal(
                    (row["Forms"], row["ForcedWords"], row["Forms"]),
                    (Join(conjugation.Forms.Select(form => form.Key)), Join(conjugation.EntryKeysToForceInExercices),
                        Join(conjugation.Exercices.Select(exercice => exercice.DestinationForm.Key))));
        }
    }

    [Fact]
    public void Lessons_about_forms_ask_nothing_twice()
    {
        Scenes.OpenOnTopNow("Scenes/Start");
        Frames(2);
        var known = Assets.Load<WordsSavedDataHolder>("Saves/Words");
        // With all words known, the generator can draw on the whole dictionary. Nothing is written
        // to disk.
        foreach (var word in Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues())
            known.UnlockWord(word.Key, save: false);

        var run = LessonManager.Instance.Get<LessonDataContainer>()!;
        foreach (var lesson in Assets.Load<LessonDataList>("Lessons/All").Value.OfType<ConjugationLessonData>())
        {
            LessonManager.Instance.StartLesson(lesson);
            // Waits until the opening is over before the exercises are read.
            Seconds(3.5);
            var asked = run.ExerciceSequence!.Exercices.OfType<WriteConjugationFormExercice>()
                .Select(static exercice => (exercice.ConjugatedEntryQuestion.Word, exercice.GetCorrectAnswer())).ToArray();
            Assert.NotEmpty(asked);
            // Distinct keeps the first of equal pairs in order, so both sides match only if no
            // word is asked twice for the same answer.
            Assert.Equal(asked.Distinct(), asked);
            Assert.All(run.ExerciceSequence.Exercices.OfType<WriteConjugationFormExercice>(), exercice =>
                Assert.True(exercice.ConjugatedEntryQuestion.Word != exercice.ConjugatedEntryAnswer.Word, $"{lesson.Key} shows its answer {exercice.GetCorrectAnswer()}"));
            run.FinishLesson();
            Seconds(1);
        }
    }

    /// <summary>
    /// A rule may have several lines for one form: 行く gets its own line although it ends in く like
    /// 書く. The last two rules have a single line, which holds whatever the word's ending.
    /// </summary>
    [Theory]
    [InlineData("待つ", "verbTe", "う, つ, る → って: まつ, まって")]
    [InlineData("書く", "verbTe", "く → いて: かく, かいて")]
    [InlineData("行く", "verbTe", "いく → いって")]
    [InlineData("来る", "verbTe", "くる → きて")]
    [InlineData("勉強する", "verbTe", "する becomes して.")]
    [InlineData("わかる", "verbPlainNegative", "Change the last sound from u to a and add ない: のむ, のまない.")]
    [InlineData("かわいい", "iAdverb", "Tells how something is done. Change the last い to く: はやい, はやく.")]
    public void A_word_knows_the_line_of_the_rule_that_holds_for_it(string word, string form, string rule)
    {
        var entry = Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues().First(entry => entry.DictionaryFormWord.Word == word);
        Assert.Equal(rule, entry.ConjugableEntry!.GetRule(Assets.Load<ConjugationFormData>("Conjugation/Forms/" + form)));
    }

    /// <summary>
    /// An empty sequence gives an empty text, which matches an empty cell.
    /// </summary>
    private static string Join(IEnumerable<string> keys) => string.Join(',', keys);

    private static string KindOf(LessonData lesson) => lesson switch
    {
        WordLessonData => "word",
        ConjugationLessonData => "conjugation",
        SingleTopicLessonData => "topic",
        _ => "scene",
    };
}
