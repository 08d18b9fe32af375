using Tools;

namespace UITools;

public static class AnimatorExtensions
{
    /// <summary>The seconds after which all of them have hidden what they show.</summary>
    public static float GetCloseDelay(this IEnumerable<BasicReversedAnimator>? animators) =>
        animators?.Select(static animator => animator.ReverseDuration).DefaultIfEmpty().Max() ?? 0;

    /// <summary>Continues with the call, if there is one.</summary>
    internal static Sequence Then(this Sequence sequence, Action? action) => action == null ? sequence : sequence.Call(action);

    /// <summary>Continues with the sound, if there is one and somebody to play it.</summary>
    internal static Sequence PlaySound(this Sequence sequence, GameSound? sound) =>
        sound == null ? sequence : sequence.Call(() => UIAnimationSoundPlayer.Instance?.PlaySound(sound));
}
