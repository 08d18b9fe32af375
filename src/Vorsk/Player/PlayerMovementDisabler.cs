/*
 * Switches the player's controller off, at once or after a delay in frames, and on again later if
 * a duration is set. Trigger picks the timing, and DisablePlayerMovement starts the timer for the
 * way back. Both directions go through EnablePlayerMovement, which does nothing when no controller
 * is found.
 */
using Tools;

/// <summary>Disables the player's movement for a while.</summary>
public sealed class PlayerMovementDisabler : Component, ITriggerable
{
    /// <summary>
    /// Shared by all instances, and looked up again by tag once it no longer exists.
    /// </summary>
    private static PlayerMovementController? _playerMovement;

    [Authored] private int _delayFrame = 1;
    /// <summary>With 0, another component must enable movement again.</summary>
    [Authored] private float _durationSec;
    [Authored] private string _playerTag = "Player";

    private readonly SerialDisposable _disposable = new();

    public void Trigger(SceneObject? source = null)
    {
        // A new delayed trigger replaces one still pending.
        if (_delayFrame < 1)
            DisablePlayerMovement();
        else
            _disposable.Disposable = After.Frames(_delayFrame).Subscribe(_ => DisablePlayerMovement());
    }

    /// <summary>Cancels a pending delayed trigger; does not enable movement again.</summary>
    public void Cancel() => _disposable.Disposable = null;

    public void DisablePlayerMovement()
    {
        EnablePlayerMovement(false);
        if (_durationSec > 0)
            After.Seconds(_durationSec).Subscribe(_ => EnablePlayerMovement(true)).AddTo(this);
    }

    public void EnablePlayerMovement(bool enable)
    {
        if (!_playerMovement.Exists())
            _playerMovement = Scenes.FindTagged(_playerTag)?.Get<PlayerMovementController>();
        _playerMovement?.Enable(enable);
    }

    protected override void OnCreated() => _disposable.AddTo(this);
}
