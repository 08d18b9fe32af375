/*
 * Plays the errand files of the story through the inherited Run and compares what was reached with
 * the records in Guide.Script. One test plays the files in a row in a single game; the others play
 * cuts of it: one prefecture after a SkipTo, the first quests on other devices, daily reviews, and
 * deeds followed by kills. A file's name carries both its place in the story and its prefecture,
 * so sorting, test rows and lookups depend on it. BeginGame has to come before any errand.
 */
using TextTools;

namespace Tests.JourneyTests;

/// <summary>The story, played with nothing but a player's input.</summary>
public sealed class WholeJourney : Newcomer
{
    /// <summary>In the order of the story. Their files are named like "2-okayama.txt".</summary>
    private static readonly string[] Files = [.. Directory.GetFiles(ErrandsFolder, "*.txt").Order(StringComparer.Ordinal)];

    /// <summary>
    /// The whole story is not expected to earn these, so its check leaves them out; the test of
    /// daily reviews earns them.
    /// </summary>
    private static readonly string[] HabitMedals = ["mastered100", "reviews30", "focus10"];

    /// <summary>The keyboard plays the whole story; the other devices alternate between prefectures.</summary>
    public static TheoryData<string, string, string> Prefectures
    {
        get
        {
            var rows = new TheoryData<string, string, string>();
            // File 0 gets gamepad and English, file 1 mouse and French, file 2 gamepad again.
            foreach (var (index, file) in Files.Index())
                rows.Add(PrefectureOf(file), index % 2 == 0 ? "gamepad" : "mouse", index % 2 == 0 ? "en" : "fr");
            return rows;
        }
    }

    [Fact]
    public void Leads_from_the_first_launch_to_the_end()
    {
        BeginGame("keyboard", "en");
        // A restart follows the errands of each file, so what the next file builds on has to
        // outlive it.
        foreach (var file in Files)
            Run([.. Read(file), "restart"]);

        string[] lessons = [.. Assets.Load<LessonDataList>("Lessons/All").Value.Select(static lesson => lesson.Key)];
        // Fixed totals, to be changed along with the content: the keys checked below come from the
        // content itself and would shrink with it.
        Assert.Equal((83, 8), (lessons.Length, KeysOf("hanko").Count()));
        Run(Has("lesson", lessons), Has("achievement", KeysOf("achievement").Except(HabitMedals)));
        Run(new[] { "battle", "hanko", "secret", "outfit", "feature" }.Select(kind => Has(kind, KeysOf(kind))));
        Assert.All(KeysOf("quest"), static quest => Assert.True(Assets.Load<Quest.QuestSaveDataHolder>("Saves/Quests").IsQuestCompleted(Assets.Load<Quest.Quest>("Story/Quests/" + quest)), quest));
        Assert.Contains("endingBell", Assets.Load<CutScenes.CutSceneSavedDataHolder>("Saves/CutScenes").CutSceneTags);
    }

    [Fact]
    public void Reviewing_day_after_day_earns_the_medals_that_the_story_does_not()
    {
        BeginGame("keyboard", "en");
        SkipTo("kibitsuJinja");
        Run(Enumerable.Repeat("focus", 10));
        var medals = Assets.Load<Achievements.AchievementSaveDataHolder>("Saves/Achievements");
        // The limit of 365 days turns medals that never come into a failed check at the end
        // instead of an endless loop.
        for (var days = 0; days < 365 && !HabitMedals.All(medals.IsUnlocked); days++)
        {
            WaitADay();
            if (WaitingWords == 0)
                continue;

            Run("restart");
            while (WaitingWords > 0)
                Run("review");
        }

        Run(Has("achievement", HabitMedals));
    }

    [Theory]
    [InlineData("gamepad", "fr", TextFontOptions.Size.Medium)]
    [InlineData("mouse", "en", TextFontOptions.Size.Big)]
    public void Leads_from_the_first_launch_to_the_first_battle(string device, string language, TextFontOptions.Size textSize)
    {
        BeginGame(device, language);
        TextFontOptions.Instance.FontSize.Value = (int)textSize;
        Run(["quest planeToJapan", "quest torbekLuggage", "quest busStation", "objective noodleDebt.beatRival"]);
    }

    [Theory]
    [MemberData(nameof(Prefectures))]
    public void Leads_through_one_prefecture(string prefecture, string device, string language)
    {
        // The prefecture was itself derived from Files, so the search finds its file.
        var errands = Read(Array.Find(Files, file => PrefectureOf(file) == prefecture)!);
        BeginGame(device, language);
        // The first prefecture starts where a new game starts; a later one has to be skipped to.
        if (prefecture != PrefectureOf(Files[0]))
            SkipTo(FirstPlaceOf(prefecture));
        Run(errands);
    }

    /// <summary>Takes minutes for the whole story, so it plays only the first quests unless JOURNEY_KILLS is set.</summary>
    [Fact]
    public void Goes_on_after_a_kill_behind_every_deed()
    {
        BeginGame("keyboard", "en");
        // With the variable set, the files are joined into one run without their restart lines.
        RunWithKills(Environment.GetEnvironmentVariable("JOURNEY_KILLS") == null
            ? ["quest planeToJapan", "quest torbekLuggage", "quest busStation"]
            : Files.SelectMany(Read).Where(static errand => errand != "restart"));
    }

    /// <summary>
    /// Kind "hanko" with keys a and b gives "has hanko a b".
    /// </summary>
    private static string Has(string kind, IEnumerable<string> keys) => $"has {kind} {string.Join(' ', keys)}";

    private IEnumerable<string> KeysOf(string kind) => Guide.Script.All(kind).Select(static record => record.Key);

    /// <summary>
    /// "2-okayama.txt" loses its extension and splits into "2" and "okayama". A name without a dash
    /// would throw.
    /// </summary>
    private static string PrefectureOf(string file) => Path.GetFileNameWithoutExtension(file).Split('-')[1];

    /// <summary>
    /// Empty lines and lines whose first character is # are no errands.
    /// </summary>
    private static string[] Read(string file) => [.. File.ReadLines(file).Where(static line => line.Length > 0 && line[0] != '#')];
}
