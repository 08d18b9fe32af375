/*
 * Shows the current tip as a picture and as text. The picture's subscription lasts as long as the
 * component, while the text's is made on enabling and dropped on disabling.
 */
using TextTools;
using Tools;
using UITools;

// Views of the tip in the nearest parent container, for the loading screen.

public sealed class TipImageView : BasicImage
{
    protected override void OnStarted() => this.ListenAbove<Tip>().Subscribe(Show).AddTo(this);

    private void Show(Tip? tip)
    {
        // This can switch off the view's own object. The subscription isn't tied to enabling, so a
        // later tip with a picture can switch it on again.
        Object.SetActive(tip?.Image != null);
        if (tip?.Image == null)
            return;

        SetSprite(tip.Image);
        SetColor(tip.ImageColor);
    }
}

public sealed class TipText : BasicText
{
    private readonly SerialDisposable _tip = new();

    protected override void OnCreated()
    {
        base.OnCreated();
        _tip.AddTo(this);
    }

    protected override void OnEnabled() => _tip.Disposable = this.ListenAbove<Tip>().Subscribe(tip => SetText(tip?.Text ?? ""));

    protected override void OnDisabled() => _tip.Disposable = null;
}
