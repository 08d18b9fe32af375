namespace InputSystemTools;

/// <summary>A component that reacts to an input action. Child hints use it to find that action.</summary>
public interface IControlMapper
{
    InputAction ActionRef { get; }
}
