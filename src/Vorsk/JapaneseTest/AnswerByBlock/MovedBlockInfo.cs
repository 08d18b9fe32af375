/// <summary>A block that the player moved between the tray and the line.</summary>
/// <param name="ResultIndex">The slot in the line; -1 when none was free.</param>
/// <param name="PendingIndex">The slot in the tray; -1 for a block that has none.</param>
/// <param name="IsFromPending">True for a move into the line.</param>
public sealed record MovedBlockInfo(int ResultIndex, int PendingIndex, int BlockIndex, bool IsFromPending);
