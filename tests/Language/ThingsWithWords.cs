/*
 * Checks the things in a scene that stand for a word. The first test opens a scene and follows two
 * of them, one whose word is known beforehand and one whose word is unlocked while the scene runs.
 * The second needs no scene: it reads the content files as text and compares the name of each
 * sprite with the meanings of its word.
 */
using System.Text.RegularExpressions;
using Dialogue;
using RPG2D;
using Tools;
using Tools.Story;

namespace Tests.LanguageTests;

/// <summary>In Takamatsu, cars and cats say what they are called.</summary>
public sealed partial class ThingsWithWords : GameTest
{
    private const string Car = "K00036", Clock = "K00564";

    private static WordsSavedDataHolder Words => Assets.Load<WordsSavedDataHolder>("Saves/Words");

    private static List<VocabularyInteractable> Find(string word) => Scenes.FindAll<VocabularyInteractable>().FindAll(thing => thing.GetText().Key == word);

    [Fact]
    public void A_thing_answers_as_soon_as_its_word_is_known()
    {
        // Has to come before the scene opens, to cover a word that is known from the start; the
        // clock covers the other case.
        Words.UnlockWord(Car, save: false);
        Scenes.OpenOnTopNow("Scenes/takamatsu_square");
        Frames(2);
        // Assert.All passes on an empty list, so the things must be shown to exist first.
        Assert.NotEmpty(Find(Car));
        Assert.All(Find(Car), thing => Assert.True(thing.Get<Collider>()!.Enabled));
        var clock = Find(Clock)[0];
        Assert.False(clock.Get<Collider>()!.Enabled);

        var interactor = Scenes.Find<Interactor>()!;
        // The same spot makes the clock a candidate further down, so until then only the unknown
        // word keeps it from being one.
        interactor.Transform.Position = clock.Transform.Position + new Vector2(0, -1);
        Frames(3);
        Assert.False(interactor.IsPartOfTargetCandidate(clock));
        Words.UnlockWord(Clock, save: false);
        Frames(3);
        Assert.True(interactor.IsPartOfTargetCandidate(clock));

        interactor.Interact(clock);
        Frames();
        Assert.Contains("時計", Scenes.Find<GameTextDataContainer>()!.Value!.ToString());
        Assert.True(DialogueManager.Instance.IsDialogueRunning);
    }

    /// <summary>The name of the sprite, or the note above its letters in the sheet, has a meaning of the word.</summary>
    [Fact]
    public void A_thing_is_called_what_its_picture_shows()
    {
        var content = Path.Combine(Repository, "content");
        var words = new CourseTable(content, "words");
        var named = NamedSprite().Matches(File.ReadAllText(Path.Combine(content, "Language", "Pictures.json")));
        Assert.NotEmpty(named);
        Assert.All(named, thing =>
        {
            var (name, word) = (thing.Groups["name"].Value, words.Rows[thing.Groups["word"].Value]);
            var sheet = File.ReadAllText(Path.Combine(content, "Sprites", thing.Groups["sheet"].Value + ".txt"));
            // Joins the sprite's name, its underscores made spaces, with the # line directly above
            // it in the sheet. Without such a line only the name counts.
            var shown = $"{name.Replace('_', ' ')} {Regex.Match(sheet, $@"# (.*)\nsprite {name} ").Groups[1].Value}";
            // "car, automobile (old)" becomes the two meanings "car" and "automobile".
            var meanings = Remark().Replace(word["Meaning_en"], "").Split(',', '/').Select(static meaning => Regex.Escape(meaning.Trim()));
            // Whole words only, with an optional plural s: "car" is found in "two cars" but not in
            // "scarf".
            Assert.True(Regex.IsMatch(shown, $@"\b({string.Join('|', meanings)})s?\b"), $"{thing.Groups["sheet"].Value}/{name} is called {word["Word"]}, \"{word["Meaning_en"]}\", and shows \"{shown.Trim()}\".");
        });
    }

    /// <summary>
    /// The sheet takes everything up to the last slash: "a/b/clock" gives sheet "a/b" and name
    /// "clock".
    /// </summary>
    [GeneratedRegex("\"sprite\": \"(?<sheet>[^\"]+)/(?<name>[^\"/]+)\", \"wordKey\": \"(?<word>K\\d+)\"")]
    private static partial Regex NamedSprite();

    /// <summary>
    /// The note stands before the single tag, so that its text goes too and not merely its
    /// brackets.
    /// </summary>
    [GeneratedRegex(@"\([^)]*\)|\[note\].*\[/note\]|\[[^\]]*\]")]
    private static partial Regex Remark();
}
