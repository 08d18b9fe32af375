using Tools;

namespace UITools;

/// <summary>Plays a sound on every click on its object, even if its button is disabled.</summary>
public sealed class ButtonSoundHandler : Component, IPointerClick
{
    [Authored] private GameSound? _sound;

    public void OnPointerClick(PointerEvent pointer) => UIButtonSoundPlayer.Instance?.PlaySound(_sound);
}
