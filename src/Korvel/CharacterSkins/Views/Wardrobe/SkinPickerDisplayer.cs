using UIFlow;
using UITools;

namespace CharacterSkins;

/// <summary>Shows its content while neither panel of the wardrobe is open.</summary>
public sealed class SkinPickerDisplayer : WidgetWithContent
{
    [Authored] private UIScreen _skinSelectionPanel = null!;
    [Authored] private UIScreen _colorSelectionPanel = null!;

    protected override void OnCreated() => _skinSelectionPanel.IsVisible
        .CombineLatest(_colorSelectionPanel.IsVisible, static (elements, colors) => !elements && !colors)
        .Subscribe(Show)
        .AddTo(this);
}
