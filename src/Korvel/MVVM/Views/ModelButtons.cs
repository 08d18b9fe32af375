using Tools;
using UITools;

namespace MVVM;

/// <summary>Runs the click action of the nearest model, if it has one.</summary>
public sealed class ClickActionButton : BasicButton
{
    public override void ClickAction() => this.GetModel<IClickAction>()?.ClickAction?.Invoke();
}

/// <summary>Plays the sound of the nearest model.</summary>
public sealed class AudioButtonView : BasicButton
{
    private AudioSource _audioSource = null!;

    public override void ClickAction()
    {
        if (this.GetModel<IAudio>() is { } model)
            _audioSource.PlayIfPossible(model.Audio, 1, stopCurrent: true);
    }

    protected override void OnCreated() => _audioSource = this.GetAbove<AudioSource>()!;
}
