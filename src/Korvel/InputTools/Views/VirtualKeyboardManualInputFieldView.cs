using InputSystemTools;
using Tools;

namespace InputTools;

/// <summary>Lets the player write a keyboard's text in a text field too, with all that a real keyboard can do.</summary>
public sealed class VirtualKeyboardManualInputFieldView : Component
{
    /// <summary>Only what the player writes counts, not what code puts into the field.</summary>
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

    /// <summary>A corrected text keeps its colours until the player changes it.</summary>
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
    /// What is typed after an answer was handed in begins the next one. The room beyond the limit is for letters
    /// that become the last kana; after that nothing more fits in.
    /// </summary>
    private void TakeTyped(string text)
    {
        var (typed, before, limit) = (text, _inputData.Value.WithoutBBCode(), _inputData.CharLimit.Value);
        if (_isHandedIn && typed.Length > before.Length && typed.StartsWith(before, StringComparison.Ordinal))
            typed = typed[before.Length..];
        else if (limit > 0 && typed.Length > limit && !typed.AsSpan(0, limit).ContainsAnyInRange('A', 'z'))
            typed = typed[..limit];

        _isHandedIn = false;
        if (typed != text)
            _inputField.SetSilently(typed);
        TakeText(typed);
    }

    private void TakeText(string text)
    {
        if (_inputField.IsEditing || !_blockInputIfNotFocused)
            _inputData.SetValue(text.WithoutBBCode().RemoveZeroWidthSpace(), appendCarret: false, fromInputField: true);
    }
}
