using MVVM;
using Tools;

/// <summary>A discovered location on the map of its prefecture. Only towns have a text.</summary>
public sealed record LocationOnMapViewModel(Action? ClickAction, string Text, Padding RaycastPadding) : IClickAction, IText, IRaycastPadding, IDisplayIndicator
{
    public bool DisplayIndicator => Text.Length > 0;
}

/// <summary>A location that is undiscovered or in development.</summary>
public sealed record LocationOnMapLockedViewModel(Sprite? Image, Action? ClickAction) : IDisplayLock, IImage, IClickAction
{
    public bool DisplayLock => true;
}

/// <summary>A row of the list of prefectures. The background marks the selected prefecture, the indicator the current one.</summary>
public sealed record PrefectureMapListElementViewModel(string Text, Action? ClickAction, bool DisplayBackground, bool DisplayIndicator)
    : IText, IClickAction, IDisplayBackground, IDisplayIndicator;
