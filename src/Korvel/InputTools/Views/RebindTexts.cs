/*
 * Supplies the texts of a rebinding screen: the action's name, its current controls, the conflict
 * message and the prompt. The first two find their action through a parent. The last two follow
 * CurrentBindingDataHolder, whose Direction drives both: each value it emits selects a prompt and
 * clears the previous conflict message.
 */
using InputSystemTools;
using TextTools;
using Tools;

namespace InputTools;

/// <summary>Shows the name of the parent's input action.</summary>
public sealed class ControlBindingTextView : BasicText
{
    protected override void OnStarted() => SetText(this.GetAbove<InputActionHolder>()!.ActionData.Label);
}

/// <summary>Shows all controls bound to the parent's input action for one kind of device.</summary>
public sealed class ControlRebindingForGroupTextView : BasicText
{
    [Authored] private bool _displayBrakets;
    [Authored] private ControlBindingSaveDataHolder _saveData = null!;
    [Authored] private InputTextLibrary _textLibrary = null!;
    [Authored] private GameText _notDefinedText = new();

    private IControlMapper _controlMapper = null!;
    private BindingGroupData _bindingGroup = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        _controlMapper = this.GetAbove<IControlMapper>()!;
        _bindingGroup = this.GetAbove<BindingGroupDataContainer>()!.GetBindingGroup();
    }

    protected override void OnEnabled()
    {
        _saveData.OnAllActionChanged.Subscribe(_ => Refresh()).AddToEnabled(this);
        _saveData.OnActionSaved.Where(action => action == _controlMapper.ActionRef).Subscribe(_ => Refresh()).AddToEnabled(this);
        Refresh();
    }

    private void Refresh()
    {
        // Asks for all controls rather than the first, and without brackets, because one pair is
        // put around the whole text below.
        var text = _textLibrary.GetLocalizedInputText(_controlMapper.ActionRef, _bindingGroup.BindingGroup, showOnlyFirst: false, displayBrackets: false);
        // An action without a control in this group gets the authored text, which is bracketed
        // like any other when brackets are on.
        if (text.Length == 0)
            text = _notDefinedText;
        SetText(_displayBrakets ? $"[{text}]" : text);
    }
}

/// <summary>Shows which other action is already bound to the chosen control.</summary>
public sealed class ConflictInputErrorTextView : BasicText
{
    [Authored] private CurrentBindingDataHolder _bindingData = null!;
    [Authored] private InputTextLibrary _inputTextLibrary = null!;
    [Authored] private GameText _errorText = null!;

    protected override void OnEnabled()
    {
        // A new step of the binding makes the last error out of date, so the text is emptied.
        _bindingData.Direction.Subscribe(_ => SetText("")).AddToEnabled(this);
        // The tokens can be replaced in this order because "#ACTION" does not occur inside
        // "#CONFLICT_ACTION", where an underscore precedes the word. With no current action the
        // replacement is null, which simply removes the token.
        _bindingData.OnConflictError.Subscribe(conflict => SetText(_errorText.ToString()
                .Replace("#INPUT", _inputTextLibrary.LocalizeControl(conflict.Control))
                .Replace("#ACTION", _bindingData.CurrentAction.Value?.Label)
                .Replace("#CONFLICT_ACTION", conflict.Action.Label)))
            .AddToEnabled(this);
    }
}

/// <summary>Prompts for a control on the device being rebound.</summary>
public sealed class WaitingInputTextView : BasicText
{
    [Authored] private GameText _displayText = null!;
    [Authored] private CurrentBindingDataHolder _currentBinding = null!;

    /// <summary>The prompts for up, left, down and right.</summary>
    [Authored] private GameText[] _directionTexts = [];

    /// <summary>
    /// A null direction selects the general prompt and a number indexes _directionTexts, so 2 gives
    /// the prompt for down. The array needs an entry for each index that can be emitted. The device
    /// label is read at each emission, so BindingGroup must be set before Direction emits; while it
    /// is null, "#DEVICE" is removed.
    /// </summary>
    protected override void OnEnabled() => _currentBinding.Direction
        .Select(direction => direction is { } index ? _directionTexts[index] : _displayText)
        .Subscribe(text => SetText(text.ToString().Replace("#DEVICE", _currentBinding.BindingGroup?.Label.ToString())))
        .AddToEnabled(this);
}
