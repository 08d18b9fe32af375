using Tools;

/// <summary>Keeps the player where they are for a while.</summary>
public sealed class PlayerMovementDisabler : Component, ITriggerable
{
    private static PlayerMovementController? _playerMovement;

    [Authored] private int _delayFrame = 1;
    /// <summary>Seconds; with 0 somebody else must let the player go.</summary>
    [Authored] private float _durationSec;
    [Authored] private string _playerTag = "Player";

    private readonly SerialDisposable _disposable = new();

    public void Trigger(SceneObject? source = null)
    {
        if (_delayFrame < 1)
            DisablePlayerMovement();
        else
            _disposable.Disposable = After.Frames(_delayFrame).Subscribe(_ => DisablePlayerMovement());
    }

    /// <summary>Lets go of what is still waiting, not of the player.</summary>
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
