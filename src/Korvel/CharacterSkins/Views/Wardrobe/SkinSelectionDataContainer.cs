using ColorPicker;
using UIFlow;

namespace CharacterSkins;

/// <summary>Holds the wardrobe row being edited, and syncs its colour with the colour picker while that is open.</summary>
public sealed class SkinSelectionDataContainer : Component
{
    [Authored] private HSVColorPickerDataContainer _colorPickerData = null!;
    [Authored] private UIScreen _colorPickerScreen = null!;

    private readonly ReactiveValue<SkinSelectionElementDataContainer?> _currentElement = new();
    private readonly SerialDisposable _colorLink = new();
    private bool _isGivingColorToPicker;

    public ReadOnlyReactiveValue<SkinSelectionElementDataContainer?> CurrentElement => _currentElement;

    /// <summary>
    /// The worn element of the row that is current at the time of the call; it doesn't switch when the row changes. The same goes
    /// for the colour.
    /// </summary>
    public Observable<SkinElementData?> CurrentSkin => _currentElement.Value?.WornElement ?? Observable.Empty<SkinElementData?>();

    public Observable<Color> CurrentColor => _currentElement.Value?.WornColor ?? Observable.Empty<Color>();

    public bool IsColorPickerActive => _colorPickerScreen.IsVisible.Value;

    public void OpenSkinSelection(SkinSelectionElementDataContainer row) => _currentElement.Value = row;

    public void OpenColorPickerWindow(SkinSelectionElementDataContainer row)
    {
        OnColorPickerWindowClosed();
        _currentElement.Value = row;
        _colorLink.Disposable = Disposable.Combine(
            CurrentColor.Subscribe(OnColorChanged),
            _colorPickerData.CurrentColor.Skip(1).Subscribe(OnColorPickerColorChanged));
    }

    public void SetSkin(SkinElementData element) => _currentElement.Value!.ChangeSkin(element);

    public void SetColorPickerColor(Color color) => _colorPickerData.SetColor(color);

    public void OnColorChanged(Color color)
    {
        if (color == _colorPickerData.CurrentColor.Value)
            return;

        // SetColor emits intermediate colours, which must not be applied to the skin.
        _isGivingColorToPicker = true;
        _colorPickerData.SetColor(color);
        _isGivingColorToPicker = false;
    }

    public void OnColorPickerColorChanged(Color color)
    {
        if (!_isGivingColorToPicker)
            _currentElement.Value?.ChangeSkinElementColor(color);
    }

    public void OnColorPickerWindowClosed() => _colorLink.Disposable = null;

    protected override void OnCreated()
    {
        _colorLink.AddTo(this);
        _colorPickerScreen.IsVisible.Where(static isVisible => !isVisible).Subscribe(_ => OnColorPickerWindowClosed()).AddTo(this);
    }
}
