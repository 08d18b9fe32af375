/*
 * Reads a ".sprites" text file, one sprite per line, and cuts the texture of the same path into
 * named sprites. Load builds the sheet and stops with a ContentException at the first malformed or
 * duplicate line. LoadSprite goes the other way: it splits a sprite path into sheet and name, and
 * gets the sheet through Assets.
 */
namespace Engine2D;

/// <summary>
/// A texture in the "Sprites" folder with the list of its sprites. Sprites are named after their sheet without that folder:
/// "town/shop" is the sprite "shop" of "Sprites/town".
/// </summary>
public sealed class SpriteSheet(Texture texture)
{
    private const string Folder = "Sprites/";

    private readonly Dictionary<string, Sprite> _sprites = [];

    public Texture Texture => texture;

    public IReadOnlyCollection<Sprite> Sprites => _sprites.Values;

    public Sprite? Find(string name) => _sprites.GetValueOrDefault(name);

    internal static SpriteSheet Load(string path)
    {
        var sheet = new SpriteSheet(Assets.Load<Texture>(path));
        var lines = File.ReadAllLines(ContentFolder.FullPath(path + ".sprites"));
        for (var i = 0; i < lines.Length; i++)
        {
            // Text after a number sign is ignored. Blank lines are skipped but still counted, so i
            // + 1 is the line in the file.
            var words = lines[i].Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0)
                continue;

            var sprite = ReadSprite(words, sheet.Texture) ?? throw ContentException.At(
                path + ".sprites", i + 1, "This should read: sprite NAME X Y WIDTH HEIGHT [slice LEFT TOP RIGHT BOTTOM] [pivot X Y], inside the picture.");
            if (!sheet._sprites.TryAdd(sprite.Name, sprite))
                throw ContentException.At(path + ".sprites", i + 1, $"There are two sprites \"{sprite.Name}\".");
        }

        return sheet;
    }

    internal static Sprite? LoadSprite(string path)
    {
        // The last slash divides sheet from sprite: "a/b/c" is the sprite "c" of "Sprites/a/b". A
        // path without a slash gives null.
        var end = path.LastIndexOf('/');
        return end < 0 ? null : Assets.Find<SpriteSheet>(Folder + path[..end])?.Find(path[(end + 1)..]);
    }

    internal static IEnumerable<string> AllSpritePaths() =>
        from sheet in ContentFolder.Paths(".sprites")
        where sheet.StartsWith(Folder, StringComparison.Ordinal)
        from sprite in Assets.Load<SpriteSheet>(sheet).Sprites
        select $"{sheet[Folder.Length..]}/{sprite.Name}";

    private static Sprite? ReadSprite(string[] words, Texture texture)
    {
        if (words.Length < 6 || words[0] != "sprite" || Numbers(words, 2, 4) is not [var x, var y, var width, var height])
            return null;

        var source = new Rectangle(x, y, width, height);
        if (width < 1 || height < 1 || !new Rectangle(0, 0, texture.Width, texture.Height).Contains(source))
            return null;

        // The pivot defaults to the middle of the bottom edge. The variable next is the index of
        // the first word not yet understood.
        var (slice, pivot, next) = (default(Slice), new Vector2(0.5f, 0), 6);
        if (next < words.Length && words[next] == "slice" && Numbers(words, next + 1, 4) is [var left, var top, var right, var bottom])
            (slice, next) = (new Slice(left, top, right, bottom), next + 5);
        // The file counts the pivot in pixels downwards from the top left, the sprite in fractions
        // upwards: 8 32 in a 16 x 32 sprite becomes (0.5, 0).
        if (next < words.Length && words[next] == "pivot" && Numbers(words, next + 1, 2) is [var pivotX, var pivotY])
            (pivot, next) = (new Vector2((float)pivotX / width, 1 - (float)pivotY / height), next + 3);
        // Words are left over if an option is misspelt, lacks a number or has "pivot" before
        // "slice"; the whole line is then refused.
        if (next < words.Length)
            return null;

        return new Sprite { Name = words[1], Texture = texture, Source = source, Slice = slice, Pivot = pivot };
    }

    private static int[]? Numbers(string[] words, int first, int count)
    {
        var numbers = new int[count];
        for (var i = 0; i < count; i++)
            if (first + i >= words.Length || !int.TryParse(words[first + i], out numbers[i]))
                return null;

        return numbers;
    }
}
