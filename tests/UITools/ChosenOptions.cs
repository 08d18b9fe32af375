/*
 * Tests dropdowns whose chosen row stands for a value of the game. One is tied to the display's
 * resolution option in both directions; the other, TeaMenu, records what it is told. Both tests
 * compare the full list of reports, so one too many fails as surely as one missing.
 */
using Tests.EngineTests;
using Tools;
using UITools;

namespace Tests.UIToolsTests;

/// <summary>Dropdowns that stand for something in the game.</summary>
public sealed class ChosenOptions : InterfaceTest
{
    /// <summary>
    /// The number is an index into the resolutions below; -1 matches none of them, so the caption
    /// stays empty.
    /// </summary>
    [Theory]
    [InlineData(-1, "")]
    [InlineData(1, "1920x1080 60Hz")]
    public void A_window_size_that_the_display_does_not_list_is_left_alone(int chosen, string shown)
    {
        Screen.Resolutions = [new Resolution(1280, 720, 60), new Resolution(1920, 1080, 60)];
        var option = DisplayOptions.Instance.Resolution;
        option.Value = chosen;
        var written = new List<int>();
        // Subscribing delivers the current value at once; Skip(1) drops it, so the list holds
        // later writes.
        option.Property.Skip(1).Subscribe(written.Add);

        var dropdown = OpenScreen("""
            { "name": "Size", "rect": {}, "Dropdown": { "caption": "#Caption", "list": {}, "row": {} }, "ScreenResolutionOptionDropdown": {}, "children": [{ "name": "Caption", "rect": {}, "Label": {} }] }
            """).Child("Size")!.Get<Dropdown>()!;
        Assert.Equal((shown, 0), (dropdown.GetBelow<Label>()!.Text, written.Count));

        dropdown.Value = 0;
        option.Value = 1;
        Assert.Equal([0, 1], written);
        Assert.Equal(1, dropdown.Value);
    }

    [Fact]
    public void A_choice_is_told_each_time_its_dropdown_appears()
    {
        var menu = OpenScreen("""
            { "name": "Tea", "rect": {}, "Dropdown": { "caption": "#Caption", "list": {}, "row": {} }, "TeaMenu": {}, "children": [{ "name": "Caption", "rect": {}, "Label": {} }] }
            """).Child("Tea")!.Get<TeaMenu>()!;
        menu.SetOptions(["green", "black", "barley"]);
        menu.SetDropdownValue(2);
        menu.Object.SetActive(false);
        menu.SetDropdownValue(1);
        menu.Object.SetActive(true);

        // 0 comes from the first appearance and 2 from the change while active; 1 was set while
        // the menu was switched off and is told once.
        Assert.Equal([0, 2, 1], menu.Chosen);
    }
}

/// <summary>
/// The scene's JSON names this class as a component, so both must be renamed together.
/// </summary>
public sealed class TeaMenu : BaseDropdown
{
    public List<int> Chosen { get; } = [];

    protected override void OnDropdownValueChanged(int value) => Chosen.Add(value);
}
