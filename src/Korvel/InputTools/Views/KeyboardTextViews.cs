using InputSystemTools;
using TextTools;

namespace InputTools;

/// <summary>Shows the text typed on a virtual keyboard.</summary>
public sealed class VirtualKeyboardInputDataView : BasicText
{
    [Authored] private VirtualKeyboardInputData _data = null!;

    protected override void OnStarted() => _data.ValueProperty
        .CombineLatest(_data.IsMasked, static (text, isMasked) => isMasked ? new string(TextField.Mask, text.Length) : text)
        .Subscribe(SetText)
        .AddTo(this);
}

/// <summary>Shows the text typed on a virtual keyboard, with a placeholder for each missing character.</summary>
public sealed class VirtualKeyboardInputWithPlaceHolderView : BasicText
{
    [Authored] private char _placeHolderChar = '\u02CD';
    /// <summary>Sets the placeholders apart from the text.</summary>
    [Authored] private Color? _placeHolderColor;

    [Authored] private VirtualKeyboardInputData _inputData = null!;

    protected override void OnStarted() => _inputData.ShowPlaceHolder
        .CombineLatest(_inputData.ValueProperty, _inputData.MarkedPlaces, _inputData.IsMasked, Compose)
        .Subscribe(SetText)
        .AddTo(this);

    private string Compose(bool showPlaceHolder, string text, int places, bool isMasked)
    {
        if (isMasked)
            text = new string(TextField.Mask, text.Length);
        if (!showPlaceHolder || text.Length >= places)
            return text;

        var missing = new string(_placeHolderChar, places - text.Length);
        return text + (_placeHolderColor is { } color ? missing.Color(color) : missing);
    }
}
