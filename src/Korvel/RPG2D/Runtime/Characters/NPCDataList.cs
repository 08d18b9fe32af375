/*
 * Holds an array of NPCData, with its storage and access inherited from StaticDataHolder.
 */
using Tools;

namespace RPG2D;

public sealed class NPCDataList : StaticDataHolder<NPCData[]>;
