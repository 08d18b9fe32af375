using Tools;

namespace SaveSystem;

/// <summary>Every save holder of the game.</summary>
public sealed class SaveDataList : StaticDataHolder<BasicSaveData[]>;
