namespace UIFlow;

/// <summary>Takes the focus when it appears, before the player has given any input.</summary>
public sealed class SelectedAtStart : Component
{
    protected override void OnStarted() => Focus.SelectByKeys(Object);
}
