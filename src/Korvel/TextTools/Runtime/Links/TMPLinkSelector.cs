using InputSystemTools;

namespace TextTools;

/// <summary>Tells which link of its label was clicked. The link stays the selected one until the next click.</summary>
public sealed class TMPLinkSelector : Component, IPointerClick
{
    /// <summary>True to end the selection with a click anywhere, not only on this label.</summary>
    [Authored] private bool _unselectOnClick = true;

    private readonly Subject<TMPLinkClickInfo> _onLinkClicked = new();
    private readonly Subject<string> _onLinkUnselect = new();
    private TMPLinkClickInfo _currentSelection;

    public Observable<TMPLinkClickInfo> OnLinkClicked => _onLinkClicked;

    /// <summary>The id of the link that is no longer selected; the same one may come several times.</summary>
    public Observable<string> OnLinkUnselected => _onLinkUnselect;

    public Label Text { get; private set; } = null!;

    public void OnPointerClick(PointerEvent pointer)
    {
        UnSelect();
        if (Text.FindLink(pointer.Position) is not { } link)
            return;

        var info = GetClickInfo(link, pointer);
        _onLinkClicked.OnNext(info);
        _currentSelection = info;
    }

    public TMPLinkClickInfo GetClickInfo(TextLink linkInfo, PointerEvent click)
    {
        var area = Text.Characters[Text.FindNearestCharacter(click.Position)].Area;
        var (bottomLeft, topRight) = (Text.Rect.ToWorld(area.Min), Text.Rect.ToWorld(area.Max));
        var size = topRight - bottomLeft;
        return new TMPLinkClickInfo(linkInfo, new Vector2(bottomLeft.X, (bottomLeft.Y + topRight.Y) / 2), size.Y, size.X);
    }

    public void UnSelect() => _onLinkUnselect.OnNext(_currentSelection.LinkInfo?.Id ?? "");

    protected override void OnCreated() => Text = this.Get<Label>()!;

    protected override void OnUpdate()
    {
        if (_unselectOnClick && InputUtils.IsTouchUp())
            UnSelect();
    }
}
