using InputSystemTools;
using Tools;
using UIFlow;

namespace Tooltips;

/// <summary>Closes its tooltip as soon as the player presses anything else.</summary>
public sealed class TooltipAutoCloser : Component, IPointerDown, IMutable
{
    [Authored] private bool _preventCloseWhenClickingOnTheTooltip = true;

    private bool _mute;

    public bool IsMute => _mute;

    /// <summary>Keeps the tooltip open in this frame.</summary>
    public void Mute() => _mute = true;

    public void Unmute() => _mute = false;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (_preventCloseWhenClickingOnTheTooltip)
            Mute();
    }

    protected override void OnLateUpdate()
    {
        if (!_mute && InputUtils.IsTouchDown())
            this.GetAbove<UIScreenDisplayer>()!.Screen.CloseAlone();
        _mute = false;
    }
}
