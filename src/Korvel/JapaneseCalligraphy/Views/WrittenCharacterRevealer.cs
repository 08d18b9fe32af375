using Tools;
using UILineDrawing;

namespace JapaneseCalligraphy;

/// <summary>Shows a hidden character again once the player has written as many strokes as it has.</summary>
public sealed class WrittenCharacterRevealer : Component
{
    [Authored] private ReactiveBoolDataContainer _isVisible = null!;

    protected override void OnEnabled() => this.Get<UILineDrawer>()!.LineDrawn
        .WithLatestFrom(this.ListenStrokes(), static (lines, characters) => lines >= characters.CountStrokes())
        .Where(isWritten => isWritten && !_isVisible.Value)
        .Subscribe(static _ => JapaneseCharacterDrawer.Instance.Animate(0, 1))
        .AddToEnabled(this);
}
