namespace UITools;

/// <summary>
/// Keeps a panel that has just appeared from taking a press that was meant for what was there before, until the player has had time to see
/// it.
/// </summary>
public sealed class HurriedPressGuard : Component
{
    [Authored] private Hurry _hurry;

    /// <summary>Call this when other content appears on the panel.</summary>
    public void Restart() => Focus.Renew(Object, _hurry);

    protected override void OnEnabled() => Restart();
}
