namespace Japanese.VirtualKeyboards;

/// <summary>The state shared by the child keys of a kana keyboard: the script, and the cross of kana that a held key opens.</summary>
public sealed class VirtualKeyboardKanaDataContainer : Component
{
    public const int NoKanaPressed = -1;

    private readonly ReactiveValue<bool> _isKatakana = new();
    private readonly Subject<KeyboardKanaKey> _onKanaKeyLongPressed = new();
    private readonly Subject<Unit> _onMultiKanaInputFinished = new();
    private readonly ReactiveValue<int> _multiKanaKeySelectedIndex = new(NoKanaPressed);

    public ReadOnlyReactiveValue<bool> IsKatakana => _isKatakana;

    /// <summary>Emits the key whose cross should open.</summary>
    public Observable<KeyboardKanaKey> OnKanaKeyLongPressed => _onKanaKeyLongPressed;

    /// <summary>Emits when the cross closes and the selected kana should be typed.</summary>
    public Observable<Unit> OnMultiKanaInputFinished => _onMultiKanaInputFinished;

    /// <summary>The selected cell of the cross (0 centre, 1 left, 2 above, 3 right, 4 below), or <see cref="NoKanaPressed"/>.</summary>
    public ReadOnlyReactiveValue<int> MultiKanaKeySelectedIndex => _multiKanaKeySelectedIndex;

    public KeyboardKanaKey? LastKanaKeyLongPressed { get; private set; }

    public void SetIsKatakana(bool isKatakana) => _isKatakana.Value = isKatakana;

    public void MultiKanaKeyLongPressed(KeyboardKanaKey key)
    {
        LastKanaKeyLongPressed = key;
        _onKanaKeyLongPressed.OnNext(key);
    }

    public void SelectMultiKanaKeyByIndex(int index) => _multiKanaKeySelectedIndex.Value = index;

    public void UnSelectMultiKana() => SelectMultiKanaKeyByIndex(NoKanaPressed);

    public void FinishMultiKanaInput()
    {
        _onMultiKanaInputFinished.OnNext(Unit.Default);
        UnSelectMultiKana();
    }
}
