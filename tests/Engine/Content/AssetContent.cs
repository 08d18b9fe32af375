/*
 * Checks how Assets loads, shares, reloads and drops content. A path stands for one instance:
 * references lead to it, and a changed file is read into it again, so holders of the instance see
 * the new values. The usual course of a test is Write, Load, Change, ReloadChanged; assigning
 * Assets.Root, even to its own value, drops what was loaded. The asset classes at the top give
 * these tests values, circles and late references to work on.
 */
namespace Tests.EngineTests.Content;

/// <summary>
/// Content fills only the start; OnLoaded copies it into Value, which play may change. Loading
/// afresh begins at the start again: 3 in the file, 8 in play, 3 after a reset.
/// </summary>
public abstract class Shared<T> : DataAsset
{
    [Authored] private T _start = default!;

    public T Value { get; set; } = default!;

    protected override void OnLoaded() => Value = _start;
}

public sealed class SharedCount : Shared<int>;

public sealed class Journey : DataAsset
{
    [Authored] private Journey? _next;
    [Authored] private SharedCount? _steps;
    [Authored] private string _title = "";

    public Journey? Next => _next;
    public string Title => _title;
    public SharedCount? Steps => _steps;
    /// <summary>
    /// Taken within OnLoaded to show that the next journey's fields are filled by then, even when
    /// the two refer to each other.
    /// </summary>
    public string? TitleOfNextWhenLoaded { get; private set; }
    /// <summary>
    /// Static because it must outlive the instances that it tells of; a test clears it before it
    /// counts.
    /// </summary>
    public static List<string> Unloaded { get; } = [];

    protected override void OnLoaded() => TitleOfNextWhenLoaded = _next?._title;
    protected override void OnUnloaded() => Unloaded.Add(Id);
}

public sealed class Atlas : DataAsset
{
    /// <summary>
    /// Lazy puts off the search for the journeys until Journeys is first read, so an atlas loads
    /// even while their files don't exist.
    /// </summary>
    [Authored] private Lazy<Journey[]> _journeys = null!;

    public Journey[] Journeys => _journeys.Value;
}

public sealed class AssetContent : ContentTest
{
    /// <summary>
    /// Out and Back refer to each other and share one Steps, which gives both a circle and an
    /// instance reached in two ways.
    /// </summary>
    private void WriteJourneys()
    {
        Write("Journeys/Out.json", """{ "type": "Journey", "title": "out", "next": "Journeys/Back", "steps": "Values/Steps" }""");
        Write("Journeys/Back.json", """{ "type": "Journey", "title": "back", "next": "Journeys/Out", "steps": "Values/Steps" }""");
        Write("Values/Steps.json", """{ "type": "SharedCount", "start": 3 }""");
    }

    [Fact]
    public void An_asset_is_one_instance_and_may_refer_in_circles()
    {
        WriteJourneys();

        var journey = Assets.Load<Journey>("Journeys/Out");

        // A backslash leads to the same instance as a slash, so the spelling of the separator
        // makes no second copy.
        Assert.Same(journey, Assets.Find<Journey>(@"Journeys\Out"));
        Assert.Same(journey, journey.Next!.Next);
        Assert.Same(journey.Steps, journey.Next.Steps);
        Assert.Equal(("back", "out"), (journey.TitleOfNextWhenLoaded, journey.Next.TitleOfNextWhenLoaded));
        Assert.Equal(("Journeys/Out", "Out", 3), (journey.Id, journey.Name, journey.Steps!.Value));
    }

    [Fact]
    public void A_reset_starts_run_time_values_afresh()
    {
        WriteJourneys();
        var steps = Assets.Load<SharedCount>("Values/Steps");
        steps.Value = 8;
        // Loading Back brings in Out through its "next", so two journeys are unloaded below. They
        // are sorted before comparing because their order is not promised.
        Assets.Load<Journey>("Journeys/Back");
        Journey.Unloaded.Clear();

        Assets.Root = Assets.Root;

        Assert.Equal(["Journeys/Back", "Journeys/Out"], Journey.Unloaded.Order());
        Assert.Equal(3, Assets.Load<SharedCount>("Values/Steps").Value);
    }

    [Fact]
    public void A_missing_resource_is_none_and_stays_so()
    {
        Assert.Null(Assets.Find<SharedCount>("Values/Steps"));
        WriteJourneys();
        // The first search found nothing, and that answer is remembered: the file written since
        // then doesn't change it.
        Assert.Null(Assets.Find<SharedCount>("Values/Steps"));
        Assert.Null(Assets.Find<Sprite>("town/shop"));
        Assert.Null(Assets.Find<Journey>("../Journeys/Out"));
    }

    [Fact]
    public void A_faulty_asset_takes_along_all_that_were_loaded_with_it()
    {
        WriteJourneys();
        Write("Values/Steps.json", """{ "type": "SharedCount", "start": "many" }""");
        // The fault lies two steps away, in the steps that the journey refers to. Had Out or Back
        // stayed loaded after it, the second Load would return them without a good Steps instead
        // of reading the 4.
        Assert.Throws<ContentException>(() => Assets.Load<Journey>("Journeys/Out"));

        Write("Values/Steps.json", """{ "type": "SharedCount", "start": 4 }""");
        Assert.Equal(4, Assets.Load<Journey>("Journeys/Out").Next!.Steps!.Value);
    }

    [Fact]
    public void Changed_files_are_read_again_into_the_same_instances()
    {
        WriteJourneys();
        Write("World/Sign.json", """{ "name": "Old" }""");
        Write("Words.tsv", "Key\tWord\na\told");
        var (journey, sign, words) = (Assets.Load<Journey>("Journeys/Out"), Assets.Load<Template>("World/Sign"), Assets.Load<Table>("Words"));
        Assert.Equal(0, Assets.ReloadChanged());

        Change("Journeys/Out.json", """{ "type": "Journey", "title": "new", "next": "Journeys/Back" }""");
        Change("World/Sign.json", """{ "name": "New" }""");
        Change("Words.tsv", "Key\tWord\na\tnew");
        // This file is broken on purpose. It counts among the four changed ones, yet the asset
        // keeps its last good value, 3.
        Change("Values/Steps.json", """{ "type": "SharedCount", "start": }""");
        Assert.Equal(4, Assets.ReloadChanged());

        // The new text has no "steps", so the field falls back to null and doesn't keep what the
        // old text gave it.
        Assert.Equal(("new", null), (journey.Title, journey.Steps));
        Assert.Same(journey, journey.Next!.Next);
        // The template was loaded before the change, but a copy made now follows the new file.
        Assert.Equal("New", sign.Copy().Name);
        Assert.Equal("new", words.Find("a")!["Word"]);
        Assert.Equal(3, Assets.Load<SharedCount>("Values/Steps").Value);
    }

    [Fact]
    public void Every_reader_of_a_file_hears_of_its_change_on_whatever_thread_it_read()
    {
        Write("Words.tsv", "Key\tWord");
        var hasHeard = new bool[10000];
        // Many threads register for the same file at once, and a registration lost between them
        // would leave a false in the array. Each callback writes only its own element, so the
        // array needs no lock.
        Parallel.For(0, hasHeard.Length, reader => Assets.FileOf("Words.tsv", () => hasHeard[reader] = true));

        Change("Words.tsv", "Key\tWord\na\tnew");
        Assets.ReloadChanged();

        Assert.DoesNotContain(false, hasHeard);
    }

    [Fact]
    public void What_may_wait_is_read_when_somebody_needs_it_but_checked_before()
    {
        // The journey named here is written only after the atlas is loaded; the first read of
        // Journeys then finds it.
        Write("Atlas.json", """{ "type": "Atlas", "journeys": ["Journeys/Out"] }""");
        var atlas = Assets.Load<Atlas>("Atlas");
        WriteJourneys();

        Assert.Same(Assets.Load<Journey>("Journeys/Out"), Assert.Single(atlas.Journeys));
        Assert.Empty(ContentCheck.FindFaults());

        Change("Atlas.json", """{ "type": "Atlas", "journeys": ["Journeys/Uot"] }""");
        Assets.ReloadChanged();
        // The new name leads nowhere, yet the loaded atlas still gives one journey after the
        // reload. Only the check after the reset reports the wrong name.
        Assert.Single(atlas.Journeys);
        Assets.Root = Assets.Root;
        Assert.Contains("did you mean \"Journeys/Out\"?", Assert.Single(ContentCheck.FindFaults()));
    }

    [Fact]
    public void A_changed_picture_shows_wherever_it_is_used()
    {
        const string red = "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP4z8DwHwAFAAH/VscvDQAAAABJRU5ErkJggg==";
        const string blue = "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNgYPj/HwADAgH/OSkZvgAAAABJRU5ErkJggg==";
        const string wider = "iVBORw0KGgoAAAANSUhEUgAAAAIAAAABCAYAAAD0In+KAAAADElEQVR42mNg+A+BAA/5A/3mxKLtAAAAAElFTkSuQmCC";
        // Each call gets a later hour as its write time, so a picture counts as changed however
        // quickly the writes follow each other.
        void Paint(string picture, int hour)
        {
            File.WriteAllBytes(PathOf("Dot.png"), Convert.FromBase64String(picture));
            File.SetLastWriteTimeUtc(PathOf("Dot.png"), new DateTime(2030, 1, 1, hour, 0, 0, DateTimeKind.Utc));
        }

        Paint(red, 1);
        var dot = Assets.Load<Texture>("Dot");
        Paint(blue, 2);
        Assets.ReloadChanged();
        Assert.Equal(Color.Blue, dot.Pixels[0]);

        Paint(wider, 3);
        Assets.ReloadChanged();
        // The third picture is not taken over: the texture keeps its width of 1 and the colour of
        // the second.
        Assert.Equal((1, Color.Blue), (dot.Width, dot.Pixels[0]));
    }

    [Fact]
    public void Tables_keep_the_first_row_of_a_key_and_report_the_others()
    {
        Write("Words.tsv", "Key\tWord\tMeaning\r\nK1\t山 \t\"mountain\"\nK2\t川\rK1\t丘\thill\n\tno key\n");
        var warnings = new List<string>();
        void Hear(LogLevel level, string message) => warnings.Add(message);
        Log.Written += Hear;
        var words = Assets.Load<Table>("Words");
        Log.Written -= Hear;

        Assert.Equal(["K1", "K2"], words.Rows.Select(row => row.Key));
        // Cells are kept as written, with the trailing blank and the quotation marks, and a cell
        // that the row lacks reads as an empty text.
        Assert.Equal(("山 ", "\"mountain\"", ""), (words.Find("K1")!["Word"], words.Find("K1")!["Meaning"], words.Find("K2")!["Meaning"]));
        Assert.Equal(["content/Words.tsv line 4 is left out: the key \"K1\" stands in line 2 already.", "content/Words.tsv line 5 is left out: it has no key."], warnings);
        // An unknown column throws, unlike a missing cell, so that a misspelt name isn't taken for
        // an empty text.
        Assert.Contains("did you mean \"Meaning\"?", Assert.Throws<ContentException>(() => words.Rows[0]["Meanings"]).Message);
    }

    private void Change(string file, string text)
    {
        Write(file, text);
        // A fixed time far from that of the first write makes the change visible even if both
        // writes fall into the same tick. A second Change of the same file would carry the same
        // time again.
        File.SetLastWriteTimeUtc(PathOf(file), new DateTime(2030, 1, 1));
    }
}
