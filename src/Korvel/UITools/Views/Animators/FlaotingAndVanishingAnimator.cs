using Tools;

namespace UITools;

/// <summary>Floats up and fades out, for example to show points just won.</summary>
public sealed class FlaotingAndVanishingAnimator : Component, ITriggerable
{
    private const float RandomizeMaxCoeff = 0.25f;

    [Authored] private bool _onEnable;
    [Authored] private float _duration = 1;

    /// <summary>From 0, always the same, to 1: up to a quarter longer or shorter.</summary>
    [Authored] private float _randomizationFactor;

    [Authored] private Easing _fadeEase;

    /// <summary>Units a second.</summary>
    [Authored] private float _verticalSpeed = 1;

    [Authored] private Easing _translationEase;

    /// <summary>Activates the object, which starts the animation by itself if it plays on enable.</summary>
    public void Trigger(SceneObject? source = null)
    {
        Object.SetActive(true);
        if (!_onEnable)
            Animate();
    }

    protected override void OnEnabled()
    {
        if (_onEnable)
            Animate();
    }

    private void Animate()
    {
        var spread = RandomizeMaxCoeff * _randomizationFactor;
        var factor = Chance.Between(1 - spread, 1 + spread);
        var duration = _duration * factor;

        var group = this.Get<CanvasGroup>()!;
        group.Alpha = 1;
        group.FadeTo(0, duration).Ease(_fadeEase);
        Rect.LocalPosition = Vector2.Zero;
        Rect.MoveLocalYTo(_verticalSpeed * duration * factor, duration).Ease(_translationEase);
    }
}
