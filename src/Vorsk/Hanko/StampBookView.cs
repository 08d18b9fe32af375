using Tools;
using UITools;

/// <summary>
/// The open page of the stamp book, at first that of the newest stamp. An earned stamp shows grandmother's line;
/// its meaning stays hidden until the player asks for it.
/// </summary>
public sealed class StampBookView : Component
{
    private const double StampDropSec = 0.16;

    [Authored] private HankoDataList _hankos = null!;
    [Authored] private HankoSavedDataHolder _savedData = null!;
    [Authored] private ModelContainer _page = null!;
    [Authored] private RectTransform _stamp = null!;
    [Authored] private Label _description = null!;
    [Authored] private Label _look = null!;
    [Authored] private Label _line = null!;
    [Authored] private Label _meaning = null!;
    [Authored] private Label _afterword = null!;
    [Authored] private SceneObject _closed = null!;
    [Authored] private SceneObject _open = null!;
    [Authored] private SceneObject _unread = null!;
    [Authored] private SceneObject _read = null!;
    [Authored] private AudioSource _voice = null!;
    /// <summary>Keys go on here once the line is read.</summary>
    [Authored] private Button _done = null!;

    public ReadOnlyReactiveValue<object?> Current => _page.ModelProperty;

    public void TurnTo(HankoData hanko)
    {
        var (page, isEarned) = (hanko.Page, _savedData.IsUnlocked(hanko));
        _voice.Stop();
        _page.SetValue(hanko);
        _description.Text = _savedData.Describe(hanko);
        (_look.Text, _line.Text, _meaning.Text, _afterword.Text) = (page.Look, page.Line, page.Meaning, page.Afterword);
        _closed.SetActive(!isEarned);
        _open.SetActive(isEarned);
        ShowRead(false);
        if (isEarned)
            _stamp.ScaleTo(1, StampDropSec).From(new Vector2(2)).Ease(Easing.InQuad).Unscaled();
    }

    public void Reveal()
    {
        ShowRead(true);
        Speak();
    }

    public void Speak()
    {
        if (_page.GetValue<HankoData>()?.Page.Line.Audio is { } clip)
            _voice.PlayIfPossible(clip, volume: 1, stopCurrent: true);
    }

    protected override void OnEnabled() => TurnTo(Array.Find(_hankos.Value, hanko => hanko.Key == _savedData.NewestKey) ?? _hankos.Value[0]);

    private void ShowRead(bool isRead)
    {
        _unread.SetActive(!isRead);
        _read.SetActive(isRead);
        _done.KeyReach = isRead ? KeyReach.First : KeyReach.Full;
    }
}

/// <summary>Turns the book to the page of its model's stamp, and is marked while that page is open.</summary>
public sealed class StampBookPageButton : BasicButton
{
    [Authored] private SceneObject _mark = null!;

    public override void ClickAction() => this.GetAbove<StampBookView>()!.TurnTo(this.GetModel<HankoData>()!);

    protected override void OnStarted()
    {
        base.OnStarted();
        this.GetAbove<StampBookView>()!.Current.Subscribe(open => _mark.SetActive(open == this.GetModel<HankoData>())).AddTo(this);
    }
}
