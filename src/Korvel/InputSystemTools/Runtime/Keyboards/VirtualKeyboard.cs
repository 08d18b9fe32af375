namespace InputSystemTools;

/// <summary>Groups its child keys and announces their presses.</summary>
public sealed class VirtualKeyboard : Component
{
    private readonly Subject<KeyboardKey> _keyPressed = new();
    private KeyboardKey[]? _keys;

    /// <summary>Emits each pressed key after its action has run.</summary>
    public Observable<KeyboardKey> KeyPressed => _keyPressed;

    /// <summary>During a key's action, this is still the previous key.</summary>
    public KeyboardKey? LastKeyPressed { get; private set; }

    /// <summary>The number of character keys.</summary>
    public int NCharKeys => GetKeys().Count(static key => key is KeyboardCharKey);

    /// <summary>
    /// All keys, including inactive ones. The list is cached: keys created after the first call must be added with
    /// <see cref="AddKey"/>.
    /// </summary>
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
