/*
 * Offers ready-made steps for a sequence. Instant actions put their whole effect in SkipAction,
 * which performing also calls, so a skipped sequence leaves the same state as a played one. The
 * others start an effect or a wait, and only the screen fade among them has an end state to apply
 * on skipping.
 */
using Tools;
using UITools;

namespace ActionSequence;

// General-purpose actions for any sequence.

public sealed class EnableBehaviourAction : InstantAction
{
    [Authored] private Component _behaviour = null!;
    [Authored] private bool _enable;

    public override void SkipAction() => _behaviour.Enabled = _enable;
}

public sealed class EnableCollider2DAction : InstantAction
{
    [Authored] private Collider _collider = null!;
    [Authored] private bool _enable;

    public override void SkipAction() => _collider.Enabled = _enable;
}

public sealed class ObjectEnableAction : InstantAction
{
    [Authored] private SceneObject _object = null!;
    [Authored] private bool _enable;

    public override void SkipAction() => _object.SetActive(_enable);
}

public sealed class TeleportAction : InstantAction
{
    [Authored] private SceneObject _object = null!;
    [Authored] private Transform _destination = null!;

    /// <summary>
    /// The destination is read when the action runs, so a target that moved earlier in the sequence
    /// is followed. Only the position is copied, not the rotation.
    /// </summary>
    public override void SkipAction() => _object.Transform.Position = _destination.Position;
}

/// <summary>
/// Has no SkipAction, so skipping the sequence does not start the particles.
/// </summary>
public sealed class ParticlePlayAction : BaseAction
{
    [Authored] private ParticleSystemStarter _particleStarter = null!;

    public override Observable<Unit> PerformAction()
    {
        _particleStarter.Trigger(_particleStarter.Object);
        return Done;
    }
}

public sealed class PlaySoundAction : BaseAction
{
    [Authored] private AudioSource _source = null!;
    [Authored] private GameSound _sound = null!;

    public override Observable<Unit> PerformAction()
    {
        // The sequence goes on at once and does not wait for the sound to end; a WaitAction after
        // it can hold the next step back.
        _source.PlayGameSound(_sound, stopCurrent: true);
        return Done;
    }
}

/// <summary>Fades the screen in or out.</summary>
public sealed class ScreenFadeAction : BaseAction
{
    [Authored] private bool _fadeIn;

    public override Observable<Unit> PerformAction()
    {
        Fade(-1);
        // The wait is timed separately from the fade, using the fader's own duration for the
        // chosen direction.
        return After.Seconds(_fadeIn ? ScreenFader.Instance.FadeInDuration : ScreenFader.Instance.FadeOutDuration);
    }

    /// <summary>
    /// Passes 0 as the duration in place of the -1 used when performing, and returns without
    /// waiting.
    /// </summary>
    public override void SkipAction() => Fade(0);

    private void Fade(float duration)
    {
        if (_fadeIn)
            ScreenFader.Instance.FadeIn(duration);
        else
            ScreenFader.Instance.FadeOut(duration);
    }
}

/// <summary>
/// Only delays the next action, so there is no end state to apply when skipped. With RunInParallel
/// set it delays nothing.
/// </summary>
public sealed class WaitAction : BaseAction
{
    [Authored] private double _waitSec;

    public override Observable<Unit> PerformAction() => After.Seconds(_waitSec);
}
