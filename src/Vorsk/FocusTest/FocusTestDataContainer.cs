/*
 * Keeps the chosen test type, conjugable type and conjugation forms, and tells the views when they
 * change. Both type setters go through Choose, which empties the two form lists, while forms are
 * added or removed one at a time. Each path ends in PublishSelection, which announces the change
 * and then recomputes the validity. Changing the test type keeps the conjugable type.
 */
using TextTools;

/// <summary>What the player has chosen on the screen of the focus tests.</summary>
public sealed class FocusTestDataContainer : Component
{
    [Authored] private JapaneseWordDictionary _dictionary = null!;
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private FocusTestType _defaultTestType = null!;
    [Authored] private FocusTestType _conjugationTestType = null!;
    [Authored] private ConjugableEntryType _verb = null!;
    [Authored] private ConjugableEntryType _iAdjectives = null!;
    [Authored] private ConjugableEntryType _naAdjective = null!;
    [Authored] private ConjugableEntryType _desu = null!;

    private readonly ReactiveValue<FocusTestType?> _testTypeProperty = new();
    private readonly ReactiveValue<ConjugableEntryType?> _conjugableTypeProperty = new();
    private readonly List<UnlockableConjugationForm> _originConjugationForms = [], _destinationConjugationForms = [];
    private readonly Subject<Unit> _onConjugationFormSelectionChanged = new();
    private readonly ReactiveValue<bool> _isCurrentTestSettingValidProperty = new();

    /// <summary>For each type, the key of its example word. Discovering that word makes the type available.</summary>
    private Dictionary<ConjugableEntryType, string> _examplePerTypeKeys = [];

    public ReadOnlyReactiveValue<FocusTestType?> TestTypeProperty => _testTypeProperty;

    public ReadOnlyReactiveValue<ConjugableEntryType?> ConjugableTypeProperty => _conjugableTypeProperty;

    /// <summary>In the order in which they were chosen; empty means any form. The same goes for the destinations.</summary>
    public IReadOnlyList<UnlockableConjugationForm> OriginConjugationForms => _originConjugationForms;

    public IReadOnlyList<UnlockableConjugationForm> DestinationConjugationForms => _destinationConjugationForms;

    public Observable<Unit> OnConjugationFormSelectionChanged => _onConjugationFormSelectionChanged;

    public ReadOnlyReactiveValue<bool> IsCurrentTestSettingValidProperty => _isCurrentTestSettingValidProperty;

    public void SetTestType(FocusTestType? type) => Choose(_testTypeProperty, type);

    public void SetConjugableType(ConjugableEntryType? type) => Choose(_conjugableTypeProperty, type);

    public void AddConjugationForm(UnlockableConjugationForm form, bool isOrigin)
    {
        // A form is held at most once per list, and adding it again notifies nobody. The same form
        // may be in both lists.
        if (IsFormSelected(form, isOrigin))
            return;

        GetForms(isOrigin).Add(form);
        PublishSelection();
    }

    public void RemoveConjugationForm(UnlockableConjugationForm form, bool isOrigin)
    {
        if (GetForms(isOrigin).Remove(form))
            PublishSelection();
    }

    public bool IsFormSelected(UnlockableConjugationForm form, bool isOrigin) => GetForms(isOrigin).Contains(form);

    public bool IsConjugationTypeUnlocked(ConjugableEntryType? type) =>
        type != null && _examplePerTypeKeys.TryGetValue(type, out var key) && _wordSavedData.IsDiscovered(key);

    /// <summary>
    /// Null at any missing step: a type without example key, a word not in the dictionary, an entry
    /// that can't be conjugated.
    /// </summary>
    public ConjugatedEntry? GetExempleConjugatedEntry(UnlockableConjugationForm form) =>
        _dictionary.Get(_examplePerTypeKeys.GetValueOrDefault(form.ConjugableType))?.ConjugableEntry?.GetConjugatedWord(form.Form);

    public string GetExempleText(UnlockableConjugationForm form) => GetExempleConjugatedEntry(form) is { } example
        ? $"({example.ToDisplayString(withFurigana: false, withColor: false)})".WithStyle(TextStyle.Meaning).NonBreaking()
        : "";

    /// <summary>
    /// &amp;&amp; binds tighter than ||, so any other test type is valid at once. A conjugation
    /// test needs an unlocked type and must not turn one form into itself: origin A with
    /// destination A is refused, but A with A and B, or an empty list on either side, is accepted.
    /// </summary>
    public bool IsCurrentTestSettingValid() => _testTypeProperty.Value != _conjugationTestType
        || IsConjugationTypeUnlocked(_conjugableTypeProperty.Value)
        && !(_originConjugationForms is [var origin] && _destinationConjugationForms is [var destination] && origin == destination);

    protected override void OnCreated()
    {
        // Must be set before SetTestType, whose validity check looks up these keys.
        _examplePerTypeKeys = new() { [_verb] = "K00048", [_iAdjectives] = "K00191", [_naAdjective] = "K00111", [_desu] = "K00001" };
        SetTestType(_defaultTestType);
    }

    /// <summary>
    /// Words may have been discovered while this was disabled, and no subscription here reports
    /// that.
    /// </summary>
    protected override void OnEnabled() => RefreshValidity();

    private List<UnlockableConjugationForm> GetForms(bool isOrigin) => isOrigin ? _originConjugationForms : _destinationConjugationForms;

    /// <summary>The forms are cleared before subscribers are notified, so that no view shows the old ones.</summary>
    private void Choose<T>(ReactiveValue<T?> property, T? value) where T : class
    {
        // Compared by reference. Choosing the current value again keeps the selected forms.
        if (property.Value == value)
            return;

        _originConjugationForms.Clear();
        _destinationConjugationForms.Clear();
        property.Value = value;
        PublishSelection();
    }

    private void PublishSelection()
    {
        // Subscribers run before the validity is recomputed, so one that reads the property here
        // still gets the previous result. Listen to the property itself for the new one.
        _onConjugationFormSelectionChanged.OnNext(default);
        RefreshValidity();
    }

    private void RefreshValidity() => _isCurrentTestSettingValidProperty.Value = IsCurrentTestSettingValid();
}
