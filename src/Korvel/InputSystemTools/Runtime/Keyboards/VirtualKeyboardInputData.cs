using Tools;

namespace InputSystemTools;

/// <summary>Holds the text typed by its child keys. Several keyboards may share one.</summary>
public sealed class VirtualKeyboardInputData : Component
{
    [Authored] private Optional<int> _initCharLimit;

    /// <summary>Strips markup tags from the text before each change.</summary>
    [Authored] private bool _cleanBalises = true;

    /// <summary>Lets the keys of a real keyboard press those on the screen.</summary>
    [Authored] private bool _allowPhysicalKeyboardSupport;

    private readonly ReactiveValue<string> _value = new("");
    private readonly ReactiveValue<int> _charLimit = new();
    private readonly ReactiveValue<int> _markedPlaces = new();
    private readonly ReactiveValue<int> _caretPosition = new();
    private readonly ReactiveValue<bool> _showPlaceHolder = new();
    private readonly ReactiveValue<bool> _isMasked = new();
    private readonly ReactiveValue<bool> _isCorrected = new();
    private readonly Subject<string> _onInputSubmit = new();
    private readonly Subject<(string Text, bool FromInputField)> _onValueChanged = new();

    public ReadOnlyReactiveValue<string> ValueProperty => _value;

    public string Value => _value.Value;

    /// <summary>What was typed on a real keyboard after the limit was reached. It isn't shown, and is forgotten when the text changes.</summary>
    public string Excess { get; set; } = "";

    /// <summary>The maximum number of characters; 0 or less for no limit.</summary>
    public ReadOnlyReactiveValue<int> CharLimit => _charLimit;

    /// <summary>How many characters the player is told to write; the limit may leave room for more.</summary>
    public ReadOnlyReactiveValue<int> MarkedPlaces => _markedPlaces;

    public ReadOnlyReactiveValue<int> CaretPosition => _caretPosition;

    /// <summary>True if placeholders are shown for the characters still to be typed.</summary>
    public ReadOnlyReactiveValue<bool> ShowPlaceHolder => _showPlaceHolder;

    /// <summary>True if the text is masked like a password.</summary>
    public ReadOnlyReactiveValue<bool> IsMasked => _isMasked;

    /// <summary>
    /// True while the text is a corrected answer. The next typed character begins a new text; deleting or changing the last
    /// character goes on with this one.
    /// </summary>
    public ReadOnlyReactiveValue<bool> IsCorrected => _isCorrected;

    /// <summary>Emits the text when the player submits it.</summary>
    public Observable<string> OnInputSubmit => _onInputSubmit;

    /// <summary>Emits whenever the text is set, even if unchanged, with whether it came from a text field.</summary>
    public Observable<(string Text, bool FromInputField)> OnValueChanged => _onValueChanged;

    public bool AllowPhysicalKeyboardSupport => _allowPhysicalKeyboardSupport;

    private bool IsFull => _charLimit.Value > 0 && Value.Length >= _charLimit.Value;

    public void SetValue(string value, bool appendCarret, bool fromInputField) =>
        SetValue(value, appendCarret, fromInputField, isCorrected: false);

    /// <summary>Shows what was wrong with the submitted answer until the player types the next one.</summary>
    public void Correct(string markedAnswer) => SetValue(markedAnswer, appendCarret: false, fromInputField: false, isCorrected: true);

    /// <summary>Appends a character, unless the limit is reached.</summary>
    public void ProcessCharInput(char c)
    {
        if (c == '\0')
            return;

        BaliseIntegrityCheckIfNeeded();
        if (IsCorrected.Value)
            SetValue(c.ToString(), appendCarret: true, fromInputField: false);
        else if (!IsFull)
            SetValue(Value + c, appendCarret: true, fromInputField: false);
    }

    public void DeleteLastChar() => ReplaceEnd("");

    public void ReplaceLastChar(char c) => ReplaceEnd(c.ToString());

    public void AppendSpace() => ProcessCharInput(' ');

    public void ValidateInput()
    {
        BaliseIntegrityCheckIfNeeded();
        _onInputSubmit.OnNext(Value);
    }

    /// <summary>The last character, ignoring markup tags if those are stripped. The null character for an empty text.</summary>
    public char GetLastChar() => (_cleanBalises ? Value.WithoutBBCode() : Value) is [.., var last] ? last : '\0';

    /// <summary>Clears the text, and notifies subscribers even if it was already empty.</summary>
    public void Reset()
    {
        _isCorrected.Value = false;
        Excess = "";
        _value.SetValue("", forceNotify: true);
    }

    public void SetCharLimit(int limit) => SetCharLimit(limit, markedPlaces: limit);

    public void SetCharLimit(int limit, int markedPlaces)
    {
        _charLimit.Value = limit;
        _markedPlaces.Value = markedPlaces;
        SetCaretPosition(0);
    }

    public void SetCaretPosition(int position) => _caretPosition.Value = position;

    public void SetShowPlaceHolder(bool show) => _showPlaceHolder.Value = show;

    public void SetMasked(bool isMasked) => _isMasked.Value = isMasked;

    protected override void OnCreated()
    {
        if (_initCharLimit.Enabled)
            SetCharLimit(_initCharLimit.Value);
    }

    private void SetValue(string value, bool appendCarret, bool fromInputField, bool isCorrected)
    {
        _isCorrected.Value = isCorrected;
        if (value != Value)
            Excess = "";
        _value.Value = value;
        _onValueChanged.OnNext((value, fromInputField));
        if (appendCarret)
            SetCaretPosition(value.Length);
    }

    private void ReplaceEnd(string end)
    {
        if (Value.Length == 0)
            return;

        BaliseIntegrityCheckIfNeeded();
        var kept = Value.Length - 1;
        // A corrected answer may be longer than the limit.
        if (IsFull)
            kept = Math.Min(kept, _charLimit.Value - end.Length);
        SetValue(Value[..kept] + end, appendCarret: true, fromInputField: false);
    }

    private void BaliseIntegrityCheckIfNeeded()
    {
        if (_cleanBalises)
            _value.Value = Value.WithoutBBCode();
    }
}
