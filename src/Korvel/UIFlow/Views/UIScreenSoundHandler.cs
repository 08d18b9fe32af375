using Tools;

namespace UIFlow;

/// <summary>Plays a sound when the screen that contains it opens and closes.</summary>
public sealed class UIScreenSoundHandler : Component
{
    [Authored] private GameSound? _openSound;
    [Authored] private GameSound? _closeSound;

    protected override void OnCreated()
    {
        var source = this.Get<AudioSource>()!;
        this.GetAbove<UIScreenDisplayer>()?.Screen.IsInStack
            .Skip(1)
            .Subscribe(isInStack => source.PlayGameSound(isInStack ? _openSound : _closeSound, stopCurrent: true))
            .AddTo(this);
    }
}
