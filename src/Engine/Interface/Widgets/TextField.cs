namespace Engine2D;

/// <summary>
/// A single-line text input. It receives typed text while it is selected, until the text is submitted or something else is
/// selected. The caret and the selection highlight are siblings of the label.
/// </summary>
public sealed class TextField : Selectable, ISelect, IDeselect, ISubmit, ICancel, IDrag
{
    /// <summary>Stands for every character of a hidden text.</summary>
    public const char Mask = '●';

    /// <summary>Seconds for which the blinking caret is on, and then off.</summary>
    private const double Blink = 0.5;

    [Authored] private string _text = "";
    [Authored] private int _characterLimit;
    [Authored] private bool _isMasked;
    [Authored] private Label _display = null!;
    [Authored] private SceneObject? _placeholder;
    [Authored] private RectTransform? _caret;
    [Authored] private RectTransform? _selectionMark;
    [Authored] private Sprite? _editingFace;

    private readonly EditedLine _line = new();
    private readonly ReactiveValue<string> _changed = new("");
    private readonly Subject<string> _submitted = new();
    private readonly Subject<string> _edited = new();
    private readonly Subject<Unit> _selected = new();
    private double _caretMoved;
    private float _home;
    private bool _isReady;

    /// <summary>Setting a different text notifies subscribers.</summary>
    public string Text
    {
        get => Line.Text;
        set
        {
            if (Set(value))
                _changed.SetValue(Text, forceNotify: true);
        }
    }

    /// <summary>Emits each new text, whether set by the player or by code.</summary>
    public Observable<string> Changed => _changed.Skip(1);

    /// <summary>Emits the text when the player submits it.</summary>
    public Observable<string> Submitted => _submitted;

    /// <summary>Emits the text when editing ends, for any reason.</summary>
    public Observable<string> Edited => _edited;

    public Observable<Unit> Selected => _selected;

    /// <summary>True while the field receives typed text.</summary>
    public bool IsEditing { get; private set; }

    /// <summary>The index of the character after the caret.</summary>
    public int CaretPosition
    {
        get => Line.Caret;
        set => MoveCaret(value);
    }

    /// <summary>The maximum number of characters; 0 for no limit.</summary>
    public int CharacterLimit
    {
        get => _characterLimit;
        set => _characterLimit = Math.Max(0, value);
    }

    /// <summary>True to hide what is typed.</summary>
    public bool IsMasked
    {
        get => _isMasked;
        set
        {
            _isMasked = value;
            ShowText();
        }
    }

    /// <summary>The label that shows the text.</summary>
    public Label Display => _display;

    /// <summary>A highlighted field takes what is typed, also after its text was submitted, so it looks the same.</summary>
    private protected override Sprite? NormalFace => (IsEditing || Focus.Highlighted == this) && _editingFace != null ? _editingFace : base.NormalFace;

    /// <summary>Initialised with the authored text on first access, even if the field has never been active.</summary>
    private EditedLine Line
    {
        get
        {
            if (_isReady)
                return _line;

            _isReady = true;
            _line.Replace(_text);
            return _line;
        }
    }

    /// <summary>Sets the text without notifying subscribers.</summary>
    public void SetSilently(string text) => Set(text);

    /// <summary>Selects the field and starts editing at the end of its text.</summary>
    public void Activate()
    {
        Focus.Select(Object);
        BeginEditing();
    }

    /// <summary>Selects the field and its whole text, which is replaced by what is typed.</summary>
    public void Rewrite()
    {
        Activate();
        _line.SelectAll();
    }

    /// <summary>Stops editing but stays selected.</summary>
    public void Deactivate()
    {
        if (!IsEditing)
            return;

        IsEditing = false;
        MoveCaret(CaretPosition);
        ShowMarks();
        AnnounceEdited();
    }

    /// <summary>Emits <see cref="Edited"/> with the current text, as if editing had just ended.</summary>
    public void AnnounceEdited() => _edited.OnNext(Text);

    public void OnSelect()
    {
        BeginEditing();
        _selected.OnNext(Unit.Default);
    }

    public void OnDeselect() => Deactivate();

    /// <summary>
    /// Submits the text, or starts editing if the field is selected but not being edited. The same press may confirm the whole form.
    /// </summary>
    public bool OnSubmit()
    {
        if (!IsInteractable)
            return false;

        if (!IsEditing && Focus.Selected == Object)
        {
            BeginEditing();
            return false;
        }

        _submitted.OnNext(Text);
        Deactivate();
        return false;
    }

    public bool OnCancel()
    {
        Focus.Deselect(Object);
        return false;
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        if (!IsInteractable)
            return;

        BeginEditing();
        MoveCaret(PlaceUnder(pointer));
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (IsEditing)
            MoveCaret(PlaceUnder(pointer), selects: true);
    }

    /// <summary>Applies what was typed in this frame. Typing goes on in a field whose text has been submitted.</summary>
    public void TakeTyping()
    {
        foreach (var stroke in Input.Typed)
        {
            if (Focus.Selected != Object || !IsInteractable)
                return;
            if (!stroke.IsText)
                continue;

            BeginEditing();
            var before = Text;
            if (!stroke.IsCharacter)
                Press(stroke.Key);
            else if (!char.IsControl(stroke.Character))
                _line.Insert(stroke.Character.ToString(), _characterLimit);
            if (Text != before)
                TellTyped();
        }
    }

    protected override void OnCreated()
    {
        _display.Wraps = false;
        _home = _display.Rect.AnchoredPosition.X;
        ShowText();
        ShowMarks();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Focus.Deselect(Object);
        Deactivate();
    }

    protected override void OnLateUpdate()
    {
        if (!IsEditing)
            return;

        if (IsInteractable)
            ShowMarks();
        else
            Deactivate();
    }

    private void BeginEditing()
    {
        if (IsEditing || !IsInteractable)
            return;

        IsEditing = true;
        MoveCaret(Text.Length);
    }

    private void Press(Key key)
    {
        var keys = Input.Keyboard;
        var selects = keys[Key.LeftShift].IsPressed || keys[Key.RightShift].IsPressed;
        switch (key)
        {
            case Key.Left:
                MoveCaret(_line.Start < _line.End && !selects ? _line.Start : _line.Before(CaretPosition), selects);
                break;
            case Key.Right:
                MoveCaret(_line.Start < _line.End && !selects ? _line.End : _line.After(CaretPosition), selects);
                break;
            case Key.Home:
                MoveCaret(0, selects);
                break;
            case Key.End:
                MoveCaret(Text.Length, selects);
                break;
            case Key.Backspace:
                _line.Delete(_line.Before(CaretPosition));
                break;
            case Key.Delete:
                _line.Delete(_line.After(CaretPosition));
                break;
            case Key.A or Key.C or Key.X or Key.V when IsCommand(keys):
                PressCommand(key);
                break;
        }
    }

    private void PressCommand(Key key)
    {
        if (key == Key.A)
            _line.SelectAll();
        else if (key == Key.V)
            _line.Insert(string.Concat(Clipboard.Text.Where(static character => !char.IsControl(character))), _characterLimit);
        else if (_line.Start < _line.End && !_isMasked)
        {
            Clipboard.Text = _line.Selected;
            if (key == Key.X)
                _line.Delete(CaretPosition);
        }
    }

    private static bool IsCommand(Keyboard keys) =>
        (keys[Key.LeftControl].IsPressed || keys[Key.RightControl].IsPressed
            || keys[Key.LeftSystem].IsPressed || keys[Key.RightSystem].IsPressed)
        && !keys[Key.LeftAlt].IsPressed && !keys[Key.RightAlt].IsPressed;

    private void TellTyped()
    {
        _caretMoved = Time.Unscaled;
        ShowText();
        _changed.SetValue(Text, forceNotify: true);
    }

    private bool Set(string? text)
    {
        if (Text == (text ??= ""))
            return false;

        _line.Replace(text);
        ShowText();
        return true;
    }

    private void MoveCaret(int place, bool selects = false)
    {
        Line.MoveTo(place, selects);
        _caretMoved = Time.Unscaled;
    }

    private void ShowText()
    {
        _display.Text = _isMasked ? new string(Mask, CharactersBefore(Text.Length)) : RichText.Literal(Text);
        _placeholder?.SetActive(Text.Length == 0);
    }

    /// <summary>Places caret and selection, and moves a text that is too long so that the caret can be seen.</summary>
    private void ShowMarks()
    {
        var (start, end, caret) = (XOf(_line.Start), XOf(_line.End), XOf(CaretPosition));
        var (room, rect) = (_display.Rect.Area, _display.Rect);
        var caretWidth = _caret?.Size.X ?? 0;
        var right = room.Right - caretWidth;
        var shift = Math.Min(_home - rect.AnchoredPosition.X, Math.Max(0, XOf(Text.Length) - right));
        shift = IsEditing ? Math.Clamp(shift, Math.Max(0, caret - right), Math.Max(0, caret - room.Left)) : 0;
        rect.AnchoredPosition = new Vector2(_home - MathF.Ceiling(shift), rect.AnchoredPosition.Y);

        ShowMark(_caret, caret, caretWidth, IsEditing && (Time.Unscaled - _caretMoved) % (Blink * 2) < Blink);
        ShowMark(_selectionMark, start, end - start, IsEditing && start < end);
    }

    private void ShowMark(RectTransform? mark, float left, float width, bool isVisible)
    {
        if (mark == null)
            return;

        mark.Object.SetActive(isVisible);
        if (!isVisible)
            return;

        mark.Size = new Vector2(width, mark.Size.Y);
        mark.LocalPosition = new Vector2(_display.Rect.LocalPosition.X + left + mark.Pivot.X * width, mark.LocalPosition.Y);
    }

    /// <summary>The x position in the label of an index in the text.</summary>
    private float XOf(int place)
    {
        var characters = _display.Characters;
        var area = _display.Rect.Area;
        if (characters.IsEmpty)
            return _display.Alignment switch
            {
                TextAlignment.Center => area.Center.X,
                TextAlignment.Right => area.Right,
                _ => area.Left,
            };

        if (_isMasked)
            place = CharactersBefore(place);
        foreach (ref readonly var character in characters)
            if (character.SourceIndex >= place)
                return character.Area.Left;

        return characters[^1].Area.Right;
    }

    private int PlaceUnder(PointerEvent pointer)
    {
        var x = _display.Rect.FromWorld(pointer.Position).X;
        var nearest = 0;
        for (var place = 0; place < Text.Length;)
        {
            place = _line.After(place);
            if (Math.Abs(XOf(place) - x) < Math.Abs(XOf(nearest) - x))
                nearest = place;
        }

        return nearest;
    }

    /// <summary>Counts a surrogate pair, as used by rare kanji, as one character.</summary>
    private int CharactersBefore(int place)
    {
        var count = 0;
        for (var i = 0; i < place; i++)
            if (!char.IsLowSurrogate(Text[i]))
                count++;
        return count;
    }
}
