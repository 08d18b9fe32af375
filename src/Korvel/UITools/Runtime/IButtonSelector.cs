namespace UITools;

/// <summary>A component that moves the keyboard and gamepad focus between buttons.</summary>
public interface IButtonSelector
{
    void Select(Button button);
}
