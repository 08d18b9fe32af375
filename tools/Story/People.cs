/*
 * Writes an asset for each person and, after them, the list of those assets and a table from
 * person to portrait. The script gives a person's name, pitch and manner, while the sprite sheet
 * of the cast decides which portraits exist. ReferTo builds the reference from the same PathOf
 * that Write uses, so other kinds can point at a person whether or not Write has run.
 */
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>Makes everybody who speaks, with the lists of all of them and of their portraits.</summary>
public sealed class People : IStoryKind
{
    public static string ReferTo(string person, StoryBook book, ScriptRecord record) =>
        "Story/" + PathOf(book.Script.Find("person", person, record).Key);

    public void Write(StoryBook book)
    {
        var (people, portraits) = (new JsonArray(), new JsonObject());
        // Takes the second word of every line, so each line of this sheet needs at least two
        // words; an empty line would throw.
        var portrayed = File.ReadLines(Path.Combine(book.Content, "Sprites", "portraits_cast.sprites")).Select(static line => line.Split(' ')[1]).ToHashSet();
        foreach (var person in book.Script.All("person"))
        {
            // Without a figure of their own, persons wear the one in "cast/" that is named like
            // them.
            var figure = person.One("figure")?[0] ?? "cast/" + person.Key;
            // People with the same manner ask for the same "Manners/" asset, each time with empty
            // content.
            people.Add(book.AddAsset(PathOf(person.Key), "NPCData", new()
            {
                ["key"] = person.Key,
                ["npcName"] = DescribeName(person, book),
                ["pitch"] = double.Parse(person.Values[1], System.Globalization.CultureInfo.InvariantCulture),
                ["characterSkin"] = new JsonObject { ["skinElements"] = new JsonArray(new JsonObject { ["skin"] = "Figures/" + figure }) },
                ["_type"] = book.AddAsset("Manners/" + person.Values[2], "NPCType", []),
            }));

            // Figures of the crowd are shared, so a person's own portrait goes first.
            var portrait = portrayed.Contains(person.Key) ? person.Key : figure[(figure.LastIndexOf('/') + 1)..];
            // A person "anna" with the figure "crowd/baker" gets the portrait "anna" if the sheet
            // has it, else "baker". If it has neither, the person is left out of the table.
            if (portrayed.Contains(portrait))
                portraits[person.Key] = "portraits_cast/" + portrait;
        }

        book.AddAsset("People", "NPCDataList", new() { ["value"] = people });
        book.AddAsset("Portraits", "PortraitList", new() { ["value"] = portraits });
    }

    private static string PathOf(string person) => "People/" + person;

    /// <summary>
    /// "role" takes the person's own first text, which must exist. A word starting with "#", such
    /// as "#PLAYER", is a placeholder for the formatter to fill. Anything else is a key in the
    /// dictionary of names.
    /// </summary>
    private static JsonObject DescribeName(ScriptRecord person, StoryBook book) => person.Values[0] switch
    {
        "role" => book.AddText(person.Texts.First(), "person/" + person.Key, person),
        ['#', ..] placeholder => new JsonObject { ["key"] = placeholder, ["formatters"] = new JsonArray("Text/StoryTags") },
        var name => new JsonObject { ["key"] = name, ["dictionary"] = "Text/Names" },
    };
}
