/*
 * Takes tab-separated tables from raw file to typed entries, and checks rebuilding, reloading and
 * the wording of faults. PriceList, at the end, is the reader under test: it turns a row into a
 * Price, counts its builds and rejects a price of 13 to play the broken row. Tables are written
 * before the assets that read them are loaded.
 */
using Tests.EngineTests.Content;
using Tools;

namespace Tests.ToolsTests;

/// <summary>Tables become entries, and what is wrong in them costs one row, not the game.</summary>
public sealed class TextTables : ContentTest
{
    /// <summary>
    /// Maps the names used in code to the columns of the file: "Coins" is read from "Price" and
    /// "New" from "IsNew".
    /// </summary>
    private const string Prices = """{ "type": "PriceList", "table": "Prices", "headers": [{ "key": "Coins", "value": "Price" }, { "key": "New", "value": "IsNew" }] }""";

    [Fact]
    public void Keep_the_columns_asked_for_and_the_first_row_of_each_key()
    {
        // Line ends of three kinds are mixed on purpose. The second K1, the row with an empty key,
        // the excluded "Old" and the row "f" without a key cell drop out. K3 lacks its last cell
        // but stays, with its spaces untouched.
        Write("Prices.tsv", "Note\tKey\tPrice\tIsNew\r\na\tK1\t12\t1\rb\tK2\t7\t\nc\tK1\t99\t0\nd\t\t5\t0\ne\tOld\t3\t0\nf\nd\tK3\t 4 ");

        var (header, keys, content) = CSVReaderUtils.LoadKeyContentDataCSV(PathOf("Prices.tsv"), '\t', "Key", ["Price", "IsNew"], ["Old"]);

        Assert.Equal("Price\tIsNew", header);
        Assert.Equal(["K1", "K2", "K3"], keys);
        Assert.Equal(["12\t1", "7\t", " 4 "], content);
    }

    /// <summary>
    /// Unreadable or empty coins become int.MaxValue, not 0. A decision is true for "true" in any
    /// case or for a number such as 1 or 7; "yes", 0 and a missing cell are false.
    /// </summary>
    [Theory]
    [InlineData("12 \t1", 12, true)]
    [InlineData("twelve\t TRUE", int.MaxValue, true)]
    [InlineData("-3\t7", -3, true)]
    [InlineData("\t0", int.MaxValue, false)]
    [InlineData("1\tyes", 1, false)]
    [InlineData("1", 1, false)]
    public void Cells_are_read_as_numbers_and_decisions(string cells, int coins, bool isNew)
    {
        Write("Prices.tsv", "Key\tPrice\tIsNew\nbell\t" + cells);
        Write("Prices.json", Prices);

        Assert.Equal(new Price(coins, isNew), Assets.Load<PriceList>("Prices").GenerateDictionary<Price>()["bell"]);
    }

    [Theory]
    [InlineData("PriceList")]
    [InlineData("PriceListOnDemand")]
    public void A_dictionary_is_built_at_the_first_reading_after_a_mark_and_after_a_change_of_the_file(string type)
    {
        Write("Prices.tsv", "Key\tPrice\tIsNew\nbroken\t13\t1\nbell\t12\t1");
        Write("Prices.json", Prices.Replace("PriceList", type));
        Write("Shop.json", """{ "type": "DictionaryDataVariable", "source": "Prices" }""");
        var (list, shop) = (Assets.Load<PriceList>("Prices"), Assets.Load<DictionaryDataVariable>("Shop"));
        var marks = new List<bool>();
        // Reads the dictionary from within the notification. A recorded true therefore means that
        // the listener, told of the mark, could already find the bell.
        shop.IsDirtyProperty.Subscribe(isDirty => marks.Add(isDirty && shop.Get<Price>("bell") != null));

        Assert.Equal((12, 1), (shop.Get<Price>("bell")!.Coins, list.Builds));
        Assert.Null(shop.Get<Price>("drum"));
        // The broken row is missing from the keys and the count as well, even where entries are
        // made on demand.
        Assert.Equal((false, "bell", 1), (shop.Contains("broken"), Assert.Single(shop.Keys), shop.Dictionary.Count));

        shop.MarkAsDirty();
        Assert.Equal((12, 2), (shop.Get<Price>("bell")!.Coins, list.Builds));
        Assert.Equal([false, true, false], marks);

        Write("Prices.tsv", "Key\tPrice\tIsNew\nbell\t15\t1");
        // Two writes in quick succession could carry the same time, so a clearly different one is
        // set for the reload to notice.
        File.SetLastWriteTimeUtc(PathOf("Prices.tsv"), new DateTime(2030, 1, 1));
        Assets.ReloadChanged();
        Assert.Equal(15, shop.Get<Price>("bell")!.Coins);
    }

    [Fact]
    public void All_that_read_the_same_table_hear_of_its_change()
    {
        Write("Prices.tsv", "Key\tPrice\tIsNew\nbell\t12\t1");
        Write("Street.json", Prices);
        Write("Market.json", Prices);
        PriceList[] lists = [Assets.Load<PriceList>("Street"), Assets.Load<PriceList>("Market")];
        Assert.All(lists, list => Assert.Equal(12, list.GenerateDictionary<Price>()["bell"].Coins));

        Write("Prices.tsv", "Key\tPrice\tIsNew\nbell\t15\t1");
        File.SetLastWriteTimeUtc(PathOf("Prices.tsv"), new DateTime(2030, 1, 1));

        // The result counts the one changed file, not the two lists that read it.
        Assert.Equal(1, Assets.ReloadChanged());
        Assert.All(lists, list => Assert.Equal(15, list.GenerateDictionary<Price>()["bell"].Coins));
    }

    /// <summary>
    /// The list must hold exactly one fault, so the good row "drum" goes unmentioned and a missing
    /// file or column brings no further complaints.
    /// </summary>
    [Theory]
    [InlineData("Price", "Key\tPrice\tIsNew", "There is no file \"content/Prices.tsv\"; did you mean \"Price.tsv\"?")]
    [InlineData("Prices", "Key\tPrise\tIsNew", "content/Prices.tsv line 1: Prices needs a column \"Price\"; did you mean \"Prise\"?")]
    [InlineData("Prices", "Key\tPrice\tIsNew\nbell\t13\t1\ndrum\t5\t0", "content/Prices.tsv: \"bell\" is left out of Prices. Nobody pays 13.")]
    public void Missing_files_columns_and_broken_rows_are_named(string file, string rows, string fault)
    {
        Write($"{file}.tsv", rows);
        Write("Prices.json", Prices);

        Assert.Equal([fault], ContentCheck.FindFaults());
    }
}

/// <summary>
/// Compared by value, which lets a test set an expected price beside a generated one.
/// </summary>
public sealed record Price(int Coins, bool IsNew);

public sealed class PriceListOnDemand : PriceList
{
    protected override bool MakesEntriesOnDemand => true;
}

public class PriceList : CSVDictionaryData
{
    public int Builds { get; private set; }

    protected override char Separator => '\t';

    /// <summary>
    /// Serves as the counter of builds, so reading an existing dictionary leaves Builds as it is.
    /// </summary>
    protected override void GenerateDictionaryLog() => Builds++;

    /// <summary>
    /// The content holds the requested cells joined by the separator, so it is split by the same
    /// one. An exception here costs this row alone, and its message ends up in the reported fault.
    /// </summary>
    protected override object GenerateDictionaryEntry(string key, string content)
    {
        var cells = content.Split(Separator);
        var price = new Price(GetIntContent("Coins", cells), GetBoolContent("New", cells));
        return price.Coins != 13 ? price : throw new InvalidOperationException("Nobody pays 13.");
    }
}
