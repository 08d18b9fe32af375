using Tools;

namespace TextTools;

/// <summary>Shows the text that the nearest container holds.</summary>
public sealed class SimpleGameTextView : BasicText
{
    protected override void OnStarted() =>
        this.GetAbove<GameTextDataContainer>()!.Property.Subscribe(text => SetText(text?.ToString() ?? "")).AddTo(this);
}
