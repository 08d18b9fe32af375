using Tools;

namespace UITools;

/// <summary>Plays a scale punch some time after it is triggered.</summary>
public sealed class PunchScaleAnimator : Component, ITriggerable
{
    [Authored] private float _delaySec = 2;
    [Authored] private float _duration = 2;
    [Authored] private int _vibrato = 10;
    [Authored] private float _elasticity = 5;
    [Authored] private float _maxScale = 1.5f;

    public void Trigger(SceneObject? source = null) =>
        Rect.PunchScale(_maxScale, _duration, _vibrato, _elasticity).Delay(_delaySec);
}
