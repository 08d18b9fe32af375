namespace Carriers;

/// <summary>Shows the controls of the parent carrier while the player is aboard.</summary>
public sealed class PassengerCarrierPlayerUIEnabler : Component
{
    [Authored] private Canvas _canvas = null!;

    protected override void OnCreated() => this.GetAbove<PassengerCarrier>()!.PlayerAboard.Subscribe(_canvas.Object.SetActive).AddTo(this);
}
