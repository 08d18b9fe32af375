using UITools;

namespace InputSystemTools;

/// <summary>A key of the parent <see cref="VirtualKeyboard"/>. The keyboard is notified after the key's action has run.</summary>
public abstract class KeyboardKey : BasicButton
{
    public VirtualKeyboard Keyboard { get; private set; } = null!;

    public override void ClickAction()
    {
        KeyAction();
        Keyboard.PressKey(this);
    }

    public void Show(bool show) => Object.SetActive(show);

    /// <summary>What the key does to the text or the keyboard.</summary>
    public abstract void KeyAction();

    /// <summary>True if a real key can press this one now.</summary>
    protected bool IsWithinReach() => IsInteractable() && Focus.Reaches(this);

    protected override void OnCreated() => Keyboard = this.GetAbove<VirtualKeyboard>()!;
}
