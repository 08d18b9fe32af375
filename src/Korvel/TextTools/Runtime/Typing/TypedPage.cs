namespace TextTools;

/// <summary>The typing state of one page. Times are seconds of unscaled time.</summary>
internal sealed class TypedPage
{
    /// <summary>Rounding must not reveal two characters in one frame, because a pause between them would be skipped.</summary>
    private const double Tolerance = 1e-3;

    private readonly Label _text;
    private readonly ITextTyperAnimation _animation;
    private readonly HashSet<int> _pausesToTake;
    private readonly int[] _pauses;
    private readonly double _startTime = Time.Unscaled;
    private readonly double _delayPerChar;
    private readonly double _appearDuration;
    private readonly double _endTime;
    private int _revealed;
    private double _pauseEndTime;
    private double _spentPauseTime;
    private double _lastTimeDuringPause;

    /// <summary>Each pause is given as the index of the last visible character before it.</summary>
    public TypedPage(Label text, ITextTyperAnimation animation, double delayPerChar, int characterCount, HashSet<int> pauses)
    {
        (_text, _animation, _delayPerChar) = (text, animation, delayPerChar);
        (_pausesToTake, _pauses) = (pauses, [.. pauses]);
        _appearDuration = delayPerChar * animation.CharacterAnimationDurationMultiplier;
        _endTime = _startTime + delayPerChar * characterCount + _appearDuration;
    }

    public bool IsPaused { get; private set; }

    public bool IsOver => Time.Unscaled >= _endTime + _spentPauseTime;

    /// <summary>Begins and ends the pauses that are due.</summary>
    public void TakePauses()
    {
        var now = Time.Unscaled;
        if (IsPaused && _pauseEndTime <= now)
            IsPaused = false;
        else if (IsPaused)
        {
            _spentPauseTime += now - _lastTimeDuringPause;
            _lastTimeDuringPause = now;
        }
        else if (_pausesToTake.Remove(_revealed))
        {
            IsPaused = true;
            _pauseEndTime = now + _animation.PauseDurationSec;
            _lastTimeDuringPause = now;
        }
    }

    /// <summary>Applies the current animation state to vertices that are in their laid-out state.</summary>
    public void Draw()
    {
        var vertices = _text.Vertices;
        var visibleIndex = 0;
        foreach (ref readonly var character in _text.Characters)
        {
            if (!character.IsVisible)
                continue;

            _animation.Animation(visibleIndex, _revealed, ProgressOf(visibleIndex), vertices, in character);
            if (character.UnderlineVertex >= 0 && visibleIndex > _revealed)
                vertices.Fade(character.UnderlineVertex, 0);
            visibleIndex++;
        }
    }

    public void Reveal()
    {
        if (!IsPaused)
            _revealed = (int)Math.Ceiling((Time.Unscaled - _startTime - _spentPauseTime) / _delayPerChar - Tolerance);
    }

    /// <summary>How far a character has appeared, from 0 to 1.</summary>
    private float ProgressOf(int visibleIndex)
    {
        var pausesBefore = 0;
        foreach (var pause in _pauses)
            if (pause < visibleIndex)
                pausesBefore++;

        var since = Time.Unscaled - _startTime - _delayPerChar * visibleIndex - pausesBefore * _animation.PauseDurationSec;
        return (float)Math.Clamp(since / _appearDuration, 0, 1);
    }
}
