using Audio;
using Tools;
using Tools2D;

namespace Carriers;

/// <summary>Shows the controls of the parent carrier while the player is aboard.</summary>
public sealed class PassengerCarrierPlayerUIEnabler : Component
{
    [Authored] private Canvas _canvas = null!;

    protected override void OnCreated() => this.GetAbove<PassengerCarrier>()!.PlayerAboard.Subscribe(_canvas.Object.SetActive).AddTo(this);
}

/// <summary>Shows or hides an object while the player is aboard one of the listed carriers.</summary>
public sealed class PassengerCarrierPlayerRelatedObjectActivator : Component
{
    [Authored] private PassengerCarrier[] _carriers = [];
    [Authored] private SceneObject _object = null!;
    [Authored] private bool _shouldBeActiveIfPlayerIsInside;

    protected override void OnStarted() => Observable.Merge(_carriers.Select(static carrier => carrier.PlayerAboard))
        .Subscribe(_ => _object.SetActive(Array.Exists(_carriers, static carrier => carrier.ContainsPlayer()) == _shouldBeActiveIfPlayerIsInside))
        .AddTo(this);
}

/// <summary>Plays a piece of music while the player is aboard.</summary>
public sealed class PassengerCarrierMusicPlayer : Component
{
    [Authored] private AudioClip _music = null!;

    protected override void OnStarted() => this.Get<PassengerCarrier>()!.PlayerAboard.Subscribe(Play).AddTo(this);

    private void Play(bool isAboard)
    {
        if (isAboard)
            GameMusicPlayer.Instance?.PlayMusic(_music, forceAddToStack: false);
        else
            GameMusicPlayer.Instance?.Stop(_music);
    }
}

/// <summary>Makes a sound when the player boards or leaves.</summary>
public sealed class PlayerCarrierSoundHandler : Component
{
    [Authored] private GameSound _embarkSound = null!;

    protected override void OnCreated()
    {
        var (passengers, source) = (this.GetAbove<PassengerCarrier>()!.Passengers, this.Get<AudioSource>()!);
        passengers.Added.Merge(passengers.Removed)
            .Where(static passenger => passenger.Value.IsPlayer)
            .Subscribe(_ => source.PlayGameSound(_embarkSound, stopCurrent: true))
            .AddTo(this);
    }
}

/// <summary>Keeps a follower from walking while they are aboard.</summary>
public sealed class FollowMuterInsideCarrier : Component
{
    protected override void OnStarted()
    {
        var (passenger, follower) = (this.GetAbove<PotentialPassenger>()!, this.GetAbove<TargetFollowWalkerAI>()!);
        passenger.OnBoardEvent.Subscribe(_ => follower.PauseFollowing()).AddTo(this);
        passenger.OnUnBoardEvent.Subscribe(_ => follower.ResumeFollowing()).AddTo(this);
    }
}
