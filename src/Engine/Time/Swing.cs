/*
 * Shake and Punch work out all offsets in advance, with alternating sides; Show then eases from
 * one to the next and adds the result to the value read at the first update. The value is set
 * outright each time, so other changes to it are overwritten while the swing runs.
 */
namespace Engine2D;

/// <summary>Moves a value through a series of offsets from its starting value, and back to that.</summary>
internal sealed class Swing : Tween
{
    private readonly Func<Vector2> _get;
    private readonly Action<Vector2> _set;
    private readonly Vector2[] _offsets;
    private Vector2 _rest;

    private Swing(SceneObject target, Func<Vector2> get, Action<Vector2> set, Vector2[] offsets, double seconds) : base(Easing.Linear)
    {
        (_get, _set, _offsets) = (get, set, offsets);
        Duration = Math.Max(seconds, 0);
        SetTarget(target);
    }

    public static Swing Shake(
        SceneObject target, Func<Vector2> get, Action<Vector2> set, Vector2 strength, double seconds, float vibrato, float randomness, bool fadesOut)
    {
        // Rotation can push an axis past its strength, so each is clamped: (3, 0) turned by 30
        // degrees becomes (2.6, 0), and an axis without strength stays still.
        var offsets = new Vector2[Count(vibrato, seconds)];
        for (var i = 0; i < offsets.Length; i++)
        {
            var angle = Chance.Between(-randomness, randomness) * MathF.PI / 180;
            var offset = Vector2.Clamp(Vector2.Rotate(strength, angle), -Abs(strength), Abs(strength));
            offsets[i] = offset * Side(i) * (fadesOut ? Left(i, offsets.Length) : 1);
        }

        return new Swing(target, get, set, offsets, seconds);
    }

    public static Swing Punch(
        SceneObject target, Func<Vector2> get, Action<Vector2> set, Vector2 strength, double seconds, float vibrato, float elasticity)
    {
        var offsets = new Vector2[Count(vibrato, seconds)];
        // Elasticity weakens only the odd swings. Strength 0.2 and elasticity 0.5 over four
        // offsets give 0.2, -0.075, 0.1 and -0.025.
        for (var i = 0; i < offsets.Length; i++)
            offsets[i] = strength * Side(i) * Left(i, offsets.Length) * (i % 2 == 0 ? 1 : Math.Clamp(elasticity, 0, 1));
        return new Swing(target, get, set, offsets, seconds);
    }

    private protected override void Begin() => _rest = _get();

    private protected override void Show(double share)
    {
        // The ways out and back make one stretch more than there are offsets. With four, a share
        // of 0.3 gives 1.5: halfway from offset 0 to offset 1.
        var way = share * (_offsets.Length + 1);
        var swing = (int)way;
        var eased = (float)Easing.InOutSine.Apply(way - swing);
        _set(_rest + Vector2.Lerp(Offset(swing - 1), Offset(swing), eased));
    }

    /// <summary>
    /// Indexes outside the array mean rest, so the swing starts and ends exactly there.
    /// </summary>
    private Vector2 Offset(int index) => index >= 0 && index < _offsets.Length ? _offsets[index] : Vector2.Zero;

    /// <summary>
    /// Rounds down, but to no less than one: 10 per second for 0.35 seconds makes 3.
    /// </summary>
    private static int Count(float vibrato, double seconds) => Math.Max((int)(vibrato * seconds), 1);

    private static int Side(int index) => index % 2 == 0 ? 1 : -1;

    private static float Left(int index, int count) => 1 - index / (float)count;

    private static Vector2 Abs(Vector2 vector) => new(Math.Abs(vector.X), Math.Abs(vector.Y));
}
