/*
 * Checks ReactiveValue and the values derived from it: who hears a change, in which order and how
 * often. Listen subscribes a named handler that notes its name with the number, and may then react
 * by changing the value or the subscriptions. Heard joins and empties the notes, so a string such
 * as "a2 b2" is the exact course since the last call. Several tests call it once just to drop what
 * subscribing told.
 */
namespace Tests.EngineTests;

public sealed class ReactiveValues : GameTest
{
    private readonly ReactiveValue<int> _value = new(1);
    private readonly List<string> _heard = [];

    private IDisposable Listen(string name, Action<int>? react = null) => _value.Subscribe(value =>
    {
        _heard.Add($"{name}{value}");
        react?.Invoke(value);
    });

    private string Heard()
    {
        var heard = string.Join(' ', _heard);
        _heard.Clear();
        return heard;
    }

    [Fact]
    public void Subscribers_hear_the_current_value_then_changes_and_forced_ones()
    {
        Listen("a");
        _value.Skip(1).Subscribe(value => _heard.Add($"later{value}"));
        Assert.Equal("a1", Heard());

        _value.Value = 1;
        // Setting an equal value is silent. SetValue with forceNotify and ForceNotify tell
        // everybody all the same.
        Assert.Equal("", Heard());
        _value.Value = 2;
        _value.SetValue(2, forceNotify: true);
        _value.ForceNotify();
        Assert.Equal("a2 later2 a2 later2 a2 later2", Heard());
    }

    [Fact]
    public void A_change_inside_a_handler_replaces_the_one_under_way()
    {
        Listen("a");
        // The reaction raises small values to 3. Hearing 3 it sets 3 again, which is no change,
        // and so the chain ends.
        Listen("b", value => _value.Value = Math.Max(value, 3));
        Listen("c");
        Assert.Equal("a1 b1 a3 b3 c3", Heard());

        _value.Value = 2;
        // While 2 is being told, b sets 3. The new round runs from the start, and the old one is
        // given up, so c hears 3 but never 2.
        Assert.Equal("a2 b2 a3 b3 c3", Heard());
    }

    [Fact]
    public void A_handler_added_during_a_change_hears_the_new_value_once()
    {
        IDisposable? added = null;
        Listen("a", value =>
        {
            if (value == 2)
                added ??= Listen("new");
        });
        Listen("b");
        Heard();

        _value.Value = 2;
        // The newcomer hears 2 on subscribing and is left out of the rest of that round. From the
        // next change on it comes last, in order of joining.
        Assert.Equal("a2 new2 b2", Heard());
        _value.Value = 3;
        Assert.Equal("a3 b3 new3", Heard());
    }

    [Fact]
    public void Handlers_that_leave_during_a_change_disturb_nobody()
    {
        IDisposable? b = null;
        IDisposable? c = null;
        using var a = Listen("a", value =>
        {
            // Subscribing calls this handler at once with 1, when b and c are still null. They may
            // only be used on the later change to 2.
            if (value != 2)
                return;
            b!.Dispose();
            c!.Dispose();
        });
        b = Listen("b");
        c = Listen("c");
        Listen("d");
        Heard();

        _value.Value = 2;
        _value.Value = 3;
        // b and c were still due to hear 2 when they were disposed, and must not. d behind them
        // must lose nothing.
        Assert.Equal("a2 d2 a3 d3", Heard());
    }

    [Fact]
    public void A_fault_in_one_handler_is_logged_and_the_others_still_hear()
    {
        var faults = new List<string>();
        void Note(Exception exception) => faults.Add(exception.Message);
        Log.ExceptionThrown += Note;
        Listen("a", value =>
        {
            if (value == 2)
                throw new InvalidOperationException("broken");
        });
        Listen("b");
        Heard();

        _value.Value = 2;
        _value.Value = 3;
        Log.ExceptionThrown -= Note;

        // The failing handler notes its value before it throws. Its a3 shows that a fault does not
        // end the subscription.
        Assert.Equal("a2 b2 a3 b3", Heard());
        Assert.Equal(["broken"], faults);
    }

    private sealed record Word(string Text);

    [Fact]
    public void Sameness_is_the_types_own()
    {
        Assert.Equal(0, Changes(new Word("ねこ"), new Word("ねこ")));
        Assert.Equal(1, Changes(new Word("ねこ"), new Word("いぬ")));
        // Arrays compare by reference, so equal contents still count as a change, unlike the two
        // equal records above.
        Assert.Equal(1, Changes<int[]>([1], [1]));
        Assert.Equal(0, Changes(new Vector2(0.1f + 0.2f, 1), new Vector2(0.3f, 1)));
        Assert.Equal(1, Changes(new Vector2(0, 1), new Vector2(0.0001f, 1)));
        Assert.Equal(1, Changes(new Color(1, 2, 3), new Color(1, 2, 4)));
    }

    private static int Changes<T>(T first, T second)
    {
        var changes = 0;
        var value = new ReactiveValue<T>(first);
        // Without Skip the first value would count too. As it is, the result is 0 for the same and
        // 1 for different.
        value.Skip(1).Subscribe(_ => changes++);
        value.Value = second;
        return changes;
    }

    [Fact]
    public void A_derived_value_is_current_without_subscribers_and_tells_only_its_own_changes()
    {
        var isHigh = _value.Derive(value => value > 10);
        // Nobody has subscribed yet, so reading must itself bring the result up to date with the
        // source.
        Assert.False(isHigh.Value);
        _value.Value = 11;
        Assert.True(isHigh.Value);

        var subscription = isHigh.Subscribe(value => _heard.Add($"{value}"));
        _value.Value = 12;
        _value.ForceNotify();
        _value.Value = 3;
        // 12 leaves the result true and is not told, nor is the forced notice of the source passed
        // on. Only the fall to 3 gives False.
        Assert.Equal("True False", Heard());

        subscription.Dispose();
        _value.Value = 20;
        Assert.Equal("", Heard());
        Assert.True(isHigh.Value);
    }

    [Fact]
    public void Whoever_joins_a_derived_value_during_a_change_hears_it_once()
    {
        var other = new ReactiveValue<int>(10);
        var sum = _value.Derive(other, (one, two) => one + two);
        var joined = false;
        Listen("a", value =>
        {
            // The flag keeps a second subscription from being made, should 2 be told again.
            if (value != 2 || joined)
                return;
            joined = true;
            sum.Subscribe(total => _heard.Add($"new{total}"));
        });
        sum.Subscribe(total => _heard.Add($"sum{total}"));
        Heard();

        _value.Value = 2;
        // The newcomer joins before the sum has told its own change. The older subscriber must
        // hear 12 first, then the newcomer, and neither may hear it again when the round goes on.
        Assert.Equal("a2 sum12 new12", Heard());
        other.Value = 20;
        Assert.Equal("sum22 new22", Heard());
    }

    [Fact]
    public void Telling_subscribers_allocates_nothing()
    {
        var sum = 0;
        var doubled = _value.Derive(value => value * 2);
        _value.Subscribe(value => sum += value);
        doubled.Subscribe(value => sum += value);
        // One change before measuring keeps costs that arise only the first time out of the count.
        _value.Value = 2;

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++)
            _value.Value = i;
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        // Each value v adds v and its double, so 3v. The start with 1 gives 3, the change to 2
        // gives 6, and the loop adds three times the sum of 0 to 999.
        Assert.Equal(3 + 6 + 999 * 1000 / 2 * 3, sum);
    }
}
