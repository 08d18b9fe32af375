namespace InputSystemTools;

/// <summary>The keys below its object, which tell it when they are pressed.</summary>
public sealed class VirtualKeyboard : Component
{
    private readonly Subject<KeyboardKey> _keyPressed = new();
    private KeyboardKey[]? _keys;

    /// <summary>Each key, after it has done its work.</summary>
    public Observable<KeyboardKey> KeyPressed => _keyPressed;

    /// <summary>While a key does its work, this is still the one before.</summary>
    public KeyboardKey? LastKeyPressed { get; private set; }

    /// <summary>How many keys write a character.</summary>
    public int NCharKeys => GetKeys().Count(static key => key is KeyboardCharKey);

    /// <summary>All keys, hidden ones included. Of those made after the first call only the ones given to <see cref="AddKey"/> are among them.</summary>
    public KeyboardKey[] GetKeys() => _keys ??= [.. this.GetAllBelow<KeyboardKey>(includeInactive: true)];

    public void AddKey(KeyboardKey key) => _keys = [.. GetKeys().Where(known => known != key), key];

    public void PressKey(KeyboardKey key)
    {
        _keyPressed.OnNext(key);
        LastKeyPressed = key;
    }

    public void Enable() => EnableKeysOfType<KeyboardKey>();

    public void Disable() => DisableKeysOfType<KeyboardKey>();

    public void EnableKeysOfType<T>() where T : KeyboardKey => EnableKeysOfType<T>(true);

    public void DisableKeysOfType<T>() where T : KeyboardKey => EnableKeysOfType<T>(false);

    private void EnableKeysOfType<T>(bool enable) where T : KeyboardKey
    {
        foreach (var key in GetKeys())
            if (key is T)
                key.Enable(enable);
    }
}
