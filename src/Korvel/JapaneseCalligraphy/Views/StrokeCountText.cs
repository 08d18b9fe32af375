/*
 * Shows the total stroke count of the nearest parent character by replacing #VALUE in a localized
 * text.
 */
using Localization;
using TextTools;

namespace JapaneseCalligraphy;

public sealed class StrokeCountText : BasicText
{
    protected override void OnEnabled() => this.ListenStrokes()
        .Subscribe(characters => SetText(new LocalizedString("Basic/StrokeCount/WithValue").Replace("#VALUE", $"{characters.CountStrokes()}")))
        .AddToEnabled(this);
}
