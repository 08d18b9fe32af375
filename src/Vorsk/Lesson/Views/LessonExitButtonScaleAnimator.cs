using TextTools;
using Tools;
using UITools;

/// <summary>Points out the way to leave a lesson that has only its page.</summary>
public sealed class LessonExitButtonScaleAnimator : Component
{
    protected override void OnEnabled()
    {
        var animator = this.Get<ContinuousScaleAnimator>()!;
        this.GetAbove<LessonDataContainer>()!.ExerciceSequenceProperty
            .Where(static sequence => sequence is { Count: 0 })
            .Subscribe(_ => animator.StartAnimation())
            .AddToEnabled(this);
    }

    protected override void OnDisabled() => Rect.LocalScale = Vector2.One;
}
