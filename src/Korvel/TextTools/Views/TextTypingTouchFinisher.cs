namespace TextTools;

/// <summary>Covers the screen while a text is typed; a press anywhere shows the rest of the page.</summary>
public sealed class TextTypingTouchFinisher : Component, IPointerDown
{
    [Authored] private TextTyper _typer = null!;

    public void OnPointerDown(PointerEvent pointer) => _typer.FinishTypeOrGoToNextPage();

    protected override void OnCreated()
    {
        _typer.OnStartTyping.Subscribe(_ => Object.SetActive(true)).AddTo(this);
        _typer.OnFullTextTyped.Subscribe(_ => Object.SetActive(false)).AddTo(this);
    }

    protected override void OnStarted() => Object.SetActive(_typer.IsTyping);
}
