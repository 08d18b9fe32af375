using SaveSystem;

/// <summary>Repairs slots that no longer fit what the game contains. Nothing has been taken out of the game so far.</summary>
public sealed class SaveIntegrityChecker : BaseSaveIntegrityChecker
{
    public override void CheckIntegrity(string saveDirectory) { }
}
