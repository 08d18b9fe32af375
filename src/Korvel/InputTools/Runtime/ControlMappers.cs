using InputSystemTools;
using TextTools;
using UITools;

namespace InputTools;

/// <summary>Lets an action press the button on its object.</summary>
public sealed class ButtonControlMapper : PatientActionMapper
{
    [Authored] private InputAction _action = null!;
    [Authored] private bool _allowEvenIfInputFieldIsActive;
    [Authored] private float _delaySecBeforeAction;

    /// <summary>For one of several buttons with the same action: it is pressed only while the widget that it lies on is highlighted.</summary>
    [Authored] private bool _onlyWhileParentIsHighlighted;

    private Button _button = null!;

    public override InputAction ActionRef => _action;

    protected override void OnCreated() => _button = this.Get<Button>()!;

    protected override void OnPerformed()
    {
        if (InputUtils.IsOnScreenKeyboardActive() || InputUtils.IsButtonSubmitted()
            || !_allowEvenIfInputFieldIsActive && InputUtils.IsInputFieldActive()
            || _onlyWhileParentIsHighlighted && Focus.Highlighted?.Object != Object.Parent
            || !_button.IsClickableAndInteractable())
            return;

        if (_delaySecBeforeAction > 0)
            After.Seconds(_delaySecBeforeAction).Subscribe(_ => Trigger()).AddTo(this);
        else
            Trigger();
    }

    private void Trigger() => _button.Click();
}

/// <summary>Lets an action cycle through the tab buttons of a screen.</summary>
public sealed class ButtonTabNavigator : ActionMapper, IButtonSelector
{
    [Authored] private InputAction _tabNavigationAction = null!;
    [Authored] private Button[] _buttons = [];

    private int _currentSelectedButtonIndex;

    public override InputAction ActionRef => _tabNavigationAction;

    public Button[] Buttons => _buttons;

    public void Select(Button button) => _currentSelectedButtonIndex = Array.IndexOf(_buttons, button);

    protected override void OnPerformed()
    {
        if (!Array.Exists(_buttons, static button => button.IsClickableAndInteractable()))
            return;

        do
            _currentSelectedButtonIndex = (_currentSelectedButtonIndex + 1) % _buttons.Length;
        while (!_buttons[_currentSelectedButtonIndex].IsActiveAndInteractable());
        _buttons[_currentSelectedButtonIndex].Click();
    }
}

/// <summary>Lets an action cycle through the toggles of the group on its object.</summary>
public sealed class ToggleTabNavigator : ActionMapper
{
    [Authored] private InputAction _tabNavigationAction = null!;

    private ToggleGroup _group = null!;

    public override InputAction ActionRef => _tabNavigationAction;

    protected override void OnCreated() => _group = this.Get<ToggleGroup>()!;

    protected override void OnPerformed()
    {
        var tabs = this.GetAllBelow<Toggle>().Where(tab => tab.Group == _group && tab.IsClickableAndInteractable()).ToList();
        if (tabs.Count == 0)
            return;

        var next = tabs[(tabs.FindIndex(static tab => tab.IsOn) + 1) % tabs.Count];
        next.IsOn = true;
        Focus.SelectByKeys(next.Object);
    }
}

/// <summary>Shows the rest of a typed text at once, then its next page.</summary>
public sealed class TextTypingFinisherActionController : PatientActionMapper
{
    [Authored] private TextTyper _typer = null!;
    [Authored] private InputAction _actionRef = null!;

    public override InputAction ActionRef => _actionRef;

    protected override void OnPerformed() => _typer.FinishTypeOrGoToNextPage();
}

/// <summary>Toggles the visibility of the enclosing canvas group without deactivating its objects.</summary>
public sealed class ToggleCanvasGroupVisibilityControlMapper : ActionMapper
{
    [Authored] private InputAction _inputRef = null!;

    private CanvasGroup _canvasGroup = null!;

    public override InputAction ActionRef => _inputRef;

    protected override void OnStarted()
    {
        base.OnStarted();
        _canvasGroup = this.GetAbove<CanvasGroup>()!;
    }

    protected override void OnPerformed() => _canvasGroup.Alpha = _canvasGroup.Alpha > 0 ? 0 : 1;
}

/// <summary>Shows and hides an object.</summary>
public sealed class ToggleObjectDisplayControlMapper : ActionMapper
{
    [Authored] private InputAction _inputRef = null!;
    [Authored] private SceneObject _object = null!;

    public override InputAction ActionRef => _inputRef;

    protected override void OnPerformed() => _object.SetActive(!_object.ActiveSelf);
}
