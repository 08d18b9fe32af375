/*
 * Follows IsSelected of the button on the same object and recolours that object and any listed
 * content. OnCreated finds both components before OnStarted subscribes, as ShowSelected uses them.
 */
using Tools;

namespace UITools;

/// <summary>Colours a selectable button and its content while it is selected.</summary>
public sealed class SelectableButtonSelectedStyleView : Component
{
    [Authored] private GameColor _selectedButtonColor = null!;
    [Authored] private GameColor _selectedButtonContentColor = null!;
    /// <summary>
    /// May be null, in which case only the button itself is coloured.
    /// </summary>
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

    /// <summary>
    /// Deselecting returns to the applier's own default colour, so the previous colour need not be
    /// stored here.
    /// </summary>
    private static void Colour(GameColorApplier applier, bool isSelected, GameColor color)
    {
        if (isSelected)
            applier.OverrideColor(color);
        else
            applier.ApplyDefaultColor();
    }
}
