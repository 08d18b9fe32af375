/*
 * Runs the search for early Japanese over the story's content and accepts no finds but the listed
 * exceptions. FindEarlyWords builds the script anew for each call and applies the caller's change
 * before searching, so that planted lines don't reach other tests. The planted lines prove that
 * the search notices a word, and battles are searched separately.
 */
using Tools.Story;

namespace Tests.StoryTests;

/// <summary>The player must have had the lessons of all words and forms that the story shows.</summary>
public sealed class LearntJapanese : GameTest
{
    /// <summary>Lines that are heard before their lesson on purpose, with their translation below: those of the opening, and the crane's.</summary>
    private static readonly string[] HeardEarly =
    [
        "=p0_pombel_hello", "=p0_order_here", "=p0_seat_name", "=p0_steward_sushi",
        "=p1_torbek_bag", "=p1_belt_answer", "=p1_belt_wrong", "=p1_driver", "=p1_onishi_order", "=p2_crane",
    ];

    private static string Content => Path.Combine(Repository, "content");

    [Fact]
    public void People_and_signs_use_only_Japanese_that_the_player_has_learnt()
    {
        var early = FindEarlyWords().ToList();
        // The exception goes by the line's own Japanese, so a listed key that stands in braces in
        // a translation is still reported.
        string[] faults = [.. early.Where(static word => !HeardEarly.Contains(word.Line.Text!.Japanese)).Select(static word => word.ToString())];
        Assert.True(faults.Length == 0, string.Join('\n', faults));
        // An exception that the search no longer meets must leave the list, or it could hide a
        // later mistake.
        Assert.Empty(HeardEarly.Except(early.Select(static word => word.Line.Text!.Japanese)));
    }

    /// <summary>
    /// The rows plant words as Japanese, in braces or by key, in records that open at different
    /// steps. 坂 is reported at catPost.hello but not at catPost.lady; a null word means that no
    /// report may come.
    /// </summary>
    [Theory]
    [InlineData("node", "catPost.hello", "", "", "鈴 です。", "鈴")]
    [InlineData("node", "catPost.hello", "", "", "歩いて ください。", "歩いて")]
    [InlineData("node", "catPost.hello", "A {鈴}.", "Une clochette.", null, "鈴")]
    [InlineData("node", "catPost.hello", "A bell.", "Une {鈴}.", null, "鈴")]
    [InlineData("node", "catPost.hello", "{鈴}: \"bell\".", "Une {鈴}.", null, "鈴")]
    [InlineData("node", "catPost.hello", "{鈴}: \"bell\".", "{鈴} : « clochette ».", null, null)]
    [InlineData("node", "catPost.hello", "", "", "=p8_letter", "鈴")]
    [InlineData("node", "catPost.hello", "{=p8_letter}", "{=p8_letter}", null, "鈴")]
    [InlineData("node", "catPost.hello", "A {坂}.", "Une {坂}.", null, "坂")]
    [InlineData("node", "catPost.lady", "A {坂}.", "Une {坂}.", null, null)]
    [InlineData("node", "kuroda.peach", "", "", "鈴 です。", "鈴")]
    [InlineData("node", "pombel.cats", "A {鈴}.", "Une {鈴}.", null, "鈴")]
    [InlineData("node", "seventhBath.soaks", "A {鈴}.", "Une {鈴}.", null, "鈴")]
    [InlineData("look", "hillPagoda", "A {坂}.", "Une {坂}.", null, "坂")]
    [InlineData("sequence", "catHill", "", "", "坂 です。", "坂")]
    [InlineData("battle", "sakamoto", "A {鈴}.", "Une {鈴}.", null, "鈴")]
    public void A_word_before_its_lesson_is_found(string type, string key, string english, string french, string? japanese, string? word)
    {
        // Number 0 comes before an ask, so IsTyped can't take the planted line for a typed answer.
        var planted = new ScriptLine(0, "text", [], new(english, french, japanese));
        var found = FindEarlyWords(script => script.All(type).Single(record => record.Key == key).Lines.Insert(0, planted)).Where(early => early.Line == planted);
        if (word == null)
            Assert.Empty(found);
        else
            Assert.Contains(word, found.Select(static early => early.Word));
    }

    [Fact]
    public void Battles_ask_only_what_was_taught_when_they_can_first_be_fought()
    {
        var early = new JapaneseBeforeItsLesson(Content, new StoryBook(Content).Script).FindInBattles().ToList();
        Assert.True(early.Count == 0, string.Join('\n', early));
    }

    private static IEnumerable<JapaneseBeforeItsLesson.EarlyWord> FindEarlyWords(Action<Script>? change = null)
    {
        var script = new StoryBook(Content).Script;
        // Has to happen before the constructor below, which settles the steps from the script as
        // it then stands.
        change?.Invoke(script);
        return new JapaneseBeforeItsLesson(Content, script).Find();
    }
}
