/*
 * Writes small JSON assets, loads a conjugation form from them and checks what it derives from its
 * data. One test covers the sort order and table title that come from its groups, the other the
 * name, audio tag and explanation it gives for a godan verb. The files must be written before the
 * form that refers to them is loaded.
 */
using Tests.EngineTests.Content;

namespace Tests.ConjugationTests;

/// <summary>Forms have a name, a place in the conjugation table, and an explanation that fits the word.</summary>
public sealed class DescribedForms : ContentTest
{
    /// <summary>
    /// Groups fill decimal places from the hundred thousands down: 1 2 3 gives 123000, and 1 10
    /// gives 100000 + 10 × 10000 = 200000. Only the first six count, so the eight groups give
    /// 111111, while the title still comes from the last one, Group 9.
    /// </summary>
    [Theory]
    [InlineData("", "", 0)]
    [InlineData("1 2 3", "Group 3", 123000)]
    [InlineData("1 3 0", "Group 0", 130000)]
    [InlineData("1 10", "Group 10", 200000)]
    [InlineData("1 1 1 1 1 1 1 9", "Group 9", 111111)]
    public void Stand_in_the_order_of_their_groups(string groups, string title, int order)
    {
        var orders = groups.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        foreach (var group in orders)
            Write($"Groups/{group}.json", $$"""{ "type": "ConjugationFormCategory", "title": { "key": "Group {{group}}" }, "displayOrder": {{group}} }""");
        Write("Form.json", $$"""{ "type": "ConjugationFormData", "tag": "a", "categories": [{{string.Join(", ", orders.Select(group => $"\"Groups/{group}\""))}}] }""");
        var form = Assets.Load<ConjugationFormData>("Form");

        Assert.Equal((order, title), (form.GetDisplayOrder(), form.TableDisplayName));
    }

    /// <summary>
    /// An override for the word's type and category replaces the general text, even when it has no
    /// text itself and so leaves nothing. An override without a category does not apply to a godan
    /// verb, so the general text stays.
    /// </summary>
    [Theory]
    [InlineData("", "Past", "a", "")]
    [InlineData(""", "otherName": { "key": "-ta" }, "audioTag": "b" """, "Past | -ta", "b", "")]
    [InlineData(""", "complementaryInformation": { "key": "for all" }""", "Past", "a", "for all")]
    [InlineData(""", "complementaryInformation": { "key": "for all" }, "overrideAdditionalInformation": [{ "entryType": "Verb", "category": "Godan", "text": { "key": "godan" } }]""", "Past", "a", "godan")]
    [InlineData(""", "complementaryInformation": { "key": "for all" }, "overrideAdditionalInformation": [{ "entryType": "Verb", "text": { "key": "none" } }]""", "Past", "a", "for all")]
    [InlineData(""", "complementaryInformation": { "key": "for all" }, "overrideAdditionalInformation": [{ "entryType": "Verb", "category": "Godan" }]""", "Past", "a", "")]
    public void Explain_themselves_by_the_kind_of_word(string more, string name, string audioTag, string explanation)
    {
        Write("Verb.json", """{ "type": "ConjugableEntryType", "key": "verb" }""");
        Write("Godan.json", """{ "type": "ConjugableEntryCategory" }""");
        Write("Form.json", $$"""{ "type": "ConjugationFormData", "tag": "a", "fullName": { "key": "Past" }{{more}} }""");
        var form = Assets.Load<ConjugationFormData>("Form");
        var (verb, godan) = (Assets.Load<ConjugableEntryType>("Verb"), Assets.Load<ConjugableEntryCategory>("Godan"));

        Assert.Equal((name, audioTag, explanation), (form.FullText, form.AudioTag, form.GeAdditionalInformation(verb, godan)));
        Assert.Equal(explanation.Length > 0, form.HasTooltip(verb, godan));
    }
}
