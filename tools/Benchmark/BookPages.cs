using System.Diagnostics;
using FeatureUnlock;
using UIFlow;

namespace Tools.Benchmark;

/// <summary>Uses the book of a player who knows every word and has reviewed for a year. Frames lay out and build their meshes, but draw nothing.</summary>
internal static class BookPages
{
    /// <summary>
    /// Prints the milliseconds of the first opening, of a later one and of the slowest typed letter; the objects made while scrolling;
    /// the bytes of a steady frame on the worst page.
    /// </summary>
    public static void Measure()
    {
        Begin();
        var book = Assets.Load<UIScreen>("Screens/Book");
        var first = Open(book);
        book.Close();
        Run(30);
        var again = Open(book);
        Console.Write($"{first:0.0} {again:0.0} {Search():0.0} {CountObjectsMadeByScrolling()} {MeasureSteadyFrames():0}");
    }

    /// <summary>Prints the milliseconds of the slowest typed letter.</summary>
    public static void MeasureLongerTables() => Dictionaries.WithLongerTables((_, longer) =>
    {
        Begin(longer);
        Open(Assets.Load<UIScreen>("Screens/Book"));
        Console.Write($"{Search():0.0}");
    });

    /// <summary>Prints the milliseconds in which the slowest of the screens of reviews and statistics opens, and the bytes of a steady frame on the worst.</summary>
    public static void MeasureStatistics()
    {
        Begin();
        var (slowest, most) = (0.0, 0.0);
        foreach (var name in (string[])["PlayerMenu", "Statistics", "WordStatistics", "BattleRecords", "FocusTest"])
        {
            var screen = Assets.Load<UIScreen>("Screens/" + name);
            slowest = Math.Max(slowest, Open(screen));
            most = Math.Max(most, MeasureSteadyFrame());
            screen.Close();
            Run(30);
        }

        Console.Write($"{slowest:0.0} {most:0}");
    }

    private static void Begin(string? content = null)
    {
        Chance.Seed(1);
        var calendar = new Calendar();
        Time.Calendar = calendar;
        var data = Directory.CreateTempSubdirectory("book");
        AppDomain.CurrentDomain.ProcessExit += (_, _) => data.Delete(recursive: true);
        (Assets.Root, Files.DataFolder) = (content ?? Assets.Root, data.FullName);
        Scenes.OpenOnTopNow("Scenes/ritsurin_day");
        Run(300);
        Assets.Load<FeaturesSavedDataHolder>("Saves/Features").UnlockFeature(Assets.Load<FeatureData>("Story/Features/kanjidex"), save: false);
        var (known, reviews) = (Assets.Load<WordsSavedDataHolder>("Saves/Words"), Assets.Load<LearningWordsSaveDataHolder>("Saves/Reviews"));
        var words = Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues();
        foreach (var word in words)
            known.UnlockWord(word.Key, save: false);
        for (var day = 0; day < 365; day++, calendar.Now += TimeSpan.FromDays(1))
            foreach (var word in words)
                reviews.NotifySuccess(word.Key, isSuccess: Chance.Between(0f, 1f) < 0.8f, save: false);
        // The new words fly into the book.
        Run(600);
        GC.Collect();
    }

    /// <summary>Until the list and its first word are there.</summary>
    private static double Open(UIScreen book)
    {
        var time = Texts.Time(() =>
        {
            book.Open();
            Run(3);
        });
        Run(30);
        return time;
    }

    private static double Search()
    {
        var (field, longest) = (Scenes.Find<WordListSearchInputFieldView>()!.Get<TextField>()!, 0.0);
        foreach (var word in (string[])["taberu", "water", "うみ"])
            for (var length = 1; length <= word.Length; length++)
            {
                var began = Stopwatch.GetTimestamp();
                field.Text = word[..length];
                Run(1);
                longest = Math.Max(longest, Stopwatch.GetElapsedTime(began).TotalMilliseconds);
                Run(10);
            }

        field.Text = "";
        Run(10);
        return longest;
    }

    private static int CountObjectsMadeByScrolling()
    {
        var view = Scenes.Find<WordListView>()!.Get<ScrollView>()!;
        var before = view.GetAllBelow<Component>(includeInactive: true).Count;
        for (var position = 1f; position > 0; position -= 0.002f)
        {
            view.VerticalPosition = position;
            Run(1);
        }

        return view.GetAllBelow<Component>(includeInactive: true).Count - before;
    }

    /// <summary>On the pages of kanji and kana, and on the screen of strokes, a stroke is being drawn meanwhile.</summary>
    private static double MeasureSteadyFrames()
    {
        var most = 0.0;
        foreach (var name in (string[])["KanaTab", "GrammarTab", "KanjiTab", "Write"])
        {
            Focus.Submit(Scenes.FindAll<Selectable>().Last(widget => widget.Object.Name == name).Object);
            Run(40);
            most = Math.Max(most, MeasureSteadyFrame());
        }

        return most;
    }

    private static double MeasureSteadyFrame()
    {
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 50; i++)
            Engine.Advance(1 / 60.0);
        return (GC.GetAllocatedBytesForCurrentThread() - allocated) / 50.0;
    }

    private static void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            Engine.Advance(1 / 60.0);
            foreach (var graphic in Scenes.FindAll<Graphic>())
                graphic.GetMesh();
        }
    }

    private sealed class Calendar : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2030, 1, 1, 12, 0, 0, TimeSpan.Zero);

        public override DateTimeOffset GetUtcNow() => Now;
    }
}
