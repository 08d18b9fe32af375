/*
 * Checks that sprite sheets are drawn from text grids, redrawn only when their text changes, and
 * refused with file and line when the text is wrong. One test compares the real content folder,
 * while the others write texts into a temporary folder that is made for the test and deleted after
 * it.
 */
using Tools.Pictures;

namespace Tests;

public sealed class PictureMaking : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Every_picture_of_the_game_shows_what_its_text_says()
    {
        var outdated = PictureFolder.FindOutdated(Path.Combine(ContentFolder(), "Sprites"));

        Assert.True(outdated.Count == 0, "Run tools/Pictures and commit: " + string.Join(", ", outdated.Select(picture => picture.Path)));
    }

    [Fact]
    public void Only_a_changed_text_makes_its_picture_again()
    {
        Write("cast/looks.txt", "");
        Write("sign.txt", "# a sign\nsheet 3 2 centred\n\nsprite sign 1 0 2 2 slice 1 0 1 0\nr.\n,w\n");
        Write("dot.txt", "sheet 1 1\nsprite dot 0 0 1 1\nk\n");

        Assert.Equal(["dot", "sign"], PictureFolder.Update(_folder));
        Assert.Empty(PictureFolder.Update(_folder));
        // The word "centred" adds the pivot, half of the sprite's 2 by 2 size. The comment and the
        // blank line of the text leave no trace.
        Assert.Equal("sprite sign 1 0 2 2 slice 1 0 1 0 pivot 1 1\n", File.ReadAllText(Path.Combine(_folder, "sign.sprites")));
        // Pixels run row by row from the top. The sprite starts at column 1 of a sheet 3 wide, so
        // the first pixel of both rows stays empty; "r." and ",w" fill the other two.
        Assert.Equal(
            [default, DB16ColorPalette.FadedRed, default, default, new Color(20, 12, 28, 72), DB16ColorPalette.Peppermint],
            Png.Read(Path.Combine(_folder, "sign.png")));

        Write("dot.txt", "sheet 1 1\nsprite dot 0 0 1 1\nw\n");
        Assert.Equal(["dot"], PictureFolder.Update(_folder));
    }

    /// <summary>
    /// The number in brackets is the line, counted from 1. A sprite at column 1 that is 2 wide
    /// needs 3 columns and fails on a sheet of 2. Missing rows are reported at the line of the
    /// sprite, not at the end of the text.
    /// </summary>
    [Theory]
    [InlineData("sprite a 0 0 1 1\nk", "(1): a text grid starts with")]
    [InlineData("sheet 2 1\nsprite a 0 0 2 1\nk", "(3): the row has 1 letters instead of 2")]
    [InlineData("sheet 2 1\nsprite a 0 0 2 1\nkq", "(3): there is no colour 'q'")]
    [InlineData("sheet 2 1\nsprite a 1 0 2 1\nkk", "(2): \"a\" does not fit into the sheet")]
    [InlineData("sheet 2 1\nsprite a 0 0 2 2\nkk", "(2): \"a\" does not fit into the sheet")]
    [InlineData("sheet 2 2\nsprite a 0 0 2 2\nkk", "(2): the text ends within \"a\"")]
    public void A_wrong_text_is_refused_with_its_line(string text, string message)
    {
        Write("cast/looks.txt", "");
        Write("bad.txt", text);

        var fault = Assert.Throws<ContentException>(() => PictureFolder.Update(_folder));
        Assert.Contains("bad.txt", fault.Message);
        Assert.Contains(message, fault.Message);
    }

    private void Write(string file, string text)
    {
        var path = Path.Combine(_folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    /// <summary>
    /// Climbs from the folder of the test program until one contains "content", so tests work from
    /// whichever build folder they run in. Such a folder must exist further up.
    /// </summary>
    internal static string ContentFolder()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(folder.FullName, "content")))
            folder = folder.Parent!;
        return Path.Combine(folder.FullName, "content");
    }
}
