using MVVM;
using Tools;

/// <summary>One character cell of the answer field.</summary>
/// <param name="DisplayIndicator">The caret is before the character.</param>
/// <param name="DisplaySecondaryIndicator">The caret is after the character.</param>
public sealed record VirtualKeyboardInputFieldCharViewModel(
    string Text, Color TextColor, Color UnderlineColor, bool DisplayIndicator, bool DisplaySecondaryIndicator)
    : IText, ITextColor, IUnderlineColor, IDisplayIndicator, IDisplaySecondaryIndicator;
