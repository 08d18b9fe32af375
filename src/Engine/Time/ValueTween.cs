/*
 * Moves a value from a start to a fixed end, reaching it only through the given get, set and mix
 * functions. Begin fixes the start that Show then mixes from.
 */
namespace Engine2D;

/// <summary>Tweens one value to an end value.</summary>
public sealed class ValueTween<T> : Tween where T : struct
{
    private readonly Func<T> _get;
    private readonly Action<T> _set;
    private readonly Func<T, T, float, T> _mix;
    private readonly T _end;
    private T? _from;
    private T _start;

    internal ValueTween(Func<T> get, Action<T> set, T end, double seconds, Func<T, T, float, T> mix) : base(Easing.OutQuad)
    {
        (_get, _set, _end, _mix) = (get, set, end, mix);
        // A negative length counts as 0.
        Duration = Math.Max(seconds, 0);
    }

    /// <summary>Starts from this value instead of the current one.</summary>
    public ValueTween<T> From(T start)
    {
        _from = start;
        return this;
    }

    internal ValueTween<T> EndWith(object target)
    {
        SetTarget(target);
        return this;
    }

    /// <summary>
    /// Without From, the start is read only now, so changes made since construction count.
    /// </summary>
    private protected override void Begin() => _start = _from ?? _get();

    /// <summary>
    /// At share 1 the end is written as is, free of rounding in the mix.
    /// </summary>
    private protected override void Show(double share) => _set(share == 1 ? _end : _mix(_start, _end, (float)share));
}
