namespace InputSystemTools;

/// <summary>Reacts to an action of the player. Hints below it find out here which one.</summary>
public interface IControlMapper
{
    InputAction ActionRef { get; }
}
