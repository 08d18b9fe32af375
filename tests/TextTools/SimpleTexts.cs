/*
 * Checks two small text components: one that fills a label from an array of strings, and one that
 * makes an input field ready for typing whenever it is enabled.
 */
using Tests.EngineTests;

namespace Tests.TextToolsTests;

public sealed class SimpleTexts : InterfaceTest
{
    /// <summary>
    /// The names are sorted before they are dealt out in turn. With two columns, a, b, c go to
    /// columns 0, 1, 0, so column 1 shows b. A column count of -1 shows them all.
    /// </summary>
    [Theory]
    [InlineData("", "a b c")]
    [InlineData(""", "alphabeticalOrder": false""", "b a c")]
    [InlineData(""", "columnIndex": 1, "nColumns": 2""", "b")]
    [InlineData(""", "columnIndex": 0, "nColumns": 2""", "a c")]
    [InlineData(""", "columnIndex": 0, "nColumns": -1""", "a b c")]
    [InlineData(""", "columnIndex": 2""", "c")]
    [InlineData(""", "formatter": "Loud" """, "A B C")]
    public void Names_stand_in_columns(string how, string shown)
    {
        Write("Names.json", """{ "type": "StringArrayDataHolder", "value": ["b", "a", "c"] }""");
        Write("Loud.json", """{ "type": "UpperCaseTextFormatter" }""");
        var label = OpenScreen($$"""
            { "name": "Names", "rect": {}, "Label": {}, "TextViewFromStringArray": { "stringArray": "Names" {{how}} } }
            """).Child("Names")!.Get<Label>()!;

        // Each name ends with a line break, the last one too: "a c" stands for a, break, c, break.
        Assert.Equal(shown.Replace(' ', '\n') + "\n", label.Text);
    }

    [Fact]
    public void Who_sees_the_field_can_type_into_it()
    {
        var field = OpenScreen("""
            { "name": "Name", "rect": {}, "TextField": { "display": "#Text" }, "InputFieldAutoActivatorOnEnable": {}, "children": [{ "name": "Text", "rect": {}, "Label": {} }] }
            """).Child("Name")!.Get<TextField>()!;
        Type("a");
        // The "b" is typed while the field is inactive and must be lost. The "c" arrives without a
        // click, so enabling alone has to activate the field again.
        field.Object.SetActive(false);
        Type("b");
        field.Object.SetActive(true);
        Type("c");
        Assert.Equal("ac", field.Text);
    }
}
