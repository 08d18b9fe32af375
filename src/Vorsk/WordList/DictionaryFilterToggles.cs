/*
 * Connects the controls around the word list to its DictionaryEntryFilter. Each filter toggle says
 * through IsOffered whether its value occurs in the unfiltered list, through IsChosen whether the
 * filter contains it, and in Choose it writes the change to the filter. The occurring values come
 * from the DictionaryEntryExistingsFilterDataContainer above the toggle, so they don't shrink when
 * another filter is switched on. Tag toggles are the exception in how they come about: they are
 * copied from a template, as many as the tags require, and get their tag from a container.
 */
using Tools;
using UITools;

// The search field and the filter and sort toggles of the word list.

public sealed class WordListSearchInputFieldView : FilterSearchField<DictionaryEntryFilter>;

public sealed class DictionaryEntrySortFilterToggle : SortFilterToggle<DictionaryEntryFilter, DictionaryEntryFilter.Sorting>;

public abstract class DictionaryFilterToggle : FilterToggle<DictionaryEntryFilter>
{
    /// <summary>
    /// Looked up on every access and expected to exist above the toggle.
    /// </summary>
    protected DictionaryEntryExistingsFilterDataContainer Existing => this.GetAbove<DictionaryEntryExistingsFilterDataContainer>()!;
}

/// <summary>Filters for grammar words, or for all other words.</summary>
public sealed class IsGrammarFilterToggle : DictionaryFilterToggle
{
    [Authored] private bool _isGrammar;

    /// <summary>
    /// Two toggles share this class, each bound to its own flag of the filter. Both may be on at
    /// once, which the filter treats as no restriction.
    /// </summary>
    protected override bool IsChosen(DictionaryEntryFilter filter) => _isGrammar ? filter.IsGrammar : filter.IsVocabulary;

    protected override void Choose(DictionaryEntryFilter filter, bool isOn)
    {
        if (_isGrammar)
            filter.SetIsGrammar(isOn);
        else
            filter.SetIsVocabulary(isOn);
    }
}

public sealed class JLPTFilterToggle : DictionaryFilterToggle
{
    [Authored] private string _jlpt = "";

    /// <summary>
    /// Until a word list has been set the levels are null, and the comparison with true makes that
    /// count as not offered.
    /// </summary>
    protected override Observable<bool> IsOffered => Existing.ExistingJLPTLevels.Select(levels => levels?.Contains(_jlpt) == true);

    protected override bool IsChosen(DictionaryEntryFilter filter) => filter.JLPTLevels.Contains(_jlpt);

    protected override void Choose(DictionaryEntryFilter filter, bool isOn) => AddOrRemove(isOn, _jlpt, filter.AddJlpt, filter.RemoveJLPT);
}

public sealed class MasteryFilterToggle : DictionaryFilterToggle
{
    [Authored] private int _mastery;

    protected override Observable<bool> IsOffered => Existing.ExistingMasteries.Select(levels => levels?.Contains(_mastery) == true);

    /// <summary>
    /// The occurring levels depend on review progress, so a chosen level can be missing the next
    /// time the list is filled. The status toggle overrides this too; the JLPT and tag toggles keep
    /// the inherited value.
    /// </summary>
    protected override bool LeavesFilterWhenHidden => true;

    protected override void OnCreated()
    {
        // The label shows the authored number, so text and filter value can't drift apart.
        // Inactive children are included because the label may be hidden at this point.
        this.GetBelow<Label>(includeInactive: true)!.Text = $"{_mastery}";
        base.OnCreated();
    }

    protected override bool IsChosen(DictionaryEntryFilter filter) => filter.Masteries.Contains(_mastery);

    protected override void Choose(DictionaryEntryFilter filter, bool isOn) => AddOrRemove(isOn, _mastery, filter.AddMastery, filter.RemoveMastery);
}

public sealed class LearningStatusFilterToggle : DictionaryFilterToggle, ILearningStatus
{
    [Authored] private LearningStatus _learningStatus;

    public LearningStatus LearningStatus => _learningStatus;

    /// <summary>
    /// Uses the same flag test as HasAny in the filter: a word whose status combines several flags
    /// makes the toggle of each of them available.
    /// </summary>
    protected override Observable<bool> IsOffered =>
        Existing.ExistingLearningStatus.Select(statuses => statuses?.Any(status => status.HasFlag(_learningStatus)) == true);

    protected override bool LeavesFilterWhenHidden => true;

    protected override bool IsChosen(DictionaryEntryFilter filter) => filter.LearningStatusList.Contains(_learningStatus);

    protected override void Choose(DictionaryEntryFilter filter, bool isOn) =>
        AddOrRemove(isOn, _learningStatus, filter.AddLearningStatus, filter.RemoveLearningStatus);
}

/// <summary>Filters for words with the tag held on its object.</summary>
public sealed class DictionaryEntryTagFilterToggle : DictionaryFilterToggle
{
    /// <summary>
    /// Null while no tag is assigned, as for surplus toggles that ShowTags has emptied; IsChosen
    /// and Choose then do nothing with the filter.
    /// </summary>
    private ReadOnlyReactiveValue<WordTagData?> Tag => this.ListenAbove<WordTagData>();

    /// <summary>
    /// Evaluated again when either side changes, since a toggle can be given another tag while the
    /// list stays the same.
    /// </summary>
    protected override Observable<bool> IsOffered => Existing.ExistingTags.CombineLatest(Tag, static (tags, tag) => tags?.Contains(tag) == true);

    protected override bool IsChosen(DictionaryEntryFilter filter) => Tag.Value is { } tag && filter.Tags.Contains(tag);

    protected override void Choose(DictionaryEntryFilter filter, bool isOn)
    {
        if (Tag.Value is { } tag)
            AddOrRemove(isOn, tag, filter.AddTag, filter.RemoveTag);
    }
}

/// <summary>Shows the JLPT toggles only when the list has more than one level.</summary>
public sealed class JLPTFilterDisplayer : WidgetWithContent
{
    /// <summary>
    /// This switches its own object off, so the subscription is tied to the component's lifetime
    /// and not to its being enabled; otherwise nothing could switch the object on again. A null
    /// list, or one with a single level, hides it.
    /// </summary>
    protected override void OnCreated() => this.GetAbove<DictionaryEntryExistingsFilterDataContainer>()!.ExistingJLPTLevels
        .Subscribe(levels => Object.SetActive(levels is { Length: > 1 }))
        .AddTo(this);
}

/// <summary>Creates a toggle for each tag that occurs in a list.</summary>
public abstract class TagTogglesInstantiator : Component
{
    [Authored] private Template _tagTemplate = null!;
    [Authored] private SceneObject _container = null!;

    /// <summary>
    /// Grows to the largest number of tags seen so far. Toggles are reused and not destroyed when a
    /// list has fewer tags.
    /// </summary>
    private readonly List<WordTagDataContainer> _instanciatedTags = [];

    protected abstract Observable<WordTagData[]> Tags { get; }

    protected override void OnCreated()
    {
        // Children already in the container are removed before the subscription, which could
        // otherwise have its new copies destroyed here. ToArray takes a snapshot, because
        // destroying a child can change the collection being walked.
        foreach (var child in _container.Children.ToArray())
            child.Destroy();
        Tags.Subscribe(ShowTags).AddTo(this);
    }

    private void ShowTags(WordTagData[] tags)
    {
        while (_instanciatedTags.Count < tags.Length)
            _instanciatedTags.Add(_tagTemplate.Copy<WordTagDataContainer>(_container));
        // Runs over all toggles, not just the needed ones, so that leftovers are emptied. After
        // five tags, a list of three sets toggles 0 to 2 and gives 3 and 4 null.
        for (var i = 0; i < _instanciatedTags.Count; i++)
            _instanciatedTags[i].SetValue(tags.ElementAtOrDefault(i));
    }
}

public sealed class DictionaryFilterTagToggleInstancier : TagTogglesInstantiator
{
    /// <summary>
    /// An unset list becomes an empty array, which empties the existing toggles.
    /// </summary>
    protected override Observable<WordTagData[]> Tags =>
        this.GetAbove<DictionaryEntryExistingsFilterDataContainer>()!.ExistingTags.Select(static tags => tags ?? []);
}
