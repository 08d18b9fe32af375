using Tools;

namespace UITools;

public static class AnimatorExtensions
{
    /// <summary>The duration in seconds of the longest reverse animation.</summary>
    public static float GetCloseDelay(this IEnumerable<BasicReversedAnimator>? animators) =>
        animators?.Select(static animator => animator.ReverseDuration).DefaultIfEmpty().Max() ?? 0;

    /// <summary>Appends the callback, unless it is null.</summary>
    internal static Sequence Then(this Sequence sequence, Action? action) => action == null ? sequence : sequence.Call(action);

    /// <summary>Appends the sound, unless it is null. It only plays if there is a <see cref="UIAnimationSoundPlayer"/>.</summary>
    internal static Sequence PlaySound(this Sequence sequence, GameSound? sound) =>
        sound == null ? sequence : sequence.Call(() => UIAnimationSoundPlayer.Instance?.PlaySound(sound));
}
