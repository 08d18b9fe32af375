/*
 * Turns pointer input on one key into typed kana, either by taps or through the cross.
 * OnPointerDown starts a press, which becomes an open cross when OnLateUpdate sees it last half a
 * second or OnDrag sees the pointer leave the key. The container shares the selected place with
 * the cells, and on release the selected cell types, not this key. Taps go through KeyAction,
 * which types a kana or replaces the last one. The flags _isPressing and
 * _isLongPressToShowMultiKana are never both true: the first means waiting, the second that the
 * cross is open.
 */
using InputSystemTools;

namespace Japanese.VirtualKeyboards;

/// <summary>
/// Types the first kana of a row. The others are typed by tapping again, or from the cross that opens around the key when it is
/// held or flicked.
/// </summary>
public sealed class KeyboardKanaKey : KeyboardCharKey, IPointerDown, IDrag, IPointerUp
{
    private const float DelayBeforeShowingOtherKana = 0.5f;
    private const float FastPressDelaySec = 0.9f;

    /// <summary>How far from the middle of the key the pointer still selects a kana.</summary>
    private const float PixelMarginForDetection = 500;

    [Authored] private char _hiragana;
    [Authored] private char _katakana;

    private VirtualKeyboardKanaDataContainer _container = null!;
    private bool _isKatakana;
    private double _startPressTime;
    /// <summary>
    /// Negative infinity keeps IsInSequence false until the first tap.
    /// </summary>
    private double _lastTypeTime = double.NegativeInfinity;
    private bool _isPressing;
    private bool _isLongPressToShowMultiKana;
    private int _typeSequenceIteration;
    private bool _shouldDisabledOnceSequenceIsCompleted;

    public override char Value => _isKatakana ? _katakana : _hiragana;

    /// <summary>
    /// The window restarts with each tap: taps at 0, 0.5 and 1.2 seconds form one sequence, as no
    /// gap exceeds 0.9.
    /// </summary>
    private bool IsInSequence => Time.Now - _lastTypeTime <= FastPressDelaySec;

    public override void KeyAction()
    {
        var isRepeated = JapaneseOptions.Instance.AllowFlickKeyboardMultiTaping.Value && Keyboard.LastKeyPressed == this && IsInSequence;
        // Must follow the check above, which would otherwise measure from this very tap and find
        // it in sequence.
        _lastTypeTime = Time.Now;
        if (isRepeated)
        {
            _typeSequenceIteration++;
            _inputData.ReplaceLastChar(JapaneseKanaKeyboardConstants.GetFastKanaKey(Value, _typeSequenceIteration, _isKatakana));
        }
        else
        {
            _typeSequenceIteration = 0;
            CharPressAction();
        }
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!IsInteractable())
            return;

        _startPressTime = Time.Now;
        (_isPressing, _isLongPressToShowMultiKana) = (true, false);
    }

    public void OnDrag(PointerEvent pointer)
    {
        // Opening the cross clears _isPressing, so the second flag is what lets the drag go on
        // selecting.
        if (!_isPressing && !_isLongPressToShowMultiKana)
            return;

        var index = FindPlace(pointer);
        // Neither 0, still on the key, nor -1, too far away, opens the cross.
        if (index > 0 && !_isLongPressToShowMultiKana)
            ShowMultiKana();
        _container.SelectMultiKanaKeyByIndex(index);
    }

    /// <summary>If no cross is open, clears the selection, so that hiding the keyboard types nothing.</summary>
    public void OnPointerUp(PointerEvent pointer)
    {
        if (_isLongPressToShowMultiKana)
            _container.FinishMultiKanaInput();
        else
            _container.UnSelectMultiKana();
        EndPress();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _container = this.GetAbove<VirtualKeyboardKanaDataContainer>()!;
        _container.IsKatakana.Subscribe(SwitchScript).AddTo(this);
    }

    protected override void OnDisabled()
    {
        _container.FinishMultiKanaInput();
        EndPress();
        _typeSequenceIteration = 0;
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        // ShowMultiKana clears _isPressing, so this runs at most once per press.
        if (_isPressing && Time.Now - _startPressTime >= DelayBeforeShowingOtherKana)
        {
            ShowMultiKana();
            _container.SelectMultiKanaKeyByIndex(0);
        }

        if (_shouldDisabledOnceSequenceIsCompleted && !IsInSequence)
        {
            _shouldDisabledOnceSequenceIsCompleted = false;
            base.DisableAction();
        }
    }

    /// <summary>Disabling is deferred during a tap sequence, because further taps only change the last kana.</summary>
    protected override void DisableAction()
    {
        if (IsInSequence)
            _shouldDisabledOnceSequenceIsCompleted = true;
        else
            base.DisableAction();
    }

    protected override void EnableAction()
    {
        // Drops a pending disable, which would otherwise switch the key off again when the
        // sequence runs out.
        _shouldDisabledOnceSequenceIsCompleted = false;
        base.EnableAction();
    }

    private void SwitchScript(bool isKatakana)
    {
        _isKatakana = isKatakana;
        RefreshView();
    }

    private void ShowMultiKana()
    {
        _container.MultiKanaKeyLongPressed(this);
        (_isPressing, _isLongPressToShowMultiKana) = (false, true);
    }

    private void EndPress() => (_isPressing, _isLongPressToShowMultiKana) = (false, false);

    /// <summary>
    /// Measures from the middle of the key and tests x before y, so a diagonal counts as sideways:
    /// on a 100 by 100 key, an offset of (70, 80) gives 3, not 2.
    /// </summary>
    private int FindPlace(PointerEvent pointer)
    {
        var half = Rect.Size / 2;
        var (x, y) = Rect.FromWorld(pointer.Position) - Rect.Area.Min - half;
        if (x * x + y * y > PixelMarginForDetection * PixelMarginForDetection)
            return VirtualKeyboardKanaDataContainer.NoKanaPressed;
        if (x > half.X)
            return 3;
        if (x < -half.X)
            return 1;
        if (y > half.Y)
            return 2;

        return y < -half.Y ? 4 : 0;
    }
}
