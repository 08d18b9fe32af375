using TextTools;
using Tools;
using UITools;

namespace Tooltips;

/// <summary>Shows one text of the parent tooltip, and deactivates its object if that is empty.</summary>
public abstract class TooltipPartTextView : BasicText
{
    protected abstract string? GetText(TooltipModel model);

    protected override void OnStarted() => this.ListenAbove<TooltipModel>().Subscribe(Show).AddTo(this);

    private void Show(TooltipModel? model)
    {
        var text = model == null ? null : GetText(model);
        Object.SetActive(!string.IsNullOrEmpty(text));
        SetText(text ?? "");
    }
}

public sealed class TooltipTitleView : TooltipPartTextView
{
    protected override string? GetText(TooltipModel model) => model.Title;
}

public sealed class TooltipSubTextView : TooltipPartTextView
{
    protected override string? GetText(TooltipModel model) => model.SubText;
}

/// <summary>Shows the main text of the parent tooltip.</summary>
public sealed class TooltipTextView : BasicText
{
    protected override void OnStarted() => this.ListenAbove<TooltipModel>()
        .Subscribe(model => SetText(model?.Text ?? ""))
        .AddTo(this);
}

/// <summary>Shows the parent tooltip's image, and deactivates its object if there is none.</summary>
public sealed class TooltipImageView : BasicImage
{
    protected override void OnStarted() => this.ListenAbove<TooltipModel>().Subscribe(Show).AddTo(this);

    private void Show(TooltipModel? model)
    {
        Object.SetActive(model?.Image != null);
        SetSprite(model?.Image);
    }
}

/// <summary>Plays the audio of each tooltip that opens while this is enabled.</summary>
public sealed class TooltipSoundHandler : Component
{
    private TooltipModelContainer _data = null!;
    private AudioSource _source = null!;

    protected override void OnCreated()
    {
        _data = this.GetAbove<TooltipModelContainer>()!;
        _source = this.Get<AudioSource>()!;
    }

    protected override void OnEnabled() => _data.Property.Subscribe(model => _source.PlayIfPossible(model?.Sound, 1, stopCurrent: true)).AddToEnabled(this);
}
