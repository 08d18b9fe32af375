using InputSystemTools;
using Tools;

namespace InputTools;

/// <summary>Syncs a text field with a virtual keyboard's text, so that it can also be edited with a physical keyboard.</summary>
public sealed class VirtualKeyboardManualInputFieldView : Component
{
    /// <summary>The most letters that a kana still needs while its romaji is being typed, as in "sh" for し.</summary>
    private const int LettersOfUnfinishedKana = 2;

    /// <summary>Ignores changes to the field while it has no focus, which come from code rather than the player.</summary>
    [Authored] private bool _blockInputIfNotFocused = true;

    [Authored] private VirtualKeyboardInputData _inputData = null!;

    private TextField _inputField = null!;

    protected override void OnCreated() => _inputField = this.Get<TextField>()!;

    protected override void OnStarted()
    {
        _inputData.IsMasked.Subscribe(isMasked => _inputField.IsMasked = isMasked).AddTo(this);
        _inputData.CharLimit.Subscribe(limit => _inputField.CharacterLimit = limit == 0 ? 0 : limit + LettersOfUnfinishedKana).AddTo(this);
        Show(_inputData.Value);
        _inputData.OnValueChanged
            .Where(static change => !change.FromInputField)
            .Subscribe(change => Show(change.Text))
            .AddTo(this);
        _inputData.CaretPosition.Subscribe(MoveCaret).AddTo(this);
        _inputField.Changed.Subscribe(TakeTyped).AddTo(this);
        _inputField.Submitted.Where(_ => !_inputData.IsCorrected.Value).Subscribe(TakeText).AddTo(this);
    }

    protected override void OnLateUpdate()
    {
        if (!_inputField.IsEditing)
            return;

        if (!_inputData.IsCorrected.Value)
            _inputData.SetCaretPosition(_inputField.CaretPosition);
        else if (IsBackspaceTyped())
            _inputData.DeleteLastChar();
    }

    private static bool IsBackspaceTyped()
    {
        foreach (var stroke in Input.Typed)
            if (stroke is { Key: Key.Backspace, IsCharacter: false, IsText: true })
                return true;

        return false;
    }

    /// <summary>A corrected answer leaves the field empty, so that typing begins the next one. Backspace brings it back, shortened.</summary>
    private void Show(string text) => _inputField.SetSilently(_inputData.IsCorrected.Value ? "" : text);

    private void MoveCaret(int position)
    {
        if (!_inputField.IsEditing)
            _inputField.CaretPosition = position;
    }

    private void TakeTyped(string text)
    {
        if (!IsTooLong(text))
        {
            TakeText(text);
            return;
        }

        var (limit, isAtEnd) = (_inputData.CharLimit.Value, _inputField.CaretPosition == text.Length);
        _inputField.SetSilently(text[..limit]);
        TakeText(text[..limit]);
        if (isAtEnd)
            _inputData.Excess += text[limit..];
    }

    /// <summary>The field has room for letters beyond the limit, but only until the last kana is complete.</summary>
    private bool IsTooLong(string text)
    {
        var limit = _inputData.CharLimit.Value;
        return limit > 0 && text.Length > limit && !text.AsSpan(0, limit).ContainsAnyInRange('A', 'z');
    }

    private void TakeText(string text)
    {
        if (_inputField.IsEditing || !_blockInputIfNotFocused)
            _inputData.SetValue(text.WithoutBBCode().RemoveZeroWidthSpace(), appendCarret: false, fromInputField: true);
    }
}
