namespace Carriers;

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
