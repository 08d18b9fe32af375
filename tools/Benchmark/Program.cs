/*
 * Measures the game in child processes and prints a table of results and aims. Started without
 * arguments, it publishes the benchmark and calls Run, which starts the published program with a
 * measurement's name and a time stamp and parses the numbers it prints. Started with these two
 * arguments, it looks up the name, runs that one measurement and ends. Median and Alternate repeat
 * measurements and pick the run in the middle. An index into a result is the place of a number in
 * the child's output, so both sides must change together.
 */
using System.Diagnostics;
using System.Globalization;
using Tools.Benchmark;

// Prints each performance goal beside the value measured on this machine: dotnet run -c Release --project tools/Benchmark. Each measurement
// runs in its own process, published as players get the game.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
// The keys are the names that the parent passes to Run. The number is the time stamp taken just
// before the process was started; only the two start measurements receive it, the others ignore
// it.
var measurements = new Dictionary<string, Action<long>>
{
    ["saved games"] = _ => SavedGames.Make(),
    ["new game"] = _ => Journeys.MeasureContinue(SavedGames.New),
    ["finished game"] = _ => Journeys.MeasureContinue(SavedGames.Finished),
    ["changes of scene"] = _ => Journeys.MeasureChanges(),
    ["standing"] = _ => Journeys.MeasureSteadyFrames(),
    ["town"] = _ => Frames.Measure(new TownWindow()),
    ["bare town"] = _ => Frames.Measure(new BareTownWindow()),
    ["game"] = Starts.MeasureGame,
    ["empty window"] = Starts.MeasureEmptyWindow,
    ["load"] = _ => Loading.Measure(),
    ["step"] = _ => PhysicsSteps.Measure(),
    ["walk"] = _ => Walks.MeasurePeople(),
    ["search"] = _ => Walks.MeasureSearches(),
    ["page"] = _ => TypedPages.Measure(),
    ["save"] = _ => SaveSlots.MeasureSaving(),
    ["load slot"] = _ => SaveSlots.MeasureLoading(),
    ["boards"] = _ => Online.MeasureBoards(),
    ["uploads"] = _ => Online.MeasureUploads(),
    ["packing"] = _ => Online.MeasurePacking(),
    ["texts"] = _ => Texts.Measure(),
    ["words"] = _ => Dictionaries.Measure(),
    ["kana game"] = _ => MinigameFrames.MeasureKana(),
    ["wardrobe"] = _ => WardrobeFrames.Measure(),
    ["card game"] = _ => MinigameFrames.MeasureCards(),
    ["questions"] = _ => TestGeneration.Measure(),
    ["statistics"] = _ => BookPages.MeasureStatistics(),
    ["book"] = _ => BookPages.Measure(),
    ["longer book"] = _ => BookPages.MeasureLongerTables(),
    ["next question"] = _ => NextQuestions.Measure(),
};
if (args is [var name, var began])
{
    // An unknown name throws, which makes the exit code nonzero and so lets Run report it in the
    // parent.
    measurements[name](long.Parse(began, CultureInfo.InvariantCulture));
    return;
}

// Has to come before the first Run, which starts the program stored here.
var program = Publish();
// The numbers are ignored, but a failure ends the benchmark here.
Run("saved games");
var (town, bare) = Alternate("town", "bare town", rounds: 5);
var (game, empty) = Alternate("game", "empty window", rounds: 9);
Print("busy town, frame", $"{town[0]:0.00} ms", $"{town[0] / bare[0]:0.00} x bare loop ({bare[0]:0.00} ms)", "1.3 x");
Print("busy town, memory a frame", $"{town[1]:0} bytes", "", "0 bytes");
Print("start to first frame", $"{game[0]:0} ms", $"{game[0] / empty[0]:0.00} x empty window ({empty[0]:0} ms)", "1.5 x");
var (finished, begun) = Alternate("finished game", "new game", rounds: 9);
Print("Continue with a finished game", $"{finished[0]:0} ms", $"{finished[0] / begun[0]:0.00} x a new one ({begun[0]:0} ms)", "1.5 x");
var changes = Run("changes of scene");
Print("200 changes of scene, growth", $"{changes[0]:0} kB", $"{changes[1]:0} MB in use", "0 kB");
Print("first visit of a place", $"{changes[2]:0} ms", $"slowest {changes[3]:0} ms", "none");
var standing = Run("standing");
Print("standing in every place", $"{standing[0]:0} frames", $"of {standing[1]:0} allocate", "only where something appears");
Print("5,000 components from JSON", $"{Median("load", 5)[0]:0} ms", "", "150 ms");
Print("300 colliders, 30 moving, a step", $"{Median("step", 3)[0]:0.000} ms", "", "0.05 ms");
var walk = Median("walk", 3);
// A 60 Hz frame lasts 1000 / 60 = 16.67 ms, so milliseconds * 60 / 1000 give the share of it:
// 1.667 ms are 0.1.
Print("100 people walking, a frame", $"{walk[0]:0.000} ms", $"{walk[0] * 60 / 1000:0.000} x a 60 Hz frame", "0.1 x");
Print("100 people walking, memory", $"{walk[1]:0} bytes", "", "0 bytes");
var search = Median("search", 3);
Print("a way among 300 obstacles", $"{search[0]:0.000} ms", $"{search[1]:0.00} x among 30", "3 x");
var page = Median("page", 3);
// The time comes first in the output, so the middle run is chosen by time although this row leads
// with the memory.
Print("page being typed, memory a frame", $"{page[1]:0} bytes", $"{page[0]:0.000} ms", "0 bytes");
var save = Median("save", 3);
Print("saving one holder", $"{save[0]:0.000} ms", $"{save[0] / save[1]:0.00} x writing the bytes ({save[1]:0.000} ms)", "2 x");
var slot = Median("load slot", 3);
Print("loading a slot of 30 files", $"{slot[0]:0.000} ms", $"{slot[0] / slot[1]:0.00} x reading them ({slot[1]:0.000} ms)", "3 x");
var boards = Median("boards", 3);
// There are two numbers for each call: the milliseconds among 100,000 players and the factor to
// 1,000. The middle run is chosen by the first call's time alone.
Print("top rows of 100,000 players", $"{boards[0]:0.00} ms", $"{boards[1]:0.00} x among 1,000", "2 x");
Print("rows around the last of them", $"{boards[2]:0.00} ms", $"{boards[3]:0.0} x among 1,000", "20 x");
var uploads = Run("uploads");
Print("50 uploads at once", $"{uploads[0]:0} ms", $"{uploads[1]:0} succeed", "50");
// Takes the best of seven runs as a whole, so that the size in kB stems from the same run.
var packing = Enumerable.Range(0, 7).Select(_ => Run("packing")).MinBy(result => result[0])!;
Print("packing a full slot, longest frame", $"{packing[0]:0.00} ms", $"{packing[0] * 60 / 1000:0.00} x a 60 Hz frame ({packing[1]:0} kB)", "1 x");
var texts = Median("texts", 5);
Print("5,000 texts in a new language", $"{texts[0]:0.00} ms", $"{texts[1]:0.00} x reading and splitting", "4 x");
Print("ten times the texts", "", $"{texts[2]:0.0} x the time", "11 x");
var words = Median("words", 3);
Print("building all dictionaries", $"{words[0]:0.0} ms", $"{words[1]:0.00} x reading the tables", "5 x");
Print("ten times the words", "", $"{words[2]:0.0} x the time", "11 x");
Print("looking up a word, memory", $"{words[3]:0} bytes", "", "0 bytes");
var kana = Median("kana game", 3);
Print("kana game, memory a frame", $"{kana[1]:0.0} bytes", $"{kana[0]:0.000} ms", "0 bytes");
var cards = Enumerable.Range(0, 7).Select(_ => Run("card game")).MinBy(static result => result[0])!;
var statistics = Median("statistics", 5);
Print("opening statistics or records", $"{statistics[0]:0.0} ms", $"{statistics[0] * 60 / 1000:0.00} x a 60 Hz frame", "3 x");
Print("statistics, memory a frame", $"{statistics[1]:0} bytes", "", "0 bytes");
var wardrobe = Median("wardrobe", 3);
Print("dragging a colour, a frame", $"{wardrobe[0]:0.00} ms", $"{wardrobe[1]:0} frames with the old colour", "0 frames");
Print("the wardrobe, memory a frame", $"{wardrobe[2]:0} bytes", "", "0 bytes");
Print("dealing cards, longest frame", $"{cards[0]:0.00} ms", $"{cards[0] * 60 / 1000:0.00} x a 60 Hz frame", "1 x");
Print("dragging a card, memory a frame", $"{cards[1]:0} bytes", "", "0 bytes");
var questions = Median("questions", 3);
Print("a test of 30 questions", $"{questions[0]:0.00} ms", $"{questions[0] * 60 / 1000:0.00} x a 60 Hz frame", "1 x");
Print("with ten times the words", "", $"{questions[1]:0.0} x the time", "5 x");
var book = Median("book", 5);
Print("the book opens for the first time", $"{book[0]:0.0} ms", $"{book[0] * 60 / 1000:0.00} x a 60 Hz frame", "3 x");
Print("the book opens again", $"{book[1]:0.0} ms", $"{book[1] * 60 / 1000:0.00} x a 60 Hz frame", "3 x");
Print("slowest letter of a search", $"{book[2]:0.0} ms", $"{book[2] * 60 / 1000:0.00} x a 60 Hz frame", "1 x");
var longerBook = Median("longer book", 3)[0];
Print("with ten times the words", $"{longerBook:0.0} ms", $"{longerBook * 60 / 1000:0.00} x a 60 Hz frame", "3 x");
Print("scrolling the words", $"{book[3]:0} objects", "", "0 objects");
Print("a page of the book, memory a frame", $"{book[4]:0} bytes", "", "0 bytes");
// The best of several runs, because a single hiccup of the machine would be a run's longest frame.
var next = Enumerable.Range(0, 7).Min(_ => Run("next question")[0]);
Print("the next question, longest frame", $"{next:0.00} ms", $"{next * 60 / 1000:0.00} x a 60 Hz frame", "1 x");

// Pads the first three columns to 36, 12 and 36 characters; longer text isn't cut but shifts the
// rest of its row. The aim is only shown, not compared with the result.
static void Print(string what, string measured, string compared, string aim) =>
    Console.WriteLine($"{what,-36}{measured,-12}{compared,-36}aim {aim}");

static string Publish()
{
    var folder = Path.Combine(AppContext.BaseDirectory, "published");
    // Expects the asset root to lie directly in the folder that also holds tools.
    var project = Path.Combine(Path.GetDirectoryName(Assets.Root)!, "tools", "Benchmark");
    // The build output goes to a folder of its own beside the published one. ReadyToRun compiles
    // ahead of time for the current platform, so less is compiled while measuring.
    using var publishing = Process.Start("dotnet",
    [
        "publish", project, "-c", "Release", "-o", folder, "--artifacts-path", folder + "-build",
        "--use-current-runtime", "--self-contained", "false", "-p:PublishReadyToRun=true", "--nologo", "-v", "q", "-clp:ErrorsOnly",
    ]);
    publishing.WaitForExit();
    return publishing.ExitCode == 0 ? Path.Combine(folder, "Benchmark.dll") : throw new InvalidOperationException("The benchmark can't be published.");
}

// Alternates the two measurements, so that machine load affects both alike.
(double[] First, double[] Second) Alternate(string first, string second, int rounds)
{
    // ToArray runs the measurements once, here and in order; without it each of the two queries
    // below would start them all again.
    var results = Enumerable.Range(0, rounds).Select(_ => (First: Run(first), Second: Run(second))).ToArray();
    return (Middle(results.Select(result => result.First)), Middle(results.Select(result => result.Second)));
}

double[] Median(string measurement, int rounds) => Middle(Enumerable.Range(0, rounds).Select(_ => Run(measurement)).ToArray());

// Sorts the runs by their first number and returns the middle one whole, so its other numbers are
// no medians of their own: of (1.2, 5), (0.9, 7) and (1.0, 6) it returns (1.0, 6). With an even
// count it takes the later of the two in the middle.
static double[] Middle(IEnumerable<double[]> results)
{
    var sorted = results.OrderBy(result => result[0]).ToArray();
    return sorted[sorted.Length / 2];
}

// Runs a measurement in a new process and returns the numbers it printed, which must be separated
// by single spaces. A nonzero exit code or empty output throws.
double[] Run(string measurement)
{
    using var process = Process.Start(new ProcessStartInfo("dotnet", [program, measurement, Stopwatch.GetTimestamp().ToString(CultureInfo.InvariantCulture)])
    {
        RedirectStandardOutput = true,
    })!;
    // Reads to the end before waiting, since a child that fills the pipe would block and never
    // exit.
    var output = process.StandardOutput.ReadToEnd();
    process.WaitForExit();
    // double.Parse relies on the invariant culture, which parent and child both set at their
    // start.
    return process.ExitCode == 0 && output.Length > 0
        ? output.Split(' ').Select(double.Parse).ToArray()
        : throw new InvalidOperationException($"\"{measurement}\" could not be measured.");
}
