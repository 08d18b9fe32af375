/*
 * Starts a scale animation when the exercise sequence turns out empty, and restores the scale on
 * disabling.
 */
using UITools;

/// <summary>Animates the exit button in a lesson without exercises.</summary>
public sealed class LessonExitButtonScaleAnimator : Component
{
    protected override void OnEnabled()
    {
        var animator = this.Get<ContinuousScaleAnimator>()!;
        // A null sequence is not an empty one and starts nothing.
        this.GetAbove<LessonDataContainer>()!.ExerciceSequenceProperty
            .Where(static sequence => sequence is { Count: 0 })
            .Subscribe(_ => animator.StartAnimation())
            .AddToEnabled(this);
    }

    protected override void OnDisabled() => Rect.LocalScale = Vector2.One;
}
