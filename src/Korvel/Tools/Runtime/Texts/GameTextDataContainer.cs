namespace Tools;

/// <summary>Holds the text shown by the views on its object and its children.</summary>
public sealed class GameTextDataContainer : ReactivePropertyDataContainer<GameText?>;
