using InputSystemTools;
using Minigames;
using Tools;

namespace Zephrin;

/// <summary>Scores each hit. It stands before <see cref="ZephrinComboHandler"/>, so a hit counts with the combo before it.</summary>
public sealed class ZephrinScoreComputer : MinigameComponent
{
    [Authored] private GameScoreVariable _score = null!;
    [Authored] private ZephrinConfig _config = null!;
    [Authored] private ZephrinPool _kanaPool = null!;
    [Authored] private GameComboVariable _combo = null!;

    public int GetScoreIncrement()
    {
        var isCustom = ZephrinOptions.Instance.KanaSelectionOption.Value == ZephrinOptions.KanaSelection.Custom;
        var points = Math.Max(_config.BaseKanaScore * _config.GetScoreMultiplier(_kanaPool.Length, _kanaPool.MaxKana, isCustom), _config.MinScorePerKana);
        return (int)(points * Math.Max(_combo.Value, 1));
    }

    protected override void OnStarted() => _events.OnSuccess.Subscribe(_ => _score.Increment(GetScoreIncrement())).AddTo(this);
}

public sealed class ZephrinComboHandler : ComboHandler
{
    [Authored] private ZephrinConfig _config = null!;

    protected override void OnStarted()
    {
        base.OnStarted();
        _events.OnSuccess.Subscribe(_ => CountSuccess(_config.ConsecutiveAnswersForComboIncrease)).AddTo(this);
        _events.OnFail.Subscribe(_ => _combo.Reset()).AddTo(this);
    }
}

/// <summary>
/// Ends the game when the tip of a kunai reaches its object, unless the kunai was typed in time. In zen mode kunai wait before it.
/// </summary>
public sealed class ZephrinLimitArea : MinigameComponent
{
    /// <summary>In canvas units.</summary>
    private const float WarningDistance = 160, WaitingDistance = 240;

    [Authored] private KunaiCollectionReactiveDataHolder _currentKunai = null!;
    [Authored] private ZenModeReactiveVariable _zenMode = null!;
    /// <summary>Shown while a kunai is near.</summary>
    [Authored] private SceneObject _alarm = null!;

    protected override void OnLateUpdate()
    {
        var (isAnyNear, isReached) = (false, false);
        foreach (var kunai in _currentKunai.Value)
        {
            var distance = Transform.FromWorld(kunai.Rect.ToWorld(kunai.Rect.Area.Min)).X;
            kunai.IsHeld = _zenMode.Value && distance < WaitingDistance;
            kunai.IsNearLimit = !kunai.IsTargeted && !kunai.IsHeld && distance < WarningDistance;
            isAnyNear |= kunai.IsNearLimit;
            isReached |= kunai.IsNearLimit && distance <= 0;
        }

        _alarm.SetActive(isAnyNear);
        if (isReached && IsPlaying)
            _events.GameOver();
    }
}

/// <summary>Fires once when the score reaches the threshold of the secret.</summary>
public sealed class ZephrinSecretTrigger : BaseTrigger
{
    [Authored] private ZephrinConfig _config = null!;
    [Authored] private GameScoreVariable _score = null!;

    protected override void OnStarted()
    {
        if (!HasNoEffect())
            _score.Score.Where(score => score >= _config.SecretUnlockThreshold).Take(1).Subscribe(_ => Trigger()).AddTo(this);
    }
}

/// <summary>For developers: answers every kunai on the field.</summary>
public sealed class ZephrinClearer : Component, ITriggerable
{
    [Authored] private KunaiCollectionReactiveDataHolder _currentKunai = null!;
    [Authored] private VirtualKeyboardInputData _inputData = null!;

    public void Trigger(SceneObject? source = null)
    {
        foreach (var romaji in _currentKunai.Value.Where(static kunai => !kunai.IsTargeted).Select(static kunai => kunai.Romanji).ToArray())
            ZephrinEvents.Instance.InputSucceded(romaji, romaji);
        _inputData.Reset();
    }
}

/// <summary>For developers: logs the kunai on the field whenever their number changes.</summary>
public sealed class KunaiDebugStatus : Component
{
    [Authored] private KunaiCollectionReactiveDataHolder _currentKunai = null!;

    protected override void OnStarted() => _currentKunai.Value.ReactiveCount
        .DelayFrames(1)
        .Subscribe(_ => DevLog.Log("[Debug] Kunai: " + string.Join(',', _currentKunai.Value.Select(Describe))))
        .AddTo(this);

    private static string Describe(KunaiHandler kunai) => $"{kunai.Kana} ({(kunai.IsTargeted ? 'T' : 'F')},{(kunai.IsRunning ? 'T' : 'F')})";
}
