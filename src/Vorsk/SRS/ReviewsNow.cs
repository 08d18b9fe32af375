using Tools;

/// <summary>What is to review now, as the texts, the badges, the countdown and the reminder tell it.</summary>
/// <param name="Waiting">New words, and the due words of today's list.</param>
/// <param name="MoreDue">Due words for which today's list has no room.</param>
/// <param name="Next">When the next word will wait, in UTC; null while words are due, and when the next one only joins tomorrow's list.</param>
public readonly record struct ReviewsNow(int Waiting, int MoreDue, DateTime? Next)
{
    public bool IsAnyDue => Waiting + MoreDue > 0;

    public static ReviewsNow Of(IEnumerable<WordToLearn> words, bool isListFull)
    {
        var (waiting, more, next) = (0, 0, (WordToLearn?)null);
        foreach (var word in words)
            if (word.IsElligibleToReviewToday)
                waiting++;
            else if (word.IsElligibleToReview)
                more++;
            else if (next == null || word.GetLastDueDate() < next.GetLastDueDate())
                next = word;

        if (waiting + more > 0 || next == null)
            return new(waiting, more, null);

        var due = next.GetLastDueDate();
        var hasRoom = !isListFull || next.IsInTodaysList || !due.ToLocalTimeZone().IsToday();
        return new(0, 0, hasRoom ? due : null);
    }
}
