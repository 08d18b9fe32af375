/*
 * Checks the store of learning words: how answers set due dates and mastery, which words are drawn
 * for a day, and what the slot holds after saves, damage or a wrong clock. The constructor writes
 * small assets, fixes the calendar and loads an empty slot; encryption is off so that tests can
 * compare files as text. Words are kept in numbered files in folder D, the day's draw in wdt.data.
 * Time passes only where a test moves the calendar, and loading again shows what was stored.
 */
using SaveSystem;
using Tests.SaveSystemTests;
using Tools;

namespace Tests.SRSTests;

/// <summary>Words are due again later after each success and sooner after each failure; the slot remembers every review.</summary>
public sealed class ReviewedWords : SaveTest
{
    /// <summary>
    /// Word and Neighbour share the file d_1.data while Other lies in d_2.data; the tests about
    /// saving and damage depend on this.
    /// </summary>
    private const string Word = "K00076", Neighbour = "K00099", Other = "K00123";

    private readonly TestCalendar _calendar = new(new DateTime(2031, 4, 1, 12, 0, 0));
    private readonly LearningWordsSaveDataHolder _reviews;

    public ReviewedWords()
    {
        Time.Calendar = _calendar;
        Write("Timing.json", """{ "type": "SRSData" }""");
        // Offers the keys K00001 to K00200; a word outside this table, such as "bonus", is not
        // taken in.
        Write("Keys.tsv", "Key\n" + string.Join('\n', Enumerable.Range(1, 200).Select(static number => $"K{number:00000}")));
        Write("Keys.json", """{ "type": "KeyTable", "table": "Keys" }""");
        Write("Text/Words.json", """{ "type": "JapaneseWordDictionary", "source": "Keys" }""");
        Write("Reviews.json", """{ "type": "LearningWordsSaveDataHolder", "srsData": "Timing", "wordDictionary": "Text/Words", "isEncrypted": false }""");
        _reviews = Assets.Load<LearningWordsSaveDataHolder>("Reviews");
        Directory.CreateDirectory(Slot);
        _reviews.Load(Slot);
    }

    [Fact]
    public void A_word_is_discovered_learnt_and_mastered()
    {
        var changes = new List<string>();
        _reviews.OnDueDateChanged.Subscribe(changes.Add);
        _reviews.AddNewWord(Word, save: false);
        _reviews.AddNewWord(Word, save: false);
        // Neither the repeated word nor the unknown one is added, so the count stays at 1.
        _reviews.AddNewWord("bonus", save: false);
        Assert.Equal((LearningStatus.New, 1, 1), (_reviews.GetLearningStatus(Word), _reviews.ToReviewNow.Value.Waiting, _reviews.Count));

        var word = _reviews.Get(Word)!;
        for (var level = 1; level <= 5; level++)
        {
            _reviews.NotifySuccess(Word, isSuccess: true, save: false);
            // An answer in the same moment as the one before changes nothing: the level, the delay
            // and the number of reported changes stay as the success left them.
            _reviews.NotifySuccess(Word, isSuccess: false, save: false);
            Assert.Equal((level, level - 1), (word.GetMaxedMasteryPoints(isPrevious: false), word.GetMaxedMasteryPoints(isPrevious: true)));
            // Subtraction binds tighter than the shift, so the five levels give 1, 2, 4, 8 and 16
            // days.
            Assert.Equal(TimeSpan.FromDays(1 << level - 1), word.ReviewDeadline);
            Assert.False(word.RecentlyEarntMasteryPoint());
            // Exactly at the deadline the word is not due yet; one second later it is.
            _calendar.Now += word.ReviewDeadline;
            Assert.False(word.IsElligibleToReview);
            _calendar.Now += TimeSpan.FromSeconds(1);
        }

        Assert.Equal(LearningStatus.Mastered | LearningStatus.ToReview, word.GetLearntStatus());
        // This failure comes when the word is due, so it counts and halves 16 days to 8. Mastery
        // keeps its 5 points.
        _reviews.NotifySuccess(Word, isSuccess: false, save: false);
        Assert.Equal((LearningStatus.Mastered, TimeSpan.FromDays(8), 5), (word.GetLearntStatus(), word.ReviewDeadline, _reviews.GetTotalMasteryPoints()));
        // One change for adding the word, five for the successes and one for the last failure.
        Assert.Equal(Enumerable.Repeat(Word, 7), changes);
    }

    /// <summary>
    /// One failure in three reviews is enough, but one in four is not, and neither is one in only
    /// two. Two early failures no longer count after six successes.
    /// </summary>
    [Theory]
    [InlineData("101", true)]
    [InlineData("1110", false)]
    [InlineData("10", false)]
    [InlineData("00111111", false)]
    public void A_word_is_difficult_when_half_of_its_last_reviews_fail(string successes, bool isDifficult) =>
        Assert.Equal(isDifficult, Read(successes).IsDifficultWord());

    [Fact]
    public void Delays_stay_between_an_hour_and_the_end_of_the_calendar()
    {
        // Sixteen halvings would end far below an hour. The next success gives two hours, so it
        // doubles the limited delay and not the tiny one beneath it.
        Assert.Equal(TimeSpan.FromHours(1), Read(new string('0', 16)).ReviewDeadline);
        Assert.Equal(TimeSpan.FromHours(2), Read(new string('0', 16) + "1").ReviewDeadline);
        // Eighty doublings exceed what a date can hold, so the due date stops at the greatest one
        // instead of overflowing.
        Assert.Equal(DateTime.MaxValue, Read(new string('1', 80)).GetLastDueDate());
    }

    [Fact]
    public void A_save_writes_only_the_file_of_the_changed_word()
    {
        _reviews.AddNewWord(Other, save: true);
        // Not saved by itself, but written along with Word, whose save covers the file they share.
        _reviews.NotifySuccess(Neighbour, isSuccess: true, save: false);
        _reviews.AddNewWord(Word, save: true);
        var start = _calendar.Now;
        _calendar.Now += TimeSpan.FromSeconds(90);

        _reviews.NotifySuccess(Word, isSuccess: false, save: true);

        // Only the file with Word carries the new time; the other two keep the time of the first
        // saves.
        Assert.Equal(_calendar.Now, Files.LastWrite(FileInSlot("D/d_1.data")));
        Assert.Equal([start, start], [Files.LastWrite(FileInSlot("D/d_2.data")), Files.LastWrite(FileInSlot("wdt.data"))]);
        Assert.Equal(
            """{"W":[{"K":"K00099","I":64068408000,"T":[0],"S":[true]},{"K":"K00076","I":64068408000,"T":[90],"S":[false]}]}""",
            File.ReadAllText(FileInSlot("D/d_1.data")));
        Assert.Equal("""{"T":64068408000,"K":[],"W":false}""", File.ReadAllText(FileInSlot("wdt.data")));

        var due = _reviews.Get(Word)!.GetLastDueDate();
        _reviews.RemoveWord(Other, save: true);
        _reviews.Load(Slot);
        Assert.Equal([Neighbour, Word], _reviews.GetAll().Select(word => word.Key));
        Assert.Equal(due, _reviews.Get(Word)!.GetLastDueDate());
        // Removing the last word of a file leaves an empty list behind, not a missing file.
        Assert.Equal("""{"W":[]}""", File.ReadAllText(FileInSlot("D/d_2.data")));
    }

    [Fact]
    public void Words_for_today_are_drawn_once_a_day_the_difficult_ones_first()
    {
        GameOptions.Instance.NumberOfReviewPerDay.Value = 2;
        foreach (var (key, answers) in new[] { ("K00001", "1"), ("K00002", "0"), ("K00003", "000") })
            foreach (var answer in answers)
            {
                _reviews.NotifySuccess(key, answer == '1', save: false);
                // Just over the six hours after which a failed first review is due, so the
                // repeated failures of K00003 all count.
                _calendar.Now += TimeSpan.FromHours(6.1);
            }

        _reviews.AddNewWord("K00004", save: false);
        _calendar.Now += TimeSpan.FromDays(3);
        _reviews.RefreshWordsToReviewTodayIfNeeded();

        // The new word K00004 waits in addition to the two drawn under the limit. K00001 is due as
        // well but is left out.
        Assert.Equal(3, _reviews.ToReviewNow.Value.Waiting);
        Assert.Equal(["K00004", "K00003", "K00002", "K00001"], _reviews.GetWordsByReviewDeadline().Select(word => word.Key));
        // K00003 with its three failures is drawn before K00002 with one.
        Assert.Contains("""["K00003","K00002"]""", File.ReadAllText(FileInSlot("wdt.data")));

        _reviews.MarkAdvicePopupAsShown();
        _reviews.NotifySuccess("K00003", isSuccess: true, save: true);
        // Both the shown advice and the draw must survive loading; the success has taken K00003
        // off the waiting words.
        _reviews.Load(Slot);
        Assert.False(_reviews.CanShowRestAdvicePopup());
        Assert.Equal(2, _reviews.ToReviewNow.Value.Waiting);

        _calendar.Now += TimeSpan.FromDays(1);
        // A new day allows the advice again, but asking for it neither draws new words nor
        // rewrites the file.
        Assert.True(_reviews.CanShowRestAdvicePopup());
        Assert.Contains("""["K00003","K00002"]""", File.ReadAllText(FileInSlot("wdt.data")));
    }

    [Fact]
    public void An_unreadable_file_costs_only_its_own_words()
    {
        var (failures, loads) = (0, 0);
        using var failed = BasicSaveData.LoadExceptionObservable.Subscribe(_ => failures++);
        using var loaded = _reviews.InitDone.Subscribe(_ => loads++);
        _reviews.AddNewWord(Word, save: false);
        _reviews.AddNewWord(Other, save: true);
        // Both files are made unusable, one by broken JSON and one by a negative time, which gives
        // the two failures counted below.
        WriteInSlot("D/d_1.data", "{ half");
        WriteInSlot("wdt.data", """{"T":-5}""");

        Assert.True(_reviews.Load(Slot));
        // This save writes d_1.data anew, so the broken content must have been set aside before;
        // the copy under Unreadable proves it.
        _reviews.AddNewWord(Neighbour, save: true);

        Assert.Equal([Other, Neighbour], _reviews.GetAll().Select(word => word.Key));
        Assert.Equal((2, 1), (failures, loads));
        Assert.Equal("{ half", File.ReadAllText($"{Files.DataFolder}/Unreadable/slot/D/d_1.data"));
    }

    [Fact]
    public void Damaged_entries_cost_neither_the_others_nor_the_statistics()
    {
        WriteInSlot("wdt.data", """{"T":64068408000,"K":[null,"K00076"]}""");
        // Beside the empty entry, Word starts many centuries too early and Neighbour's review lies
        // some 3,000 years ahead. Both words are kept, and Word's last review counts as made now.
        WriteInSlot("D/d_1.data", """{"W":[null,{"K":"K00076","I":1500000000,"T":[90],"S":[true]},{"K":"K00099","I":64068408000,"T":[99999999999],"S":[true]}]}""");

        Assert.True(_reviews.Load(Slot));

        Assert.Equal([Word, Neighbour], _reviews.GetAll().Select(static word => word.Key));
        Assert.Equal(_calendar.Now, _reviews.Get(Word)!.LastReviewedDate);
        // The statistics have one entry per day, so taking those dates literally would produce
        // hundreds of thousands of them.
        Assert.InRange(_reviews.GetTotalMasteryProgress().Dates!.Length, 2, 1000);
    }

    [Fact]
    public void Dates_from_a_clock_that_was_ahead_count_as_made_now()
    {
        _reviews.NotifySuccess(Word, isSuccess: true, save: true);
        _calendar.Now += TimeSpan.FromDays(365);
        _reviews.NotifySuccess(Word, isSuccess: true, save: false);
        _reviews.NotifySuccess(Other, isSuccess: true, save: true);

        // Now it is one day after the start, and the later reviews lie 364 days ahead. Counted as
        // made now, two successes give Word 2 days and one gives Other 1 day.
        _calendar.Now -= TimeSpan.FromDays(364);
        _reviews.Load(Slot);
        Assert.Equal([TimeSpan.FromDays(2), TimeSpan.FromDays(1)], _reviews.GetAll().Select(static word => word.ReviewDeadline));
        _calendar.Now += TimeSpan.FromDays(1.5);
        _reviews.Load(Slot);
        // The dates stay fixed at the earlier load and do not move along with the clock: 2 - 1.5
        // leaves 0.5 and 1 - 1.5 leaves -0.5.
        Assert.Equal([TimeSpan.FromDays(0.5), TimeSpan.FromDays(-0.5)], _reviews.GetAll().Select(static word => word.ReviewDeadline));

        // The next review of a word puts its dates right in the slot.
        _reviews.NotifySuccess(Other, isSuccess: true, save: true);
        _calendar.Now += TimeSpan.FromDays(1);
        _reviews.Load(Slot);
        // Other's second success gave it 2 days, of which 1 is left, while Word simply ran on from
        // 0.5 to -0.5.
        Assert.Equal([TimeSpan.FromDays(-0.5), TimeSpan.FromDays(1)], _reviews.GetAll().Select(static word => word.ReviewDeadline));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_clock_that_is_years_behind_makes_nothing_due_and_changes_no_date(bool isPutRightDuringTheGame)
    {
        foreach (var key in (string[])[Word, Word, Word, Neighbour])
        {
            _reviews.NotifySuccess(key, isSuccess: true, save: true);
            // Five days exceed the delays of 1, 2 and 4 days, so each of Word's three reviews
            // counts.
            _calendar.Now += TimeSpan.FromDays(5);
        }

        var (now, stored) = (_calendar.Now, File.ReadAllText(FileInSlot("D/d_1.data")));
        TimeSpan[] deadlines = [.. _reviews.GetAll().Select(static word => word.ReviewDeadline)];
        // Both words were overdue, but to this clock their reviews lie in the future. Nothing may
        // wait, and answers given now must not touch the stored file.
        _calendar.Now = new DateTime(2015, 1, 1);
        _reviews.Load(Slot);
        Assert.Equal(0, _reviews.ToReviewNow.Value.Waiting);
        _reviews.NotifySuccess(Word, isSuccess: true, save: true);
        _reviews.NotifySuccess(Other, isSuccess: true, save: true);
        Assert.Equal(stored, File.ReadAllText(FileInSlot("D/d_1.data")));

        _calendar.Now = now;
        // Once the clock is right, a refresh in the running game has to restore the same deadlines
        // as a fresh load.
        if (isPutRightDuringTheGame)
            _reviews.RefreshWordsToReviewTodayIfNeeded();
        else
            _reviews.Load(Slot);
        Assert.Equal(deadlines, new[] { Word, Neighbour }.Select(key => _reviews.Get(key)!.ReviewDeadline));
    }

    [Fact]
    public void A_slot_whose_words_cannot_be_found_is_left_as_it_is()
    {
        // Works because nothing has been saved yet: this call deletes only an empty folder. A
        // plain file then takes its place.
        Directory.Delete(FileInSlot("D"));
        WriteInSlot("D", "no folder");

        Assert.False(_reviews.Load(Slot));
        // After a failed load the holder must not write, or it would replace words that it could
        // not read.
        _reviews.AddNewWord(Word, save: true);

        Assert.False(_reviews.Save());
        Assert.Equal("no folder", File.ReadAllText(FileInSlot("D")));
    }

    [Fact]
    public void Mastery_adds_up_over_time()
    {
        Assert.Equal((null, null), _reviews.GetTotalMasteryProgress());
        _reviews.NotifySuccess(Word, isSuccess: true, save: false);
        _calendar.Now += TimeSpan.FromDays(3);
        _reviews.NotifySuccess(Word, isSuccess: true, save: false);
        _reviews.NotifySuccess(Other, isSuccess: true, save: false);

        var (dates, values) = _reviews.GetTotalMasteryProgress();

        // The dates run from the day before the first review to the day after the last, 31 March
        // to 5 April.
        Assert.Equal(Enumerable.Range(0, 6).Select(day => new DateTime(2031, 3, 31).AddDays(day)), dates);
        // A review shows from the following day: the one of 1 April adds 1.2 on 2 April. At the
        // end Other's first success is worth the same 1.2, which leaves 2.2 for Word's two.
        Assert.Equal([0, 0, 1.2, 1.2, 1.2, 3.4], values!.Select(value => Math.Round(value, 3)));
    }

    /// <summary>A word with these reviews, a 1 for each success.</summary>
    private static WordToLearn Read(string successes) => WordToLearn.FromSerializableData(
        new SerializableWordWithDueDate { K = Word, I = 64068408000, T = new long[successes.Length], S = [.. successes.Select(one => one == '1')] },
        Assets.Load<SRSData>("Timing"));
}

/// <summary>A word table of which only the keys matter.</summary>
public sealed class KeyTable : CSVDictionaryData
{
    protected override char Separator => '\t';

    /// <summary>
    /// The key serves as its own entry, so the content of a line is ignored.
    /// </summary>
    protected override object GenerateDictionaryEntry(string key, string content) => key;
}
