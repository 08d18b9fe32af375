using Minigames;

namespace Zephrin;

/// <summary>Scores each hit. It must precede <see cref="ZephrinComboHandler"/> on the object, so that a hit scores with the previous combo.</summary>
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
