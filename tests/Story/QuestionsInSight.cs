/*
 * Checks that the story's questions stay on one page with what they ask about. One test reads the
 * script alone, while the other two open the dialogue box in a scene and measure what the game
 * lays out. Failing nodes or sentences are collected and asserted at the end, so that one run
 * names them together.
 */
using Dialogue;
using Dialogue.Views;
using Localization;
using TextTools;
using Tools.Story;

namespace Tests.StoryTests;

/// <summary>While the player answers, the dialogue box shows both the question and the Japanese sentence that it asks about.</summary>
public sealed class QuestionsInSight : GameTest
{
    private static IEnumerable<ScriptRecord> Nodes => new StoryBook(Path.Combine(Repository, "content")).Script.All("node");

    /// <summary>
    /// Judges the last two lines before the ask. Japanese followed by another text, or a line
    /// ending in a question mark followed by Japanese, would put the sentence and its question on
    /// different pages.
    /// </summary>
    [Fact]
    public void No_page_is_turned_between_a_sentence_and_the_question_about_it()
    {
        // What is typed or put in order is spelt out by the last text.
        var apart = Nodes.Where(static node => node.One("ask") is ["choice" or "shuffled" or "pay"] && node.All("answer").Any(static answer => answer[0] == "correct"))
            .Where(static node => node.Lines.TakeWhile(static line => line.Word != "ask").ToArray()
                is [.., { Text.Japanese: not null }, { Text: not null }] or [.., { Text.English: [.., '?'] }, { Text.Japanese: not null }]);
        Assert.Empty(apart.Select(static node => node.Key));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("fr")]
    public void Every_question_fits_on_one_page_at_the_largest_text_size(string language)
    {
        Scenes.OpenOnTopNow("Scenes/takamatsu_square");
        Seconds(1);
        LocalizationManager.Instance.SetLanguage(language);
        TextFontOptions.Instance.FontSize.Value = (int)TextFontOptions.Size.Big;
        var tooLong = new List<string>();
        foreach (var node in Nodes.Where(static node => node.All("answer").Any(static answer => answer[0] == "correct")))
        {
            var data = Assets.Load<DialogueNodeData>("Story/" + Conversations.PathOf(node.Key));
            DialogueManager.Instance.StartInteractiveDialogueObservable(data, portrait: null, interactableName: null);
            Seconds(0.5);
            var dialogue = Scenes.Find<DialogueDataContainer>()!;
            // Goes on until the last text before the question stands: 3 texts take 2 calls, one
            // text takes none.
            for (var pages = node.Lines.TakeWhile(static line => line.Word is not ("below" or "ask")).Count(static line => line.Text != null); pages > 1; pages--)
                dialogue.ContinueOrEndDialogue();
            Seconds(0.5);
            // The typer splits a text that is too long for the box, so one that fits is already on
            // its last page.
            var typer = Scenes.Find<DialogueTextView>()!.Get<TextTyper>()!;
            if (!typer.IsLastPage)
                tooLong.Add(node.Key);
            Assets.Load<UIFlow.UIScreenStack>("Screens/Stack").CloseAll();
            Seconds(0.5);
        }

        Assert.True(tooLong.Count == 0, string.Join(' ', tooLong));
    }

    [Fact]
    public void A_sentence_that_was_put_in_order_stands_in_one_line()
    {
        Scenes.OpenOnTopNow("Scenes/takamatsu_square");
        Seconds(1);
        var asked = Nodes.Where(static node => node.One("ask") is ["order"]).Select(static node => Assets.Load<DialogueNodeData>("Story/" + Conversations.PathOf(node.Key))).ToArray();
        Assets.Load<UIFlow.UIScreen>("Screens/Dialogue").Open();
        var blocks = Scenes.Find<AnswerByBlocksDataContainer>(includeInactive: true)!;
        // An object is shown only while its parents are active, so the whole chain is switched on
        // before positions are measured.
        for (var at = blocks.Object; at != null; at = at.Parent)
            at.SetActive(true);
        Frames(2);

        var tooLong = new List<string>();
        foreach (var sentence in asked.Select(static node => node.GetAnswers()[0].GetGameText().GetSentenceByBlock()!))
        {
            blocks.Init(sentence);
            // Fills the places that are still empty after Init, each with the block whose Position
            // is that place, which puts the sentence in its right order.
            for (var place = 0; place < blocks.GetNBlocks(isResult: true); place++)
                if (blocks.BlocksInResult[place] == AnswerByBlocksDataContainer.NoBlockIndex)
                    blocks.MoveBlock(Enumerable.Range(0, 99).First(block => blocks.GetBlock(block)!.Position == place));
            Seconds(0.1);
            var line = blocks.GetAllBelow<AnswerByBlockElementDataContainer>().Where(static block => block is { IsResult: true, IsActive.Value: true });
            // Blocks in one line share their Y, so a second value means that the sentence has
            // wrapped.
            if (line.Select(static block => block.Rect.Position.Y).Distinct().Count() > 1)
                tooLong.Add(sentence.ToString());
        }

        // The count keeps the test from passing because it found hardly anything to measure.
        Assert.Equal((true, ""), (asked.Length > 20, string.Join(' ', tooLong)));
    }
}
