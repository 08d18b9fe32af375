namespace SaveSystem;

/// <summary>Repairs the files of a slot before its holders load.</summary>
public abstract class BaseSaveIntegrityChecker : DataAsset
{
    public abstract void CheckIntegrity(string saveDirectory);
}
