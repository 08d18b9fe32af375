using Tools;

namespace RPG2D;

/// <summary>Holds an <see cref="NPCData"/> that can change, such as the current speaker.</summary>
public sealed class NPCReactiveDataContainer : ReactivePropertyDataContainer<NPCData?>;
