using Tools;
using Tools2D;
using UIFlow;

/// <summary>Makes a character stroll around its start position, one axis at a time with pauses. It stands still while a screen is open.</summary>
public sealed class RandomWalkerAI : Component, IMutable
{
    /// <summary>The speed factor of a step aside.</summary>
    private const float Haste = 2.5f;

    /// <summary>A stroller who moves less than this in a second is blocked, and rests.</summary>
    private const float BlockedDistance = 0.1f;

    [Authored] private UIScreenStack _stack = null!;
    [Authored] private float _areaLeft = 2.5f;
    [Authored] private float _areaRight = 2.5f;
    [Authored] private float _areaTop = 2.5f;
    [Authored] private float _areaDown = 2.5f;
    [Authored] private float _stopPeriodMinSecond = 1;
    [Authored] private float _stopPeriodMaxSecond = 3;
    [Authored] private float _speedModifier = 1;

    private WalkManager _walkManager = null!;
    private Area _walkRect;

    /// <summary>The time of the next walk; infinite while the character is walking or muted.</summary>
    private double _nextWalk = double.PositiveInfinity;
    private double _lastProgress;
    private Vector2 _lastPosition;

    public bool IsMute { get; private set; }

    public void Mute()
    {
        IsMute = true;
        Stop();
    }

    public void Unmute()
    {
        IsMute = false;
        WalkOn();
    }

    public void Stop()
    {
        _walkManager.Stop();
        _nextWalk = double.PositiveInfinity;
    }

    /// <summary>Interrupts the stroll with a quick step to the place, which may lie outside the area.</summary>
    public void StepAside(Vector2 place)
    {
        _nextWalk = double.PositiveInfinity;
        _walkManager.SetDestination(place, Haste);
    }

    /// <summary>Sets the area in which the character strolls.</summary>
    public void SetWalkArea(Area area)
    {
        _walkRect = area;
        if (IsRunning && !IsMute)
            WalkOn();
    }

    public Vector2 GetNewDestination()
    {
        var (point, current) = (_walkRect.PickRandomPoint(), _walkManager.GetPosition());
        return PickIsHorizontal() ? new Vector2(point.X, current.Y) : new Vector2(current.X, point.Y);
    }

    /// <summary>Seconds.</summary>
    public float GetWaitingTime() => Chance.Between(_stopPeriodMinSecond, _stopPeriodMaxSecond);

    public bool PickIsHorizontal()
    {
        if (_walkRect.Height.IsAlmostZero())
            return true;

        return !_walkRect.Width.IsAlmostZero() && Chance.Happens(0.5);
    }

    protected override void OnCreated()
    {
        _walkManager = this.Get<WalkManager>()!;
        var corner = Transform.Position - new Vector2(_areaLeft, _areaDown);
        _walkRect = new Area(corner, new Vector2(_areaLeft + _areaRight, _areaDown + _areaTop));
        _walkManager.ReachedCurrentDestinationObservable.Subscribe(_ => Rest()).AddTo(this);
    }

    protected override void OnEnabled()
    {
        if (!IsMute)
            WalkOn();
        // React at once, so that a character who has just turned to the player takes no further step.
        _stack.Stack.ReactiveCount.Subscribe(_ => WalkOrStand()).AddToEnabled(this);
    }

    protected override void OnDisabled() => Stop();

    protected override void OnUpdate()
    {
        WalkOrStand();
        if (!IsMute && Time.Now >= _nextWalk)
            WalkOn();
        RestIfBlocked();
    }

    private void RestIfBlocked()
    {
        var isWalking = !IsMute && _stack.IsEmpty() && double.IsPositiveInfinity(_nextWalk);
        if (!isWalking || Vector2.Distance(Transform.Position, _lastPosition) >= BlockedDistance)
            (_lastProgress, _lastPosition) = (Time.Now, Transform.Position);
        else if (Time.Now - _lastProgress >= 1)
            _walkManager.Stop();
    }

    private void WalkOrStand()
    {
        if (IsMute)
            return;

        if (_stack.IsEmpty())
            _walkManager.Resume();
        else
            _walkManager.Pause();
    }

    private void WalkOn()
    {
        _nextWalk = double.PositiveInfinity;
        _walkManager.SetDestination(GetNewDestination(), _speedModifier);
    }

    private void Rest()
    {
        if (!IsMute && IsRunning)
            _nextWalk = Time.Now + GetWaitingTime();
    }
}
