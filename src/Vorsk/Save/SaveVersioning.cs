using SaveSystem;

/// <summary>Brings slots of earlier versions up to date. The files of all versions so far are alike.</summary>
public sealed class SaveVersioning : BaseVersioning
{
    protected override void VersioningProcess(int version, int applicationVersion, string saveDirectory) { }
}
