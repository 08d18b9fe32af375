/*
 * Checks how options store, announce and read their values, both as live objects and through the
 * manager by key. The constructor subscribes before a test begins, so _changes holds the
 * announcements of that test in order.
 */
using Tools;

namespace Tests.ToolsTests;

public sealed class Options : GameTest
{
    private readonly List<string> _changes = [];

    public Options() => OptionsManager.Instance.OnOptionChanged.Subscribe(option => _changes.Add($"{option.Key} {option.GetOptionValue()}"));

    [Fact]
    public void Only_what_differs_is_kept_and_told()
    {
        var option = new BoolOption("rain", true);

        option.SetValue(true);
        Assert.False(Settings.Has("rain"));

        option.SetValue(false);
        option.SetValue(false);
        option.SetOption("yes");
        // The fallback 7 would show that nothing was stored. "yes" is no readable decision, so the
        // option stays false.
        Assert.Equal(0, Settings.GetInt("rain", 7));

        option.SetOption(" TRUE");
        option.SetValue(false);
        option.ResetToDefault();

        Assert.Equal(["rain False", "rain True", "rain False", "rain True"], _changes);
        Assert.Equal((true, 1), (option.Property.Value, Settings.GetInt("rain")));
    }

    /// <summary>
    /// The manager stores 12 under the bare key and ignores "fast"; the option made afterwards
    /// prefers the stored 12 to its default 3.
    /// </summary>
    [Fact]
    public void An_option_that_is_not_in_use_yet_finds_its_value_later()
    {
        OptionsManager.Instance.SetOptionValue("pace", "12", OptionType.Int);
        OptionsManager.Instance.SetOptionValue("pace", "fast", OptionType.Int);

        Assert.Equal(12, new IntOption("pace", 3).Value);
    }

    /// <summary>
    /// A lone comma counts as a decimal point, but "1,234.5" mixes both and is refused, which
    /// leaves the default 1.
    /// </summary>
    [Theory]
    [InlineData("0.65", 0.65f)]
    [InlineData("0,65", 0.65f)]
    [InlineData("1,234.5", 1)]
    [InlineData("loud", 1)]
    public void Decimals_are_read_alike_on_every_device(string text, float value)
    {
        var volume = new FloatOption("volume", 1);
        volume.SetOption(text);
        OptionsManager.Instance.SetOptionValue("unused", text, OptionType.Float);

        Assert.Equal((value, value), (volume.Value, Settings.GetFloat("unused", 1)));
    }

    [Fact]
    public void An_option_that_says_nothing_has_an_empty_text() => Assert.Equal("", new StringOption("name", null).GetOptionValue());
}
