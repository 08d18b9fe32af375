/*
 * Checks the rules by which quests start, advance, end, are followed and are saved, with the three
 * small quests of the base class. Start and Do change the progress; the subscriptions of the base
 * class write each event into a journal, and TakeJournal returns and empties it. Followed gives
 * the current quest and its objective as "quest: objective", with nothing after the colon if no
 * objective may be shown. The expected texts thus fix both the order of events and the number of
 * saves.
 */
namespace Tests.QuestTests;

public sealed class QuestProgress : QuestTest
{
    [Fact]
    public void A_quest_starts_advances_and_ends_with_its_last_objective()
    {
        Start("lantern");
        Assert.Equal(("start lantern, save", "lantern: ask"), (TakeJournal(), Followed));

        Do("lantern", "ask");
        // The repetition must leave no trace: the journal holds one "did ask" and one save.
        Do("lantern", "ask");
        Assert.Equal(("did ask, save", "lantern: buy"), (TakeJournal(), Followed));

        Do("lantern", "buy");
        // The step that remains is hidden, so the quest is still followed but names no objective.
        Assert.Equal(("did buy, save", "lantern: "), (TakeJournal(), Followed));

        Do("lantern", "light");
        // The end of the quest is announced before its last objective, and one save covers both.
        Assert.Equal(("end lantern, did light, save", ": "), (TakeJournal(), Followed));

        Start("lantern");
        Do("lantern", "ask");
        Assert.Equal(("", true), (TakeJournal(), Progress.IsQuestCompleted(Quest("lantern"))));
    }

    [Fact]
    public void An_objective_starts_its_quest()
    {
        Do("cat", "stroke");
        // Starting and completing save separately. Nothing is offered afterwards, because feed
        // waits for ask, which belongs to the lantern.
        Assert.Equal(("start cat, save, did stroke, save", "cat: "), (TakeJournal(), Followed));

        Do("lantern", "ask", follow: false);
        Assert.Equal("lantern", Progress.NotCompletedQuests[^1].Key);
        Progress.FollowQuest(Quest("cat"));
        Assert.Equal("cat: feed", Followed);
    }

    [Fact]
    public void Objectives_are_offered_in_order_unless_they_wait_for_nothing_or_for_something_else()
    {
        Start("cat");
        // Feed is listed first but waits for ask, so stroke is offered. Once ask is done in the
        // other quest, feed takes its place.
        Assert.Equal("cat: stroke", Followed);
        Do("lantern", "ask");
        Progress.FollowQuest(Quest("cat"));
        Assert.Equal("cat: feed", Followed);
    }

    [Fact]
    public void After_a_quest_the_latest_main_quest_is_followed()
    {
        Start("cat");
        Start("lantern");
        Start("stone");
        Assert.Equal("stone: lift", Followed);
        Do("stone", "lift");
        // The stone was optional. Of the two main quests the lantern started later than the cat,
        // so it is next.
        Assert.Equal("lantern: ask", Followed);

        TakeJournal();
        Progress.CompleteQuest(Quest("lantern"), save: false);
        // Completing a quest completes its open objectives one after the other, and the end is
        // again announced before the last of them.
        Assert.Equal(("did ask, save, did buy, save, end lantern, did light, save", "cat: feed"), (TakeJournal(), Followed));
        // The flags choose main and optional quests: the lantern counts for the first, the stone
        // for the second.
        Assert.Equal((0, 1, 1, 2), (Count(false, false), Count(true, false), Count(false, true), Count(true, true)));

        static int Count(bool main, bool optional) => Progress.GetCompletedQuestsCount(main, optional);
    }

    [Fact]
    public void The_slot_keeps_everything_also_what_the_game_no_longer_knows()
    {
        // R holds running quests with their finished objectives in O, and C the completed ones.
        // The game knows neither "lost" nor "gone", the cat has no O, and stone occurs twice.
        WriteInSlot("quests.data", """{ "R": [{ "K": "lost", "O": ["a"] }, { "K": "cat" }, { "K": "lantern", "O": ["ask"] }], "C": ["stone", "gone", "stone"] }""");
        Progress.Load(Slot);
        Assert.Equal(("lantern: buy", 3), (Followed, Progress.CompletedQuests.Count));
        // The list runs from the followed quest backwards, hence Reverse. A quest the game does
        // not know appears as null.
        Assert.Equal([null, "cat", "lantern"], Progress.GetCurrentQuests().Select(static quest => quest?.Key).Reverse());

        Do("cat", "stroke", follow: false);
        Progress.Unload();
        Assert.Empty(Progress.NotCompletedQuests);
        Progress.Load(Slot);
        Assert.Equal("lantern: buy", Followed);
        // The unknown entries survive the writing, while the second stone is dropped.
        Assert.Equal("""{"R":[{"K":"lost","O":["a"]},{"K":"cat","O":["stroke"]},{"K":"lantern","O":["ask"]}],"C":["stone","gone"]}""", string.Concat(File.Where(static character => !char.IsWhiteSpace(character))));
    }

    [Fact]
    public void Whoever_hears_of_a_start_may_act_at_once()
    {
        using var eager = Progress.OnQuestStarted.Subscribe(static quest => Progress.CompleteQuest(quest, save: false));
        Do("stone", "lift");
        // The listener completes the quest inside the start. Its save comes first, then that of
        // the start, and the objective that Do wanted is already done and is not reported again.
        Assert.Equal(("start stone, end stone, did lift, save, save", 1), (TakeJournal(), Progress.CompletedQuests.Count));
    }

    [Fact]
    public void Commands_start_and_complete()
    {
        foreach (var command in (string[])["StartQuest", "CompleteQuest", "CompleteObjective"])
            Write($"{command}.json", $$"""{ "type": "{{command}}Command", "command": "{{command}}", "gameQuestList": "Quests", "savedQuest": "Progress" }""");

        // No argument gives 5, listing gives 0 and an unknown quest 1. With nothing running,
        // completing fails with 1 too, and none of this touches the journal.
        Assert.Equal((5, 0, 1), (Run("StartQuest"), Run("StartQuest", "-list"), Run("StartQuest", "dog")));
        Assert.Equal((1, 1, 1), (Run("CompleteQuest", "current"), Run("CompleteObjective", "current"), Run("CompleteObjective", "all")));
        Assert.Equal("", TakeJournal());

        Run("StartQuest", "all");
        Run("CompleteObjective", "current");
        Run("CompleteObjective", "stroke");
        Run("CompleteQuest", "current");
        // The stone is followed last and ends with its only step, then the cat is current and gets
        // completed, which leaves the lantern.
        Assert.Equal("stone lantern: ask", $"{Progress.CompletedQuests[0].Key} {Followed}");
        Assert.Equal(0, Run("CompleteQuest", "all"));
        Assert.Equal(": ", Followed);

        static int Run(string command, params string[] args) => Assets.Load<DevConsole.ConsoleCommand>(command).Process(args);
    }
}
