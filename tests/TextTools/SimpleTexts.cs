using Tests.EngineTests;

namespace Tests.TextToolsTests;

public sealed class SimpleTexts : InterfaceTest
{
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

        Assert.Equal(shown.Replace(' ', '\n') + "\n", label.Text);
    }

    [Fact]
    public void A_field_that_vanishes_at_once_takes_no_text()
    {
        var field = OpenScreen("""
            { "name": "Name", "rect": {}, "TextField": { "display": "#Text" }, "InputFieldAutoActivatorOnEnable": {}, "children": [{ "name": "Text", "rect": {}, "Label": {} }] }
            """).Child("Name")!.Get<TextField>()!;
        Seconds(0.1);
        field.Object.SetActive(false);
        Seconds(0.2);
        field.Object.SetActive(true);
        Seconds(0.1);
        Assert.False(field.IsEditing);

        Seconds(0.12);
        Assert.True(field.IsEditing);
    }
}
