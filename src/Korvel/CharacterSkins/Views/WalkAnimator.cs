/*
 * Produces the walk frame and the facing direction that a character's layers subscribe to. Changes
 * in the DirectionDataContainer reach RefreshAnimation, which restarts the animation only when the
 * combined state differs from the last one. OnUpdate then advances a counter at the set speed, and
 * ShowFrame turns it into a frame while walking or a direction while spinning. At rest the frame
 * is 0.
 */
using Tools2D;

namespace CharacterSkins;

/// <summary>Advances a character's walk frame, or cycles its direction while it spins, and updates its layers.</summary>
public sealed class WalkAnimator : Component
{
    private static readonly Direction2D[] SpinCycle = [Direction2D.Up, Direction2D.Left, Direction2D.Down, Direction2D.Right];

    /// <summary>Frames per second.</summary>
    [Authored] private float _animationSpeed = 7.5f;

    private readonly ReactiveValue<int> _frame = new();
    private readonly ReactiveValue<Direction2D> _currentDirection = new();
    private DirectionDataContainer _directionData = null!;
    private (bool IsSpinning, bool IsWalking, Direction2D Direction) _previous;
    private bool _isAnimating;
    private int _frameCount;
    private double _nextFrame;

    public ReadOnlyReactiveValue<int> FrameProperty => _frame;

    public ReadOnlyReactiveValue<Direction2D> DirectionProperty => _currentDirection;

    /// <summary>The initial frame count: the first step for a walk, the current direction for a spin.</summary>
    public static int GetFrameCountInit(Direction2D direction, bool isSpinning) => isSpinning ? Array.IndexOf(SpinCycle, direction) : 1;

    /// <summary>
    /// Wraps the growing count round the cycle: a spin begun facing Down starts at 2, shows Right
    /// at 3, and at 4 returns to index 0, Up.
    /// </summary>
    public static Direction2D GetSpineDirectionFromFrameCount(int frameCount) => SpinCycle[frameCount % SpinCycle.Length];

    public void RefreshAnimation()
    {
        var current = (_directionData.IsSpinning.Value, _directionData.IsMoving.Value, _directionData.CurrentDirection);
        // Several subscriptions can report the same state, which must not restart a walk at its
        // first step.
        if (current == _previous)
            return;

        // Stored before the start, because ShowFrame reads the spin flag from here.
        _previous = current;
        StartAnimationIfNeeded(_previous.Direction, _previous.IsSpinning, _previous.IsWalking);
    }

    public void StartAnimationIfNeeded(Direction2D direction, bool isSpinning, bool isWalking)
    {
        // Also returns the frame to 0, where it stays during a spin, since that changes only the
        // direction.
        StopAnimation();
        if (!isSpinning && !isWalking)
            return;

        _isAnimating = true;
        _currentDirection.Value = direction;
        _frameCount = GetFrameCountInit(direction, isSpinning);
        _nextFrame = Time.Now + 1 / _animationSpeed;
        ShowFrame();
    }

    public void StopAnimation()
    {
        _isAnimating = false;
        ResetView();
    }

    public void ResetView()
    {
        _frame.Value = 0;
        _currentDirection.Value = _directionData.CurrentDirection;
    }

    protected override void OnCreated() => _directionData = this.GetAbove<DirectionDataContainer>()!;

    protected override void OnStarted()
    {
        ResetView();
        _directionData.IsMoving.Subscribe(_ => RefreshAnimation()).AddTo(this);
        _directionData.IsSpinning.Subscribe(_ => RefreshAnimation()).AddTo(this);
        _directionData.MovementProperty.Subscribe(_ => RefreshAnimation()).AddTo(this);
    }

    protected override void OnUpdate()
    {
        // The small margin accepts a frame that is due now but for rounding error.
        if (!_isAnimating || Time.Now < _nextFrame - 1e-6)
            return;

        // Counting from the due time keeps the average speed steady, with steps of about 0.133
        // seconds at 7.5 frames per second. The lower bound of Time.Now drops the backlog after a
        // stall.
        _nextFrame = Math.Max(_nextFrame + 1 / _animationSpeed, Time.Now);
        _frameCount++;
        ShowFrame();
    }

    private void ShowFrame()
    {
        if (_previous.IsSpinning)
            _currentDirection.Value = GetSpineDirectionFromFrameCount(_frameCount);
        else
            _frame.Value = _frameCount;
    }
}
