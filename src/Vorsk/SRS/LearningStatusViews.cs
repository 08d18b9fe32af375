using TextTools;
using UITools;

/// <summary>Shows the icon of the nearest parent <see cref="ILearningStatus"/>.</summary>
public sealed class LearningStatusImageView : BasicImage
{
    [Authored] private LearningStatusDataLibrary _library = null!;
    /// <summary>Tints the icon with the status colour; for monochrome icons.</summary>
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

/// <summary>Shows the name of the nearest parent <see cref="ILearningStatus"/>.</summary>
public sealed class LearningStatusLabelText : BasicText
{
    [Authored] private LearningStatusDataLibrary _data = null!;

    protected override void OnEnabled() =>
        SetText(this.GetAbove<ILearningStatus>() is { } provider ? _data.GetLabel(provider.LearningStatus)?.ToString() ?? "" : "");
}
