using Tools;

namespace Minigames;

/// <summary>Holds the minigame that the child views show; null for one that is not discovered yet.</summary>
public sealed class MinigameDataContainer : ReactivePropertyDataContainer<MinigameData?>;
