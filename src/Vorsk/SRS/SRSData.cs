using Tools;

/// <summary>The spaced-repetition settings: review delays, and the mastery level that a delay corresponds to.</summary>
public sealed class SRSData : DataAsset
{
    private const float MultiplierAfterSuccess = 2, MultiplierAfterFailure = 0.5f;
    private const float SecondsPerDay = 86400;
    private const float ShortestDelaySec = 3600;
    /// <summary>The mastery level for a delay of one day.</summary>
    private const float LevelOfOneDay = 1.2f;

    [Authored] private int _maxMasteryLevel = 5;
    /// <summary>The delay of a new word, which its first review doubles or halves.</summary>
    [Authored] private long _initReviewDelaySec = 43200;
    /// <summary>Shortens the delays by this factor in development.</summary>
    [Authored] private float _devSpeedMultiplier = 10000;
    [Authored] private float _speedMultiplier = 1;

    public int MaxMasteryLevel => _maxMasteryLevel;

    public float Multiplier => IsDevMode() ? _devSpeedMultiplier : _speedMultiplier;

    public long InitReviewDelayInSec => (int)(_initReviewDelaySec / Multiplier);

    public bool IsDevMode() => Utils.IsDev();

    /// <summary>Grows by one each time the delay doubles. The delays are in seconds.</summary>
    public float GetFloatMasteryLevel(long maxReviewDelay)
    {
        var days = Multiplier * maxReviewDelay / SecondsPerDay;
        return MathF.Max((float)Math.Log2(days) + LevelOfOneDay, 0);
    }

    public int GetMaxedMasteryLevel(long maxReviewDelay) => Math.Clamp((int)GetFloatMasteryLevel(maxReviewDelay), 0, _maxMasteryLevel);

    public bool IsMastered(long maxDueDateSec) => GetMaxedMasteryLevel(maxDueDateSec) == _maxMasteryLevel;

    public float GetNextDueDateMultiplier(bool success) => success ? MultiplierAfterSuccess : MultiplierAfterFailure;

    /// <summary>The delay that a review sets. It never falls below an hour, from which a few successes lead to a day.</summary>
    public long GetNextReviewDelay(long previousDelaySec, bool success) =>
        (long)MathF.Max(GetNextDueDateMultiplier(success) * previousDelaySec, MathF.Ceiling(ShortestDelaySec / Multiplier));
}
