/*
 * Alternates a character between the direction it had at the start and a quarter turn to either
 * side, all on one timer. OnStarted stores that first direction; OnUpdate compares the current one
 * with it to tell whether a glance must end or begin.
 */
using Tools;
using Tools2D;

/// <summary>Makes a standing character glance to one side now and then.</summary>
public sealed class Onlooker : Component
{
    /// <summary>Seconds.</summary>
    private const float ShortestRest = 3, LongestRest = 12, ShortestGlance = 0.7f, LongestGlance = 1.8f;

    private DirectionDataContainer _direction = null!;
    private Direction2D _usual;
    private double _nextTurn;

    protected override void OnStarted()
    {
        _direction = this.Get<DirectionDataContainer>()!;
        _usual = _direction.CurrentDirection;
        Rest();
    }

    protected override void OnUpdate()
    {
        if (Time.Now < _nextTurn)
            return;

        // A direction set by other code also counts as a glance, and is undone once the timer runs
        // out.
        if (_direction.CurrentDirection != _usual)
        {
            _direction.SetDirection(_usual);
            Rest();
            return;
        }

        var side = _usual.ToVector2().GetOrthogonal();
        _direction.SetDirection(Chance.Happens(0.5) ? side : -side);
        _nextTurn = Time.Now + Chance.Between(ShortestGlance, LongestGlance);
    }

    private void Rest() => _nextTurn = Time.Now + Chance.Between(ShortestRest, LongestRest);
}
