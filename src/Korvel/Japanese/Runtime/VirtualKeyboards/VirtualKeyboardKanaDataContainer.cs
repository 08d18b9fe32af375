namespace Japanese.VirtualKeyboards;

/// <summary>What the keys of a kana keyboard below it share: the script, and the cross of kana that a held key opens.</summary>
public sealed class VirtualKeyboardKanaDataContainer : Component
{
    public const int NoKanaPressed = -1;

    private readonly ReactiveValue<bool> _isKatakana = new();
    private readonly Subject<KeyboardKanaKey> _onKanaKeyLongPressed = new();
    private readonly Subject<Unit> _onMultiKanaInputFinished = new();
    private readonly ReactiveValue<int> _multiKanaKeySelectedIndex = new(NoKanaPressed);

    public ReadOnlyReactiveValue<bool> IsKatakana => _isKatakana;

    /// <summary>The key whose cross opens.</summary>
    public Observable<KeyboardKanaKey> OnKanaKeyLongPressed => _onKanaKeyLongPressed;

    /// <summary>The cross closes, and the selected kana is to be written.</summary>
    public Observable<Unit> OnMultiKanaInputFinished => _onMultiKanaInputFinished;

    /// <summary>The selected place of the cross: middle, left, above, right, below from 0 on, or <see cref="NoKanaPressed"/>.</summary>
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
