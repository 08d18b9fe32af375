using Tools;

namespace TextTools;

/// <summary>Shows the string in the nearest container.</summary>
public sealed class StringReactiveTextView : BasicText
{
    protected override void OnStarted() =>
        this.ListenAbove<string>().Subscribe(text => SetText(text ?? "")).AddTo(this);
}
