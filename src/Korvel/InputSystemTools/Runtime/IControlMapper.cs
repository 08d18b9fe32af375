namespace InputSystemTools;

/// <summary>Reacts to an input action, and so lets hints beside it show the key.</summary>
public interface IControlMapper
{
    InputAction ActionRef { get; }
}
