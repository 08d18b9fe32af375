using MVVM;
using Tools;

/// <summary>One character of an answer as the row of its cells shows it.</summary>
/// <param name="DisplayIndicator">The caret stands before it.</param>
/// <param name="DisplaySecondaryIndicator">The caret stands behind it.</param>
public sealed record VirtualKeyboardInputFieldCharViewModel(
    string Text, Color TextColor, Color UnderlineColor, bool DisplayIndicator, bool DisplaySecondaryIndicator)
    : IText, ITextColor, IUnderlineColor, IDisplayIndicator, IDisplaySecondaryIndicator;
