using Tools;

namespace UITools;

/// <summary>A button that is selected by one click and released by the next.</summary>
public sealed class ReactiveSelectableButton : BasicButton
{
    private readonly ReactiveValue<bool> _isSelected = new();

    public ReadOnlyReactiveValue<bool> IsSelected => _isSelected;

    public override void ClickAction() => Toggle();

    public void Toggle() => Select(!_isSelected.Value, forceNotify: false);

    /// <summary>With <paramref name="forceNotify"/>, subscribers are notified even if the state is unchanged.</summary>
    public void Select(bool select, bool forceNotify) => _isSelected.SetValue(select, forceNotify);
}

/// <summary>Allows at most one selected <see cref="ReactiveSelectableButton"/> on its object and its children.</summary>
public sealed class RadioButtonsContainer : Component
{
    private ReactiveSelectableButton[] _elements = [];

    protected override void OnCreated()
    {
        _elements = [.. this.GetAllBelow<ReactiveSelectableButton>(includeInactive: true)];
        foreach (var element in _elements)
            element.IsSelected.Where(static isSelected => isSelected).Subscribe(_ => DeselectOthers(element)).AddTo(this);
    }

    private void DeselectOthers(ReactiveSelectableButton selected)
    {
        foreach (var element in _elements)
            if (element != selected)
                element.Select(false, forceNotify: false);
    }
}

/// <summary>Colours a selectable button and its content while it is selected.</summary>
public sealed class SelectableButtonSelectedStyleView : Component
{
    [Authored] private GameColor _selectedButtonColor = null!;
    [Authored] private GameColor _selectedButtonContentColor = null!;
    [Authored] private GameColorApplier[]? _buttonContentGameColorAppliers;

    private GameColorApplier _buttonApplier = null!;
    private ReactiveSelectableButton _button = null!;

    protected override void OnCreated()
    {
        _buttonApplier = this.Get<GameColorApplier>()!;
        _button = this.Get<ReactiveSelectableButton>()!;
    }

    protected override void OnStarted() => _button.IsSelected.Subscribe(ShowSelected).AddTo(this);

    private void ShowSelected(bool isSelected)
    {
        Colour(_buttonApplier, isSelected, _selectedButtonColor);
        foreach (var applier in _buttonContentGameColorAppliers ?? [])
            Colour(applier, isSelected, _selectedButtonContentColor);
    }

    private static void Colour(GameColorApplier applier, bool isSelected, GameColor color)
    {
        if (isSelected)
            applier.OverrideColor(color);
        else
            applier.ApplyDefaultColor();
    }
}
