using Tools;

/// <summary>How each status looks and what it is called.</summary>
public sealed class LearningStatusDataLibrary : DataAsset
{
    [Authored] private LearningStatusData[] _data = [];

    /// <summary>The item for exactly this status; null for a combination of flags.</summary>
    public LearningStatusData? GetData(LearningStatus status) => Array.Find(_data, item => item.Status == status);

    public GameText? GetLabel(LearningStatus status) => GetData(status)?.Label;

    public Sprite? GetIcon(LearningStatus status) => GetData(status)?.Icon;

    public Material? GetMaterial(LearningStatus status) => GetData(status)?.Material;
}

public sealed record LearningStatusData(LearningStatus Status, GameText Label, Sprite? Icon = null, Material? Material = null);
