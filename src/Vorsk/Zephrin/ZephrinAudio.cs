/*
 * Derives the sounds of the kana game from its events and its clock. The kunai, shuriken and hit
 * handlers only map an event stream to a GameSound for their base class, while the pronunciation
 * handler subscribes by itself because its sound depends on the romaji.
 */
using Japanese;
using Minigames;
using Tools;

namespace Zephrin;

/// <summary>Speeds the music up from the first to the third minute.</summary>
public sealed class ZephrinMusicSpeedModifier : MusicSpeedModifier
{
    private const float StartPitchChangeSeconds = 60, MaxPitchSeconds = 180, MaxPitchModifier = 0.2f;

    /// <summary>
    /// The pitch is 1 up to second 60 and 1.2 from second 180. At second 120 it is 1 + 0.2 * 60 /
    /// 120 = 1.1.
    /// </summary>
    protected override ReadOnlyReactiveValue<float> CurrentPitch => _clock.ElapsedTimeSecondsRoundedProperty.Derive(static seconds =>
        1 + MaxPitchModifier * Math.Clamp((seconds - StartPitchChangeSeconds) / (MaxPitchSeconds - StartPitchChangeSeconds), 0, 1));
}

public sealed class ThrowKunaiSoundHandler : EventSoundHandler
{
    [Authored] private GameSound? _kunaiSound;

    protected override Observable<GameSound?> Sounds => this.Get<KanaGenerator>()!.KanaGenerated.Select(_ => _kunaiSound);

    protected override bool StopsCurrent => false;
}

public sealed class ShurikenThrowingSoundHandler : EventSoundHandler
{
    [Authored] private GameSound? _shurikenThrowSound;

    /// <summary>
    /// A right and a wrong input both throw, so both sound. AsUnitObservable drops the matched text
    /// to give the two streams the same type for Merge.
    /// </summary>
    protected override Observable<GameSound?> Sounds =>
        ZephrinEvents.Instance.InputSuccededObservable.AsUnitObservable().Merge(ZephrinEvents.Instance.InputFailedObservable).Select(_ => _shurikenThrowSound);
}

public sealed class KunaiHitSoundHandler : EventSoundHandler
{
    [Authored] private GameSound? _hitSound;
    [Authored] private MinigameEvents _events = null!;

    /// <summary>
    /// Success is reported when the shuriken arrives, not when the kana is typed, so this sound
    /// comes later than that of the throw.
    /// </summary>
    protected override Observable<GameSound?> Sounds => _events.OnSuccess.Select(_ => _hitSound);
}

/// <summary>Says each kana that was typed right.</summary>
public sealed class ZephrinPronunciationSoundHandler : Component
{
    protected override void OnStarted() =>
        ZephrinEvents.Instance.InputSuccededObservable.Subscribe(match => KanaAudioUtils.PlayRomanjiSound(match.Romaji, this.Get<AudioSource>()!)).AddTo(this);
}
