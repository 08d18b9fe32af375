using InputSystemTools;
using Tools;

namespace InputTools;

/// <summary>Syncs a text field with a virtual keyboard's text, so that it can also be edited with a physical keyboard.</summary>
public sealed class VirtualKeyboardManualInputFieldView : Component
{
    /// <summary>Ignores changes to the field while it has no focus, which come from code rather than the player.</summary>
    [Authored] private bool _blockInputIfNotFocused = true;

    [Authored] private VirtualKeyboardInputData _inputData = null!;

    private TextField _inputField = null!;
    private bool _isHandedIn;

    protected override void OnCreated() => _inputField = this.Get<TextField>()!;

    protected override void OnStarted()
    {
        _inputData.IsMasked.Subscribe(isMasked => _inputField.IsMasked = isMasked).AddTo(this);
        _inputData.CharLimit.Subscribe(limit => _inputField.CharacterLimit = limit == 0 ? 0 : limit + 2).AddTo(this);
        Show(_inputData.Value);
        _inputData.OnValueChanged
            .Where(static change => !change.FromInputField)
            .Subscribe(change => Show(change.Text))
            .AddTo(this);
        _inputData.CaretPosition.Subscribe(MoveCaret).AddTo(this);
        _inputData.OnInputSubmit.Subscribe(_ => _isHandedIn = true).AddTo(this);
        _inputField.Changed.Subscribe(TakeTyped).AddTo(this);
        _inputField.Submitted.Subscribe(TakeText).AddTo(this);
    }

    protected override void OnLateUpdate()
    {
        if (_inputField.IsEditing)
            _inputData.SetCaretPosition(_inputField.CaretPosition);
    }

    /// <summary>A text with correction markup keeps its colours until the player edits it.</summary>
    private void Show(string text)
    {
        var plain = text.WithoutBBCode();
        _inputField.SetSilently(plain);
        if (plain != text)
            _inputField.Display.Text = text;
    }

    private void MoveCaret(int position)
    {
        if (!_inputField.IsEditing)
            _inputField.CaretPosition = position;
    }

    /// <summary>
    /// Text may exceed the limit only while romaji letters are still forming the last kana. Other extra input is dropped, except
    /// that input typed after submitting starts the next answer.
    /// </summary>
    private void TakeTyped(string text)
    {
        var limit = _inputData.CharLimit.Value;
        if (limit > 0 && text.Length > limit && !text.AsSpan(0, limit).ContainsAnyInRange('A', 'z'))
        {
            text = _isHandedIn ? text[limit..] : text[..limit];
            _inputField.SetSilently(text);
        }

        _isHandedIn = false;
        TakeText(text);
    }

    private void TakeText(string text)
    {
        if (_inputField.IsEditing || !_blockInputIfNotFocused)
            _inputData.SetValue(text.WithoutBBCode().RemoveZeroWidthSpace(), appendCarret: false, fromInputField: true);
    }
}
