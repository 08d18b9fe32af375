namespace InputTools;

/// <summary>Puts the virtual mouse in the middle of the screen, once.</summary>
public sealed class VirtualMousePositionInitializer : Component
{
    private bool _init;

    protected override void OnEnabled()
    {
        if (_init)
            return;

        After.Frames(1).Subscribe(_ =>
        {
            this.Get<VirtualMouse>()!.Position = new Vector2(Screen.Width, Screen.Height) / 2;
            _init = true;
        }).AddToEnabled(this);
    }
}
