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
    [Authored] private VirtualKeyboardInputData _inputData = null!;

    protected override void OnStarted() => _inputData.ShowPlaceHolder
        .CombineLatest(_inputData.ValueProperty, _inputData.MarkedPlaces, _inputData.IsMasked, Compose)
        .Subscribe(SetText)
        .AddTo(this);

    private string Compose(bool showPlaceHolder, string text, int places, bool isMasked)
    {
        if (isMasked)
            text = new string(TextField.Mask, text.Length);
        return showPlaceHolder && places > 0 ? text.PadRight(places, _placeHolderChar) : text;
    }
}
