namespace UITools;

/// <summary>Chooses the button that keys and gamepad act on.</summary>
public interface IButtonSelector
{
    void Select(Button button);
}
