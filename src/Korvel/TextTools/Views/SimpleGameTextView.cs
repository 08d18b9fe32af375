using Tools;

namespace TextTools;

/// <summary>Shows the <see cref="GameText"/> in the nearest container, in the current language.</summary>
public sealed class SimpleGameTextView : BasicText
{
    protected override void OnStarted() =>
        this.ListenAbove<GameText>()
            .Select(static text => text == null ? Observable.Return("") : text.IsDictionaryDirty.Select(_ => text.ToString()))
            .Switch()
            .Subscribe(SetText)
            .AddTo(this);
}
