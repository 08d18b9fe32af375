using Localization;
using MVVM;
using TextTools;
using Tools;
using UITools;

// Views of the review state of the word in the nearest parent container.

/// <summary>Shows its object when the word has all flags of the status. Proper nouns have no status.</summary>
public sealed class DictionaryEntryLearningStatustIndicatorDisplayer : Component, ILearningStatus
{
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;
    [Authored] private LearningStatus _status;

    public LearningStatus LearningStatus => _status;

    protected override void OnStarted() => this.ListenAbove<DictionaryEntry>()
        .Subscribe(entry => Object.SetActive(entry != null && !entry.IsProperNoun() && (_status & ~_wordsDueDate.GetLearningStatus(entry.Key)) == 0))
        .AddTo(this);
}

public sealed class DictionaryEntryMasteryPointsDisplayer : BasicImage
{
    [Authored] private MultipleSpritesData _spritesData = null!;
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;

    /// <summary>Shows the level before the review that was just made, if there was one.</summary>
    [Authored] private bool _showPreviousLevel;

    protected override void OnStarted() => this.ListenAbove<DictionaryEntry>().Subscribe(Show).AddTo(this);

    private void Show(DictionaryEntry? entry)
    {
        SetEnable(entry != null && !entry.IsProperNoun());
        if (entry == null)
            return;

        var isPrevious = _showPreviousLevel && _wordsDueDate.Get(entry.Key)?.RecentlyEarntMasteryPoint() == true;
        SetSprite(_spritesData.GetSprite(_wordsDueDate.GetMasteryLevel(entry.Key, isPrevious)));
    }
}

/// <summary>Shows its content when the review that was just made has raised the mastery.</summary>
public sealed class DictionaryEntryMasteryLevelChangedIndicatorView : WidgetWithContent
{
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;

    protected override void OnStarted() => this.ListenAbove<DictionaryEntry>()
        .WhereNotNull()
        .Subscribe(entry => Show(_wordsDueDate.Get(entry.Key) is { } word
            && word.RecentlyEarntMasteryPoint()
            && word.GetMaxedMasteryPoints(isPrevious: false) > word.GetMaxedMasteryPoints(isPrevious: true)))
        .AddTo(this);
}

/// <summary>A text from the word's review record, refreshed when enabled; empty for a word without a record.</summary>
public abstract class DictionaryEntryRecordTextView : BasicText
{
    [Authored] private LearningWordsSaveDataHolder _learningWordData = null!;

    protected abstract string GetText(WordToLearn word);

    protected override void OnEnabled() => this.ListenAbove<DictionaryEntry>()
        .Subscribe(entry => SetText(entry != null && _learningWordData.Get(entry.Key) is { } word ? GetText(word) : ""))
        .AddToEnabled(this);
}

public sealed class DictionaryEntryReviewCountTextView : DictionaryEntryRecordTextView
{
    public const string ReviewLocalizationKey = "DictionaryEntry/ReviewCount";

    protected override string GetText(WordToLearn word) =>
        new LocalizedString(ReviewLocalizationKey).Replace("#VALUE", $"{word.HistoryCount}").WithStyle(TextStyle.Meaning);
}

/// <summary>Shows when the word is due, in the largest unit of which there are at least two.</summary>
public sealed class DictionaryEntryNextReviewTextView : DictionaryEntryRecordTextView
{
    protected override string GetText(WordToLearn word) => word.IsNew() || word.IsElligibleToReview
        ? new LocalizedString("Book/Due")
        : new LocalizedString("Screen/Book/NextReviewIn").Replace("#VALUE", Describe(word.ReviewDeadline));

    private static string Describe(TimeSpan left)
    {
        var (key, count) = left.TotalDays >= 2 ? ("Book/Days", left.TotalDays)
            : left.TotalHours >= 2 ? ("Book/Hours", left.TotalHours)
            : ("Book/Minutes", Math.Max(1, left.TotalMinutes));
        return new LocalizedString(key).Replace("#VALUE", $"{(int)Math.Round(count)}");
    }
}

/// <summary>Shows its content for words that take part in reviews.</summary>
public sealed class DictionaryEntryReviewedDisplayer : ContainerDisplayer<DictionaryEntry>
{
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;

    protected override bool Fits(DictionaryEntry entry) => !entry.IsProperNoun() && _wordsDueDate.IsUnlocked(entry);
}
