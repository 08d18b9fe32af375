/*
 * Finds a minigame by its key; an unknown key gives null.
 */
using Tools;

namespace Minigames;

/// <summary>Every minigame.</summary>
public sealed class MinigameDataList : StaticDataHolder<MinigameData[]>
{
    public MinigameData? Get(string key) => Array.Find(Value, minigame => minigame.Key == key);
}
