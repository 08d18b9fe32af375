namespace Tools;

/// <summary>A list of texts that follow the language.</summary>
public sealed class GameTextArrayDataHolder : StaticDataHolder<GameText[]>;
