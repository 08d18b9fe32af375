/*
 * Moves a shuriken toward a target that may itself be moving, then returns it to its pool and lets
 * the target react. SetTarget has to run before the first update in play, since OnUpdate reads
 * both of its fields.
 */
using Minigames;

namespace Zephrin;

/// <summary>A shuriken. It follows its target; on arrival it destroys a kunai or shakes a decoy.</summary>
public sealed class ShurikenTargetDestroyer : MinigameComponent
{
    [Authored] private ZephrinConfig _config = null!;

    private SceneObject _target = null!;
    private NinjaShurikenGenerator _generator = null!;

    public void SetTarget(SceneObject target, NinjaShurikenGenerator generator) => (_target, _generator) = (target, generator);

    protected override void OnUpdate()
    {
        if (!IsPlaying)
            return;

        var way = Transform.Parent!.FromWorld(_target.Transform.Position) - Transform.LocalPosition;
        var step = _config.SurikenSpeed * ZephrinConfig.UnitSize * Time.Delta;
        if (way.Length() > step)
        {
            Transform.LocalPosition += Vector2.Normalize(way) * step;
            return;
        }

        _generator.DestroyShuriken(this);
        // A decoy has no KunaiHandler and so passes this line without effect; only a kunai reports
        // a success.
        _target.Get<KunaiHandler>()?.DestroySelf();
        _target.Get<UITools.ShakingAnimator>()?.Animate();
    }
}
