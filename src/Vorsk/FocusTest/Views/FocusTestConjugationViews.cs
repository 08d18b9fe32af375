/*
 * Lets the player set up a conjugation drill, with FocusTestDataContainer as the state that the
 * views share. The dropdown sets the word kind, the list view responds by filling its rows with
 * unlocked forms, and the toggles in a row add or remove that row's form as origin or destination.
 * The recap text rebuilds itself when the selection changes. Rows are recycled, so their views
 * follow the form in the row's container instead of keeping one of their own.
 */
using Localization;
using TextTools;
using Tools;
using UITools;

/// <summary>Chooses the kind of word whose forms are drilled.</summary>
public sealed class FocusTestConjugableTypeDropdown : BaseDropdown
{
    /// <summary>
    /// The order matters: options are made from this array in sequence, and the dropdown's index is
    /// used to look up the type here.
    /// </summary>
    [Authored] private ConjugableEntryType[] _types = [];

    protected override void OnEnabled()
    {
        SetOptions(_types.Select(static type => type.Name));
        base.OnEnabled();
    }

    /// <summary>
    /// An index outside the array, such as -1, becomes null, so the container receives no type
    /// instead of an exception being thrown.
    /// </summary>
    protected override void OnDropdownValueChanged(int value) =>
        this.GetAbove<FocusTestDataContainer>()!.SetConjugableType(_types.ElementAtOrDefault(value));
}

/// <summary>Lists the forms that the player knows of the chosen kind of word.</summary>
public sealed class FocusTestConjugableFormListView : Component
{
    [Authored] private ConjugationSaveDataHolder _conjugationSavedData = null!;
    [Authored] private SceneObject _noResultElement = null!;

    private FocusTestDataContainer _data = null!;
    private RecyclingList _recyclingList = null!;
    /// <summary>
    /// FillRow looks up forms here by row index, so the array must be replaced before RowCount is
    /// set.
    /// </summary>
    private UnlockableConjugationForm[] _currentForms = [];

    protected override void OnCreated()
    {
        _data = this.GetAbove<FocusTestDataContainer>()!;
        _recyclingList = this.Get<RecyclingList>()!;
        // A recycled row may get the form it already held; forceNotify makes its views refresh
        // even then, so that the toggles read their state again.
        _recyclingList.FillRow = (row, index) =>
            row.Get<UnlockableConjugationFormDataContainer>()!.SetValue(_currentForms.ElementAtOrDefault(index), forceNotify: true);
    }

    protected override void OnEnabled() => _data.ConjugableTypeProperty.Subscribe(Show).AddToEnabled(this);

    private void Show(ConjugableEntryType? type)
    {
        _recyclingList.Clear();
        // The type! relies on IsConjugationTypeUnlocked returning false for null. A locked or
        // missing type gives an empty array, which leads to no rows and a visible
        // _noResultElement.
        _currentForms = _data.IsConjugationTypeUnlocked(type)
            ? [.. _conjugationSavedData.GetUnlockedFormsForType(type!, onlyElligibleForTest: false).OrderBy(static form => form.Form.GetDisplayOrder())]
            : [];
        _recyclingList.RowCount = _currentForms.Length;
        _noResultElement.SetActive(_currentForms.Length == 0);
    }
}

/// <summary>The name of the row's form, with an example.</summary>
public sealed class FocusTestConjugableFormTextView : BasicText
{
    protected override void OnEnabled() => this.ListenAbove<UnlockableConjugationForm>()
        .Subscribe(form => SetText(form == null ? "" : $"{form.Form.FullText}  {this.GetAbove<FocusTestDataContainer>()!.GetExempleText(form)}"))
        .AddToEnabled(this);
}

/// <summary>Chooses the row's form as one that questions start from, or as one that they ask for.</summary>
public sealed class FocusTestConjugationFormSelectionToggle : BasicToggle
{
    /// <summary>
    /// Picks the side that the toggle reads and edits: true for the origin forms, false for the
    /// destination forms.
    /// </summary>
    [Authored] private bool _isOrigin;

    private FocusTestDataContainer _data = null!;
    private UnlockableConjugationFormDataContainer _form = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        _data = this.GetAbove<FocusTestDataContainer>()!;
        _form = this.GetAbove<UnlockableConjugationFormDataContainer>()!;
        // When the row is reused for another form, the toggle must take over that form's state, or
        // it would go on showing the previous one's.
        _form.Property.WhereNotNull().Subscribe(form => SetIsOnSafe(_data.IsFormSelected(form, _isOrigin))).AddTo(this);
    }

    protected override void OnValueChanged(bool isEnabled)
    {
        // A row without a form has nothing to select, so the change is ignored.
        if (_form.Value is not { } form)
            return;

        if (isEnabled)
            _data.AddConjugationForm(form, _isOrigin);
        else
            _data.RemoveConjugationForm(form, _isOrigin);
    }
}

/// <summary>Sums up which forms the drill goes from and to.</summary>
public sealed class FocusTestConjugationSettingsRecapText : BasicText
{
    [Authored] private GameText _conjugationText = new();
    [Authored] private GameText _allText = new();
    [Authored] private GameText _originHeaderText = new();
    [Authored] private GameText _destinationHeaderText = new();
    [Authored] private AppendColonTextFormatter _appendColonTextFormatter = null!;

    private FocusTestDataContainer _data = null!;

    protected override void OnEnabled()
    {
        _data = this.GetAbove<FocusTestDataContainer>()!;
        // Prepend supplies a first value, so the text is written on enabling and not only after a
        // change. OncePerFrame merges several changes in one frame into a single rebuild.
        _data.OnConjugationFormSelectionChanged.OncePerFrame().Prepend(Unit.Default).Subscribe(_ => SetText(GetRecap())).AddToEnabled(this);
    }

    private string GetRecap() => _data.ConjugableTypeProperty.Value is { } type
        ? $"{$"{_conjugationText} - {type.Name}".Center().Bold()}\n\n"
            + Describe(_originHeaderText, _data.OriginConjugationForms) + Describe(_destinationHeaderText, _data.DestinationConjugationForms)
        : "";

    private string Describe(GameText header, IReadOnlyList<UnlockableConjugationForm> forms)
    {
        // With no form chosen, DefaultIfEmpty supplies a single line with _allText, so an empty
        // selection reads as no restriction. Two chosen forms give two lines, each with its
        // example.
        var lines = forms.Select(form => $"- {form.Form.FullText} {_data.GetExempleText(form)}\n").DefaultIfEmpty($"- {_allText}\n");
        return $"{_appendColonTextFormatter.ProcessString(header).Bold()}\n{string.Concat(lines)}\n";
    }
}
