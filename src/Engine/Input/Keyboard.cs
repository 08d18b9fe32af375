/*
 * Creates a button for each key except None and finds it again by the key's number.
 */
namespace Engine2D;

public sealed class Keyboard : InputDevice
{
    private readonly InputControl?[] _keys = new InputControl?[256];

    public Keyboard()
    {
        foreach (var key in Enum.GetValues<Key>())
            if (key != Key.None)
                _keys[(int)key] = Add(ControlPath.NameOf(key), ControlKind.Button, key);
    }

    public override string Scheme => InputScheme.KeyboardAndMouse;

    public InputControl this[Key key] => Find(key) ?? throw new ArgumentOutOfRangeException(nameof(key), key, "There is no such key.");

    /// <summary>
    /// As uint, a negative number becomes huge, so one comparison rejects both ends; an index
    /// without a key gives null.
    /// </summary>
    internal InputControl? Find(Key key) => (uint)key < _keys.Length ? _keys[(int)key] : null;
}
