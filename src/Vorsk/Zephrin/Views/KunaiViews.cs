using Minigames;
using Tools;

namespace Zephrin.Views;

/// <summary>Reveals the romaji of a kunai at game over, and in zen mode after a while.</summary>
public sealed class KunaiKanaRomanjiViewSwitcher : MinigameComponent
{
    [Authored] private SceneObject _kanaNormalView = null!;
    [Authored] private SceneObject _kanaAnimator = null!;
    [Authored] private SceneObject _romanjiAnimator = null!;
    [Authored] private ZenModeReactiveVariable _zenMode = null!;
    [Authored] private ZephrinConfig _config = null!;

    private double _secondsHidden;

    /// <summary>A pause hides the kunai, but keeps what was revealed: only another kana begins anew.</summary>
    protected override void OnCreated()
    {
        this.Get<KunaiHandler>()!.OnThrown.Subscribe(_ =>
        {
            _secondsHidden = 0;
            Reveal(false);
        }).AddTo(this);
        _events.OnEntered(GameState.GameOver).Subscribe(_ => Reveal(true)).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (!_zenMode.Value || _romanjiAnimator.ActiveSelf)
            return;

        _secondsHidden += Time.Delta;
        if (_secondsHidden * 1000 >= _config.DelayBetweenRevealingAnswerInZenModeMs)
            Reveal(true);
    }

    private void Reveal(bool isRevealed)
    {
        _kanaNormalView.SetActive(!isRevealed);
        _kanaAnimator.SetActive(isRevealed);
        _romanjiAnimator.SetActive(isRevealed);
    }
}

/// <summary>Shows the main spelling of its kunai's kana.</summary>
public sealed class KunaiRomajiView : TextTools.BasicText
{
    protected override void OnEnabled() =>
        this.GetAbove<KunaiHandler>()!.KanaData.Property.Subscribe(kana => SetText(kana?.GetRomanji() ?? "")).AddToEnabled(this);
}

/// <summary>Colours the slip of a kunai that is targeted or near the limit.</summary>
public sealed class KunaiSlipView : UITools.BasicImage
{
    [Authored] private Sprite _flying = null!;
    [Authored] private Sprite _targeted = null!;
    [Authored] private Sprite _nearLimit = null!;

    private KunaiHandler _kunai = null!;

    protected override void OnEnabled() => _kunai = this.GetAbove<KunaiHandler>()!;

    protected override void OnLateUpdate() => SetSprite(_kunai.IsTargeted ? _targeted : _kunai.IsNearLimit ? _nearLimit : _flying);
}

/// <summary>Shows an effect from the pool of its object where a kunai was hit.</summary>
public sealed class KunaiDestroyedParticleHandler : MinigameComponent
{
    private const float DeltaX = 0.5f;
    private const float DurationSec = 0.28f;

    [Authored] private KunaiCollectionReactiveDataHolder _kunai = null!;

    protected override void OnStarted() => _kunai.Value.Removed.Where(_ => IsPlaying).Subscribe(removed => Show(removed.Value.Transform)).AddTo(this);

    private void Show(Transform kunai)
    {
        var pool = this.Get<PrefabBasedPoolHandler>()!;
        var effect = pool.Get();
        effect.Transform.Position = kunai.ToWorld(new Vector2(DeltaX * ZephrinConfig.UnitSize, 0));
        After.Seconds(DurationSec).Subscribe(_ => pool.Release(effect)).AddToEnabled(this);
    }
}
