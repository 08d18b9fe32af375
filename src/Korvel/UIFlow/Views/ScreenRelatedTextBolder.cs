namespace UIFlow;

/// <summary>Makes its text bold while a screen is visible.</summary>
public sealed class ScreenRelatedTextBolder : Component
{
    [Authored] private UIScreen _screen = null!;

    private Label _text = null!;

    protected override void OnCreated() => _text = this.Get<Label>()!;

    protected override void OnStarted() => _screen.IsVisible
        .Subscribe(isVisible => _text.FontStyle = isVisible ? FontStyle.Bold : FontStyle.Normal)
        .AddTo(this);
}
