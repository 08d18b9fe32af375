using Minigames;
using Tools;

namespace Zephrin;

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
