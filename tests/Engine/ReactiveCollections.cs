/*
 * Checks what ReactiveList and ReactiveDictionary tell their subscribers, and in which order.
 * Handlers for the different events all write into one shared list of words, so a single joined
 * string shows both content and sequence. Heard empties that list, which makes each check cover
 * only what happened since the last one.
 */
namespace Tests.EngineTests;

public sealed class ReactiveCollections : GameTest
{
    private readonly List<string> _heard = [];

    private string Heard()
    {
        var heard = string.Join(", ", _heard);
        _heard.Clear();
        return heard;
    }

    [Fact]
    public void A_list_tells_each_change_with_its_place()
    {
        var list = new ReactiveList<string>();
        list.Added.Subscribe(item => _heard.Add($"+{item.Index}{item.Value}"));
        list.Removed.Subscribe(item => _heard.Add($"-{item.Index}{item.Value}"));
        list.Replaced.Subscribe(item => _heard.Add($"{item.Index}{item.Old}>{item.New}"));
        list.Cleared.Subscribe(_ => _heard.Add("cleared"));
        list.ReactiveCount.Subscribe(count => _heard.Add($"#{count}"));
        // Skip(1) drops the count that is told at once on subscribing, so this listener is silent
        // until the first change.
        list.ReactiveCount.Skip(1).Subscribe(count => _heard.Add($"later#{count}"));

        list.AddRange(["a", "c"]);
        // AddRange tells its items one by one, and the count follows after each. The #0 dates from
        // subscribing.
        Assert.Equal("#0, +0a, #1, later#1, +1c, #2, later#2", Heard());
        list.Insert(1, "b");
        list[0] = "x";
        Assert.Equal("+1b, #3, later#3, 0a>x", Heard());
        Assert.True(list.Remove("b"));
        Assert.False(list.Remove("b"));
        list.Clear();
        // The second Remove finds nothing and is silent. Clear gives one notice and the new count,
        // not a removal for each item left.
        Assert.Equal("-1b, #2, later#2, cleared, #0, later#0", Heard());
    }

    [Fact]
    public void A_dictionary_keeps_the_order_of_insertion()
    {
        var words = new ReactiveDictionary<string, int> { ["ねこ"] = 1, ["いぬ"] = 2, ["とり"] = 3 };
        words.Added.Subscribe(entry => _heard.Add($"+{entry.Key}{entry.Value}"));
        words.Removed.Subscribe(entry => _heard.Add($"-{entry.Key}{entry.Value}"));
        words.Replaced.Subscribe(entry => _heard.Add($"{entry.Key}{entry.Old}>{entry.New}"));
        words.Cleared.Subscribe(_ => _heard.Add("cleared"));
        words.ReactiveCount.Skip(1).Subscribe(count => _heard.Add($"#{count}"));

        words["ねこ"] = 9;
        Assert.Equal("ねこ1>9", Heard());
        Assert.True(words.Remove("いぬ"));
        words["いぬ"] = 4;
        Assert.Equal("-いぬ2, #2, +いぬ4, #3", Heard());
        // Replacing a value keeps the key's place, whereas removing and adding again moves it to
        // the end.
        Assert.Equal(["ねこ", "とり", "いぬ"], words.Keys);
        Assert.Throws<ArgumentException>(() => words.Add("ねこ", 1));

        words.Clear();
        Assert.False(words.Remove("ねこ"));
        // The refused Add and the Remove on the empty dictionary have told nobody anything.
        Assert.Equal("cleared, #0", Heard());
    }

    [Fact]
    public void The_count_is_right_inside_the_handlers_of_a_change()
    {
        var list = new ReactiveList<int>();
        var hasItems = list.ReactiveCount.Derive(count => count > 0);
        hasItems.Subscribe(has => _heard.Add($"{has}"));
        // Take(1) lets this happen only for the first item. It joins the count while a change is
        // still being told, the hardest moment to be told exactly once.
        list.Added.Take(1).Subscribe(_ => list.ReactiveCount.Subscribe(count => _heard.Add($"new{count}")));
        list.Added.Subscribe(_ => _heard.Add($"{list.ReactiveCount.Value} {hasItems.Value}"));

        list.Add(5);
        // The older listener's True comes before the newcomer's new1, and new1 is not repeated
        // when the change has been told. Inside the second handler both the count and the value
        // derived from it are already up to date.
        Assert.Equal("False, True, new1, 1 True", Heard());
    }
}
