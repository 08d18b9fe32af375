namespace Tools;

/// <summary>A list of localised texts.</summary>
public sealed class GameTextArrayDataHolder : StaticDataHolder<GameText[]>;
