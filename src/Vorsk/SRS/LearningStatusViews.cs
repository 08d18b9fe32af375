using TextTools;
using UITools;

/// <summary>Shows the sign of the status that the nearest object above tells.</summary>
public sealed class LearningStatusImageView : BasicImage
{
    [Authored] private LearningStatusDataLibrary _library = null!;
    /// <summary>Also takes the colour of the status; for signs that have no colours of their own.</summary>
    [Authored] private bool _isTinted;

    protected override void OnEnabled()
    {
        var data = this.GetAbove<ILearningStatus>() is { } provider ? _library.GetData(provider.LearningStatus) : null;
        SetSprite(data?.Icon);
        if (data != null && _isTinted)
            SetMaterial(data.Material);
        SetEnable(data?.Icon != null);
    }
}

/// <summary>Shows what the status is called that the nearest object above tells.</summary>
public sealed class LearningStatusLabelText : BasicText
{
    [Authored] private LearningStatusDataLibrary _data = null!;

    protected override void OnEnabled() =>
        SetText(this.GetAbove<ILearningStatus>() is { } provider ? _data.GetLabel(provider.LearningStatus)?.ToString() ?? "" : "");
}
