/*
 * Subscribes to the closest model on each enabling and starts all listed animators, in array
 * order, for every value that gets through.
 */
using Tools;

namespace UITools.Animation;

/// <summary>Plays its animations whenever the nearest parent model changes.</summary>
public sealed class AnimationTriggerOnDictionaryEntryChanged : Component
{
    [Authored] private BasicAnimator[] _animators = [];
    /// <summary>
    /// True drops the first value after each enabling.
    /// </summary>
    [Authored] private bool _skipLastValueOnSubscribe;

    protected override void OnEnabled() => this.ListenClosestModel()
        .Skip(_skipLastValueOnSubscribe ? 1 : 0)
        .Subscribe(_ => Animate())
        .AddToEnabled(this);

    private void Animate()
    {
        foreach (var animator in _animators)
            animator.Animate();
    }
}
