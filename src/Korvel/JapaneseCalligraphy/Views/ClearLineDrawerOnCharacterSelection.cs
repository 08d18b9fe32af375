/*
 * Clears the line drawer on its object whenever the nearest parent container emits a
 * JapaneseCharacter.
 */
using Japanese;
using Tools;
using UILineDrawing;

namespace JapaneseCalligraphy;

public sealed class ClearLineDrawerOnCharacterSelection : Component
{
    protected override void OnStarted() => this.ListenAbove<JapaneseCharacter>().Subscribe(_ => this.Get<UILineDrawer>()!.Clear()).AddTo(this);
}
