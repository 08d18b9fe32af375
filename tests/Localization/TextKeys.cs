/*
 * Looks for keys without a text in two places: in content, through ContentCheck, and in source
 * code, through a search for literal keys. The content test writes a scene with misspelt keys into
 * the small game of the base class. The other tests call Engine.Reset first and read the game's
 * own tables, where they also check that translations are filled in and French punctuation is
 * spaced correctly.
 */
using System.Text.RegularExpressions;
using Tools;

namespace Tests.LocalizationTests;

/// <summary>Finds localization keys that have no text.</summary>
public sealed class TextKeys : LocalizedContentTest
{
    [Fact]
    public void In_content_are_checked()
    {
        // Each wrong key lacks one letter of a real one, so that the check can suggest it. "Any
        // words" names no dictionary and is therefore no fault.
        Write("Scenes/Town.json", """
            { "objects": [
                { "Signboard": { "text": "Helo" } },
                { "Signboard": { "text": {
                    "dictionary": "Text/Interface",
                    "key": "By",
                    "parameters": [{ "key": "#NAME", "dictionary": "Text/Interface", "replacementKey": "Nam" }]
                } } },
                { "Signboard": { "text": { "key": "Any words" } } },
                { "TextLocalizer": { "key": "Bel" } }
            ] }
            """);

        Assert.Equal(
            [
                "content/Scenes/Town.json line 2: There is no text \"Helo\" in Text/Interface; did you mean \"Hello\"?",
                "content/Scenes/Town.json line 6: There is no text \"Nam\" in Text/Interface; did you mean \"Name\"?",
                "content/Scenes/Town.json line 5: There is no text \"By\" in Text/Interface; did you mean \"Bye\"?",
                "content/Scenes/Town.json line 9: There is no text \"Bel\" in Text/Interface; did you mean \"Bell\"?",
            ],
            ContentCheck.FindFaults());
    }

    [Fact]
    public void In_code_have_a_text_in_every_language()
    {
        // The reset has to come before Assets.Root and the loading, which would otherwise lead to
        // the small game that the constructor wrote.
        Engine.Reset();
        var source = Path.Combine(Path.GetDirectoryName(Assets.Root)!, "src");
        var texts = Assets.Load<GameTextDictionaryVariable>(GameText.InterfaceTexts);

        var faults =
            from file in Directory.EnumerateFiles(source, "*.cs", SearchOption.AllDirectories)
            from line in File.ReadLines(file).Index()
            from Match key in Regex.Matches(line.Item, "new LocalizedString\\(\"([^\"]+)\"\\)")
            let fault = texts.FindFault(key.Groups[1].Value)
            where fault != null
            select $"{Path.GetRelativePath(source, file)} line {line.Index + 1}: {fault}";

        Assert.Empty(faults);
        // The row's key is the message, so a failure names the text that lacks a translation.
        Assert.All(Assets.Load<Table>("Tables/interface").Rows, row => Assert.True(row["English"] != "" && row["French"] != "", row.Key));
    }

    /// <summary>Otherwise a line of a dialogue could begin with the mark alone.</summary>
    [Theory]
    [InlineData("interface", "French")]
    [InlineData("story", "French")]
    [InlineData("sentences", "meaning_fr")]
    [InlineData("lessons", "Explanation_fr")]
    [InlineData("form_explanations", "Explanation_fr")]
    public void French_marks_stay_with_the_word_before_them(string table, string column)
    {
        Engine.Reset();
        // The pattern begins with an ordinary space, at which a line may break. "Oui !" fails with
        // that space and passes with a no-break space.
        Assert.All(Assets.Load<Table>("Tables/" + table).Rows, row => Assert.DoesNotMatch(" [?!;:»]", row[column]));
    }
}
