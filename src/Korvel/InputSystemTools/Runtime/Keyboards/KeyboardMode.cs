namespace InputSystemTools;

/// <summary>One of the layouts of a keyboard, such as letters or signs.</summary>
public sealed class KeyboardMode : DataAsset;
