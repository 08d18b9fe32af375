/*
 * Reads the C# sources as text and works out which folder uses which by comparing the names each
 * one declares with the names it mentions. FindUses strips comments and strings and returns one
 * example for each pair of folders; FindCircle reduces these pairs to those that keep a circle
 * alive. Features are compared by type names, general modules by namespaces and using directives.
 * Matching goes by name alone, so a word that merely equals a type name of another folder counts
 * as a use.
 */
using System.Text.RegularExpressions;

namespace Tests;

/// <summary>
/// The order in which the features of the game may use each other, as docs/architecture.md shows it. A feature is a folder of src/Vorsk.
/// </summary>
public sealed partial class FeatureLayers
{
    /// <summary>Each layer uses only those before it.</summary>
    private static readonly string[][] Layers =
    [
        ["Course", "WordTags"],
        ["Conjugation"],
        ["Dictionary"],
        ["Japanese", "SRS", "Kanjidex", "VirtualKeyboard"],
        ["ExempleSentences", "WordList"],
        ["JapaneseTest"],
        ["Lesson", "Battle", "FocusTest", "SmartTest", "VelmiraKanji"],
    ];

    [Fact]
    public void Features_use_only_the_layers_below_them_and_never_each_other_in_a_circle()
    {
        var uses = FindUses("Vorsk", static code => TypeDeclaration().Matches(code).Select(static type => type.Groups[1].Value), static code => TypeName().Matches(code).Select(static name => name.Value));
        // Maps each feature to the index of its layer. ToDictionary throws if a feature is listed
        // twice.
        var layerOf = Layers.SelectMany(static (layer, index) => layer.Select(feature => (feature, index))).ToDictionary();

        // A use must point to a smaller index: Japanese (3) may use Dictionary (2) but not SRS
        // (3). A folder missing from Layers passes here and is held only to the check for circles.
        Assert.DoesNotContain(uses, use => layerOf.TryGetValue(use.From, out var from) && layerOf.TryGetValue(use.To, out var to) && to >= from);
        Assert.Empty(FindCircle(uses));
    }

    [Fact]
    public void General_modules_never_use_each_other_in_a_circle() =>
        Assert.Empty(FindCircle(FindUses("Korvel", static code => Namespace().Matches(code).Select(static name => name.Groups[1].Value), static code => Using().Matches(code).Select(static name => name.Groups[1].Value))));

    /// <summary>Which folder uses which, with one example.</summary>
    private static (string From, string To, string Example)[] FindUses(string assembly, Func<string, IEnumerable<string>> declares, Func<string, IEnumerable<string>> names)
    {
        var root = Path.Combine(GameTest.Repository, "src", assembly);
        // Files directly under the root belong to no folder and are left out, as are build results
        // in bin and obj.
        var files =
            (from path in Directory.EnumerateFiles(root, "*.cs", SearchOption.AllDirectories)
             let parts = Path.GetRelativePath(root, path).Split(Path.DirectorySeparatorChar)
             where parts.Length > 1 && parts[0] is not ("bin" or "obj")
             select (Folder: parts[0], Name: parts[^1], Code: CommentOrText().Replace(File.ReadAllText(path), ""))).ToArray();
        // Several folders may declare the same name, so this is a lookup. It also gives an empty
        // sequence for unknown names, which lets every mentioned word be tried.
        var owners = files.SelectMany(file => declares(file.Code).Select(name => (name, file.Folder))).Distinct().ToLookup(static owner => owner.name, static owner => owner.Folder);
        // A name that the folder declares itself is never a use, even if other folders declare it
        // too.
        return
        [
            .. (from file in files
                from name in names(file.Code).Distinct()
                where !owners[name].Contains(file.Folder)
                from owner in owners[name]
                select (file.Folder, owner, $"{file.Name} uses {name}")).DistinctBy(static use => (use.Folder, use.owner)),
        ];
    }

    /// <summary>The uses that lie on circles: what remains when folders that use nothing, or that nothing uses, are taken away again and again.</summary>
    private static (string From, string To, string Example)[] FindCircle((string From, string To, string Example)[] uses)
    {
        while (true)
        {
            // A use stays only if its target uses something and its source is used. With A to B, B
            // to A and B to C, the last one goes because C uses nothing. A path between two
            // circles stays too. Each further round needs at least one removal, so the loop ends.
            var remaining = uses.Where(use => uses.Any(next => next.From == use.To) && uses.Any(previous => previous.To == use.From)).ToArray();
            if (remaining.Length == uses.Length)
                return uses;
            uses = remaining;
        }
    }

    /// <summary>
    /// Whichever starts first is matched, so two slashes inside a string go with the string and
    /// don't cut off the rest of the line.
    /// </summary>
    [GeneratedRegex(@"//.*|""(\\.|[^""\\\n])*""")]
    private static partial Regex CommentOrText();

    /// <summary>
    /// "record struct" has to stand before "record", or the word struct would be taken for the name
    /// of the type.
    /// </summary>
    [GeneratedRegex(@"\b(?:class|record struct|record|struct|interface|enum) +(\w+)")]
    private static partial Regex TypeDeclaration();

    /// <summary>
    /// Needs a capital and at least one more character, so type parameters such as T are not seen
    /// as names.
    /// </summary>
    [GeneratedRegex(@"\b[A-Z]\w+")]
    private static partial Regex TypeName();

    /// <summary>
    /// Multiline lets the pattern match at the start of any line, as the namespace follows the
    /// using directives.
    /// </summary>
    [GeneratedRegex(@"^namespace ([\w.]+);", RegexOptions.Multiline)]
    private static partial Regex Namespace();

    [GeneratedRegex(@"^using ([\w.]+);", RegexOptions.Multiline)]
    private static partial Regex Using();
}
