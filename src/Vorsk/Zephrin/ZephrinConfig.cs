/*
 * Holds the balance values of the kana game and turns elapsed time into spawn times and speeds.
 * The initial values here apply unless the asset sets others. Kana spawn times form a chain, in
 * which each one is computed from the one before, starting from 0. A kunai's spawn time also sets
 * its speed, so later ones fly faster.
 */
namespace Zephrin;

/// <summary>The timing, speeds and scores of the kana game. Distances are in units of the field.</summary>
public sealed class ZephrinConfig : DataAsset
{
    /// <summary>Canvas units in one unit of the field: 16 pixels of its art.</summary>
    public const float UnitSize = 64;

    [Authored] private long _firstNinjaSpawnTime = 30000;
    [Authored] private long _secondNinjaSpawnTime = 100000;
    [Authored] private long _ninjaWalkDelayMs = 15000;
    [Authored] private float _ninjaStartWalkStepDistance = 2;
    [Authored] private int _ninjaWalkMaxItterations = 5;
    [Authored] private long _firstKanaDelayMs = 1000;
    [Authored] private long _delayBetweenKanaMs = 3700;
    [Authored] private long _dakutenKanaSpawnTimeSec;
    [Authored] private long _tripleKanaSpawnTimeSec;
    [Authored] private float _doubleSpawnProbability;
    [Authored] private long _doubleSpawnStartSpawnTimeSec = 20000;
    [Authored] private long _doubleSpawnIntervalMs = 1000;
    [Authored] private float _kanaInitSpeed = 0.6f;
    [Authored] private float _speedIncreaseRatePerSec = 0.01f;
    [Authored] private float _shurikenSpeed = 5;
    [Authored] private int _minScorePerKana = 1;
    [Authored] private float _baseKanaScore = 1;
    /// <summary>
    /// Applies to a custom selection as well as to an incomplete set of kana.
    /// </summary>
    [Authored] private float _notMaxKanaMultiplier = 0.1f;
    [Authored] private int _consecutiveAnswerForComboIncrease;
    [Authored] private long _secretUnlockThreshold = 1000;
    [Authored] private long _delayBetweenKanaInZenModeMs = 1000;
    [Authored] private long _delayBetweenRevealingAnswerInZenModeMs = 10000;

    public float BaseKanaScore => _baseKanaScore;

    public int MinScorePerKana => _minScorePerKana;

    public int ConsecutiveAnswersForComboIncrease => _consecutiveAnswerForComboIncrease;

    public long DelayBetweenKanaInZenModeMs => _delayBetweenKanaInZenModeMs;

    public long DelayBetweenRevealingAnswerInZenModeMs => _delayBetweenRevealingAnswerInZenModeMs;

    public long NinjaWalkDelayMs => _ninjaWalkDelayMs;

    public float NinjaStartWalkStepDistance => _ninjaStartWalkStepDistance;

    public int NinjaWalkMaxItterations => _ninjaWalkMaxItterations;

    public long DakutenKanaSpawnTimeSec => _dakutenKanaSpawnTimeSec;

    public long TripleKanaSpawnTimeSec => _tripleKanaSpawnTimeSec;

    public float SurikenSpeed => _shurikenSpeed;

    public long SecretUnlockThreshold => _secretUnlockThreshold;

    /// <summary>The spawn time of the kana that follows one spawned at this time; for 0, that of the first.</summary>
    public long GetNextKanaGenerationSpawnTime(long timeMs)
    {
        // Here 0 means that no kana has spawned yet, so it can't serve as a real spawn time.
        if (timeMs == 0)
            return _firstKanaDelayMs;

        var isDouble = _doubleSpawnStartSpawnTimeSec * 1000 <= timeMs && Chance.Happens(_doubleSpawnProbability);
        // A double only shortens the gap to the next kana, by default from 3700 to 1000 ms.
        return timeMs + (isDouble ? _doubleSpawnIntervalMs : _delayBetweenKanaMs);
    }

    /// <summary>
    /// Gives units per second, fixed by the time of spawning and not by the kunai's age: 60000
    /// gives 0.6 + 60 * 0.01 = 1.2. Dividing by 1000f keeps fractions of a second.
    /// </summary>
    public float GetKanaSpeed(long timeMs) => _kanaInitSpeed + timeMs / 1000f * _speedIncreaseRatePerSec;

    /// <summary>
    /// A custom selection gets the flat 0.1, whatever its size. Otherwise the multiplier is the
    /// number of kana, cut to a tenth while some are missing: 40 of 46 give 4, all 46 give 46.
    /// </summary>
    public float GetScoreMultiplier(int nKana, int maxKana, bool isCustom) =>
        isCustom ? _notMaxKanaMultiplier : nKana * (nKana < maxKana ? _notMaxKanaMultiplier : 1);

    /// <summary>
    /// Index 0 is due from the start. An index outside 0 to 2 gets a time the clock won't reach, so
    /// its ninja stays hidden.
    /// </summary>
    public long GetNinjaSpawnTime(int index) => index switch { 0 => 0, 1 => _firstNinjaSpawnTime, 2 => _secondNinjaSpawnTime, _ => long.MaxValue };

    /// <summary>
    /// The walk starts one delay after the ninja with index 2 is due, by default at 100000 + 15000
    /// = 115000 ms.
    /// </summary>
    public long GetNinjaStartWalkTime() => _secondNinjaSpawnTime + _ninjaWalkDelayMs;
}
