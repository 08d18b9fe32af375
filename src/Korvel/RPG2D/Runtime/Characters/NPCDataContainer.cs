using Tools;

namespace RPG2D;

/// <summary>Holds the <see cref="NPCData"/> of its object.</summary>
public sealed class NPCDataContainer : ScriptableDataContainer<NPCData>;
