/*
 * Fills the rows and headers that ConjugationTableDataSetter places. It sets a form or a category
 * on one of the two container types here, and the texts, buttons and displayers beneath listen to
 * that container. Since rows are reused for other words, these views follow value changes or read
 * the value at the moment of a click. The tooltip buttons share one base class that handles
 * opening and enabling, while the subclasses supply the content.
 */
using MVVM;
using TextTools;
using Tools;
using Tooltips;
using UITools;

// The rows and headers of the table of a word's forms.

public sealed class ConjugatedEntryDataContainer : ReactivePropertyDataContainer<ConjugatedEntry?>;

public sealed class ConjugationFormCategoryDataContainer : ReactivePropertyDataContainer<ConjugationFormCategory?>;

public sealed class ConjugatedEntryText : ContainerTextView<ConjugatedEntry>
{
    protected override string GetText(ConjugatedEntry entry) => entry.GetText();
}

/// <summary>The name of the form, underlined when it has a tooltip.</summary>
public sealed class ConjugatedEntryFormTitleText : ContainerTextView<ConjugatedEntry>
{
    protected override string GetText(ConjugatedEntry entry) =>
        entry.Form.HasTooltip(entry.Type, entry.Category) ? entry.Form.TableDisplayName.WithStyle(TextStyle.Tooltip) : entry.Form.TableDisplayName;
}

/// <summary>Shows one of two objects, depending on whether the player has learnt the form.</summary>
public sealed class ConjugatedEntryStatusRelatedDisplayer : Component
{
    [Authored] private SceneObject _lockedContent = null!;
    [Authored] private SceneObject _unlockedContent = null!;
    [Authored] private ConjugationSaveDataHolder _saveData = null!;

    /// <summary>The form may have been learnt while the book was closed, with the row's entry unchanged.</summary>
    protected override void OnEnabled() => ShowState(this.ListenAbove<ConjugatedEntry>().Value);

    /// <summary>
    /// A row without an entry hides its whole object; otherwise the locked or unlocked content is
    /// chosen at once for the new entry.
    /// </summary>
    protected override void OnStarted() => this.ListenAbove<ConjugatedEntry>().Subscribe(entry =>
    {
        Object.SetActive(entry != null);
        ShowState(entry);
    }).AddTo(this);

    private void ShowState(ConjugatedEntry? entry)
    {
        // No entry counts as locked, and exactly one of the two objects is active afterwards.
        var isUnlocked = entry != null && _saveData.IsUnlocked(entry);
        _unlockedContent.SetActive(isUnlocked);
        _lockedContent.SetActive(!isUnlocked);
    }
}

public sealed class ConjugatedEntryAudioButton : BasicButton
{
    /// <summary>
    /// Needs an AudioSource above the button. The clip is looked up on each click, so a reused row
    /// plays its current form.
    /// </summary>
    public override void ClickAction() =>
        this.GetAbove<AudioSource>()!.PlayIfPossible(this.ListenAbove<ConjugatedEntry>().Value?.Audio, 1, stopCurrent: true);
}

/// <summary>Opens the tooltip of a row or a header. Disabled while there is no tooltip text.</summary>
public abstract class ConjugationTooltipButton<T> : BasicButton where T : class
{
    private const string TooltipTag = "ConjugationTitle";

    [Authored] private TooltipBlueprint _tooltip = null!;

    public sealed override void ClickAction()
    {
        // Does nothing without a value. The tooltip is offset vertically by the button's own
        // height, and Fill adds the content before it is shown.
        if (this.ListenAbove<T>().Value is { } value)
            Fill(TooltipManager.Instance.Create(_tooltip).SetTag(TooltipTag).SetVerticalOffset(Rect.Size.Y), value).Show();
    }

    /// <summary>
    /// By default a value is enough to enable the button; subclasses whose text may be missing
    /// narrow this.
    /// </summary>
    protected virtual bool HasTooltip(T value) => true;

    protected abstract TooltipBuilder Fill(TooltipBuilder builder, T value);

    protected override void OnStarted()
    {
        base.OnStarted();
        // Checked again for each new value, because a reused row or header may change between
        // having a tooltip and having none.
        this.ListenAbove<T>().Subscribe(value => Enable(value != null && HasTooltip(value))).AddTo(this);
    }
}

/// <summary>
/// Explains the conjugated word itself: the word as title, the full name of its form as text, and
/// its sound.
/// </summary>
public sealed class ConjugationEntryTooltipButton : ConjugationTooltipButton<ConjugatedEntry>
{
    protected override TooltipBuilder Fill(TooltipBuilder builder, ConjugatedEntry entry) =>
        builder.SetTitle(entry.Word).SetText(entry.Form.FullText.WithStyle(TextStyle.Conjugation)).SetSound(entry.Audio);
}

/// <summary>
/// Explains the form rather than the word. It uses the same HasTooltip condition as
/// ConjugatedEntryFormTitleText, so the underline and the enabled button agree.
/// </summary>
public sealed class ConjugationEntryFormTooltipButton : ConjugationTooltipButton<ConjugatedEntry>
{
    protected override bool HasTooltip(ConjugatedEntry entry) => entry.Form.HasTooltip(entry.Type, entry.Category);

    protected override TooltipBuilder Fill(TooltipBuilder builder, ConjugatedEntry entry) =>
        builder.SetTitle(entry.Form.FullText).SetText(entry.Form.GeAdditionalInformation(entry.Type, entry.Category));
}

public sealed class ConjugationFormCategoryTooltipButton : ConjugationTooltipButton<ConjugationFormCategory>
{
    protected override bool HasTooltip(ConjugationFormCategory category) => category.HasTooltip;

    protected override TooltipBuilder Fill(TooltipBuilder builder, ConjugationFormCategory category) =>
        builder.SetTitle(category.Title).SetText(category.AdditionalInfo ?? "");
}

/// <summary>The title of a header.</summary>
public sealed class ConjugationFormCategoryTitleText : BasicText
{
    /// <summary>The category whose header also shows the word's conjugation class.</summary>
    [Authored] private ConjugationFormCategory? _conjugationCategory;

    /// <summary>
    /// The title depends on both the category and the word, so a change of either writes it again;
    /// a null category is skipped and leaves the last text.
    /// </summary>
    protected override void OnStarted() => this.ListenAbove<ConjugationFormCategory>()
        .WhereNotNull()
        .CombineLatest(this.ListenAbove<DictionaryEntry>(), GetText)
        .Subscribe(SetText)
        .AddTo(this);

    private string GetText(ConjugationFormCategory category, DictionaryEntry? entry)
    {
        string title = category.Title;
        // Ordinary headers never name the conjugation class and are only underlined when they have
        // a tooltip.
        if (category != _conjugationCategory)
            return category.HasTooltip ? title.WithStyle(TextStyle.Tooltip) : title;

        // The category's name wins over the type's name, which is used only when the word has no
        // category. Without a conjugable word the plain title remains.
        return entry?.ConjugableEntry is { } word ? $"{title} | {word.Category?.Name.ToString() ?? word.Type.Name}" : title;
    }
}
