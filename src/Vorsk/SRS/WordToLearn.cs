using Tools;

/// <summary>
/// The review record of a word. The delay grows after each success and shrinks after each failure. Mastery depends on the longest delay
/// ever reached, so a failure never lowers it.
/// </summary>
public sealed class WordToLearn
{
    private const int ReviewsForDifficulty = 6, LeastReviewsForDifficulty = 3;

    private readonly SRSData _srs;
    private readonly List<WordDailyRecord> _reviewHistory;
    /// <summary>Makes a new word due when it is discovered.</summary>
    private readonly WordDailyRecord _beforeFirstReview;
    /// <summary>The word's record in the slot if that has impossible dates. It stays there until the next review.</summary>
    private SerializableWordWithDueDate? _misdated;
    private bool _recentlyReviewed;

    /// <summary>A word that the player discovers now.</summary>
    public WordToLearn(string key, SRSData srs) : this(key, Time.UtcNow, [], srs) { }

    public WordToLearn(string key, DateTime discoveredDate, List<WordDailyRecord> history, SRSData srs)
    {
        (Key, DiscoveredDate, _reviewHistory, _srs) = (key, discoveredDate, history, srs);
        var delay = srs.InitReviewDelayInSec;
        _beforeFirstReview = new WordDailyRecord(discoveredDate.AddSeconds(-delay), success: true, delay, srs);
    }

    public string Key { get; }

    /// <summary>In UTC, as all dates here.</summary>
    public DateTime DiscoveredDate { get; }

    public DateTime LastReviewedDate => GetLastHistoryElement().Date;

    /// <summary>The time that is left, negative when the word is overdue.</summary>
    public TimeSpan ReviewDeadline => GetLastDueDate() - Time.UtcNow;

    public bool IsElligibleToReview => ReviewDeadline < TimeSpan.Zero;

    /// <summary>Set by the store, which owns the list.</summary>
    public bool IsInTodaysList { get; set; }

    public bool IsElligibleToReviewToday => IsNew() || IsInTodaysList && IsElligibleToReview;

    public int HistoryCount => _reviewHistory.Count;

    public bool IsNew() => HistoryCount == 0;

    /// <summary>True if the slot dates something before 1970 or in the future, because of a wrong clock or a damaged file.</summary>
    public bool IsMisdated => _misdated != null;

    /// <summary>Records a review, made now or at the given time, if the word was due then.</summary>
    public bool AddReview(bool success, DateTime? date = null)
    {
        _recentlyReviewed = IsNew() || GetLastDueDate() < (date ?? Time.UtcNow);
        if (!_recentlyReviewed)
            return false;

        _reviewHistory.Add(NextReview(date ?? Time.UtcNow, success, GetLastHistoryElement().ReviewDelaySec, _srs));
        _misdated = null;
        return true;
    }

    /// <summary>Whether the last answer counted as a review, so that it may have raised the mastery.</summary>
    public bool RecentlyEarntMasteryPoint() => _recentlyReviewed;

    /// <summary>For a new word, a placeholder record that makes it due at once.</summary>
    public WordDailyRecord GetLastHistoryElement() => IsNew() ? _beforeFirstReview : _reviewHistory[^1];

    public DateTime GetLastDueDate() => GetLastHistoryElement().DueDate;

    public WordDailyRecord? GetDailyRecord(int index) => index < HistoryCount ? _reviewHistory[index] : null;

    /// <summary>Oldest first.</summary>
    public IReadOnlyList<WordDailyRecord> GetReviewHistory() => _reviewHistory;

    public long GetMaxReviewDelaySec(bool skipLast)
    {
        var longest = 0L;
        for (var i = 0; i < HistoryCount - (skipLast ? 1 : 0); i++)
            longest = Math.Max(longest, _reviewHistory[i].ReviewDelaySec);
        return longest;
    }

    /// <summary>The mastery level now, or before the last review.</summary>
    public int GetMaxedMasteryPoints(bool isPrevious) => _srs.GetMaxedMasteryLevel(GetMaxReviewDelaySec(isPrevious));

    public bool IsMastered() => _srs.IsMastered(GetMaxReviewDelaySec(skipLast: false));

    /// <summary>
    /// True when the last six reviews have at most one more success than failures. A word needs three reviews to count as difficult.
    /// </summary>
    public bool IsDifficultWord()
    {
        if (HistoryCount < LeastReviewsForDifficulty)
            return false;

        var (failures, successes) = (0, 0);
        for (var i = Math.Max(0, HistoryCount - ReviewsForDifficulty); i < HistoryCount; i++)
            if (_reviewHistory[i].Success)
                successes++;
            else
                failures++;
        return failures + 1 >= successes;
    }

    /// <summary>All status flags of the word.</summary>
    public LearningStatus GetLearntStatus()
    {
        var status = IsNew() ? LearningStatus.New : IsMastered() ? LearningStatus.Mastered : LearningStatus.Learning;
        if (IsDifficultWord())
            status |= LearningStatus.Difficult;
        if (IsElligibleToReview)
            status |= IsElligibleToReviewToday ? LearningStatus.ToReview | LearningStatus.ToReviewToday : LearningStatus.ToReview;
        return status;
    }

    /// <summary>The one status by which the word is shown and counted.</summary>
    public LearningStatus GetHighestPriorityLearnStatus()
    {
        var status = GetLearntStatus();
        ReadOnlySpan<LearningStatus> order =
        [
            LearningStatus.New, LearningStatus.ToReviewToday, LearningStatus.Difficult,
            LearningStatus.Mastered, LearningStatus.Learning, LearningStatus.ToReview,
        ];
        foreach (var one in order)
            if (status.HasFlag(one))
                return one;

        return status;
    }

    /// <summary>The word with the dates of the slot, if it was read by a wrong clock that has been put right.</summary>
    public WordToLearn? WithPossibleDates() => _misdated?.HasPossibleDates() == true ? FromSerializableData(_misdated, _srs) : null;

    /// <summary>The delays are not stored: they are recomputed from the successes.</summary>
    public SerializableWordWithDueDate ToSerializableData() => _misdated ?? new()
    {
        K = Key,
        I = DiscoveredDate.ToSeconds(),
        T = [.. _reviewHistory.Select(review => (long)(review.Date - DiscoveredDate).TotalSeconds)],
        S = [.. _reviewHistory.Select(static review => review.Success)],
    };

    /// <param name="dateOfMisdated">What counts as the date of reviews that have an impossible one, if not now.</param>
    public static WordToLearn FromSerializableData(SerializableWordWithDueDate entry, SRSData srs, DateTime? dateOfMisdated = null)
    {
        var isMisdated = !entry.HasPossibleDates();
        var (earliest, latest) = (DateTime.UnixEpoch.ToSeconds(), (isMisdated && dateOfMisdated is { } date ? date : Time.UtcNow).ToSeconds());
        var discovered = entry.I >= earliest && entry.I <= latest ? entry.I : Math.Clamp(latest - (entry.T?.LastOrDefault() ?? 0), earliest, latest);
        var history = new List<WordDailyRecord>();
        if (entry.T != null && entry.S != null && entry.T.Length == entry.S.Length)
        {
            var delay = srs.InitReviewDelayInSec;
            foreach (var (seconds, success) in entry.T.Zip(entry.S))
            {
                history.Add(NextReview(DateTimeUtils.CreateFromSeconds(Math.Clamp(discovered + seconds, earliest, latest)), success, delay, srs));
                delay = history[^1].ReviewDelaySec;
            }
        }

        return new WordToLearn(entry.K, DateTimeUtils.CreateFromSeconds(discovered), history, srs) { _misdated = isMisdated ? entry : null };
    }

    private static WordDailyRecord NextReview(DateTime date, bool success, long previousDelay, SRSData srs) =>
        new(date, success, srs.GetNextReviewDelay(previousDelay, success), srs);
}

/// <summary>A word in a file of the slot.</summary>
public sealed class SerializableWordWithDueDate
{
    public string K = "";
    /// <summary>The discovery time, in seconds since <see cref="DateTime.MinValue"/>.</summary>
    public long I;
    /// <summary>The seconds from the discovery to each review.</summary>
    public long[]? T;
    /// <summary>Whether each review succeeded.</summary>
    public bool[]? S;

    /// <summary>False when a wrong clock or damage has put a date before 1970 or into the future.</summary>
    public bool HasPossibleDates()
    {
        var age = Time.UtcNow.ToSeconds() - I;
        return I >= DateTime.UnixEpoch.ToSeconds() && age >= 0 && (T ?? []).All(seconds => seconds <= age);
    }
}
