/*
 * Deletes the last character through the shared input data and repeats this while a pointer or the
 * bound action is held. Both kinds of press set the same state through BeginPress and EndPress,
 * and OnUpdate reads it to time the repeats.
 */
namespace InputSystemTools;

/// <summary>Deletes the last character, repeating while held.</summary>
public sealed class KeyboardDelKey : KeyboardKey, IControlMapper, IPointerDown, IPointerUp
{
    private const float DelayPressBeforeContinuousErase = 0.8f;
    private const float AutoDelDeltaSec = 0.2f;

    [Authored] private InputAction _deleteInput = null!;

    private VirtualKeyboardInputData _inputData = null!;
    private bool _isPressing;
    private bool _isAutoDelMode;
    private double _pressedStartTime;
    private double _lastDelTime;

    public InputAction ActionRef => _deleteInput;

    public override void KeyAction() => _inputData.DeleteLastChar();

    public void OnPointerDown(PointerEvent pointer) => BeginPress();

    public void OnPointerUp(PointerEvent pointer) => EndPress();

    protected override void OnCreated()
    {
        base.OnCreated();
        _inputData = this.GetAbove<VirtualKeyboardInputData>()!;
        _deleteInput.Enable();
    }

    /// <summary>
    /// Ends the hold, so that deleting doesn't go on when the key is enabled again.
    /// </summary>
    protected override void OnDisabled() => EndPress();

    protected override void OnUpdate()
    {
        if (!_isPressing)
            return;

        // Held from 0 s, the key repeats at about 0.8 s, then 1.0 s and 1.2 s, each rounded up to
        // the next frame.
        var isDue = _isAutoDelMode
            ? Time.Now - _lastDelTime >= AutoDelDeltaSec
            : Time.Now - _pressedStartTime >= DelayPressBeforeContinuousErase;
        if (!isDue)
            return;

        _isAutoDelMode = true;
        KeyAction();
        _lastDelTime = Time.Now;
    }

    protected override void OnLateUpdate()
    {
        // Checked before reach, so a release ends the hold even if the key can no longer be
        // pressed.
        if (_deleteInput.ReleasedThisFrame)
            EndPress();
        if (!_deleteInput.PressedThisFrame || !IsWithinReach())
            return;

        TriggerAction();

        // If the bound key also types a character, delete that too, once it has been typed.
        if (_deleteInput.HasInputCharKey())
            After.Frames(1).Subscribe(_ => TriggerAction()).AddTo(this);
        BeginPress();
    }

    private void BeginPress() => (_isPressing, _pressedStartTime) = (true, Time.Now);

    private void EndPress() => (_isPressing, _isAutoDelMode) = (false, false);
}
