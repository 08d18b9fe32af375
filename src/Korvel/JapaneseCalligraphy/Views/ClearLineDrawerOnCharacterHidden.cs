using Tools;
using UILineDrawing;

namespace JapaneseCalligraphy;

/// <summary>Clears the player's tracing when the character is hidden, so that it can be written from memory.</summary>
public sealed class ClearLineDrawerOnCharacterHidden : Component
{
    [Authored] private ReactiveBoolDataContainer _boolReactiveData = null!;

    protected override void OnStarted() =>
        _boolReactiveData.Property.Where(static isVisible => !isVisible).Subscribe(_ => this.Get<UILineDrawer>()!.Clear()).AddTo(this);
}
