using InputSystemTools;

namespace TextTools;

/// <summary>Announces clicks on the links of its label. The clicked link stays selected until the next click.</summary>
public sealed class TMPLinkSelector : Component, IPointerClick
{
    /// <summary>True to end the selection with a click anywhere, not only on this label.</summary>
    [Authored] private bool _unselectOnClick = true;

    /// <summary>True to let the next click on the same link through to what lies behind the label.</summary>
    [Authored] private bool _passesSecondClick;

    private readonly Subject<TMPLinkClickInfo> _onLinkClicked = new();
    private readonly Subject<string> _onLinkUnselect = new();
    private TMPLinkClickInfo _currentSelection;
    private string? _clickedNow;

    public Observable<TMPLinkClickInfo> OnLinkClicked => _onLinkClicked;

    /// <summary>Emits the id of a link that is deselected, possibly more than once.</summary>
    public Observable<string> OnLinkUnselected => _onLinkUnselect;

    public Label Text { get; private set; } = null!;

    public void OnPointerClick(PointerEvent pointer)
    {
        UnSelect();
        if (Text.FindLink(pointer.Position) is not { } link)
            return;

        Select(GetClickInfo(link, pointer));
        _clickedNow = link.Id;
    }

    public void ClickByKeys(int linkIndex)
    {
        UnSelect();
        if (FindPoint(linkIndex) is { } point)
            Select(GetClickInfo(Text.Links[linkIndex], point) with { IsByKeys = true });
    }

    /// <summary>A screen point at which the link can be clicked; null if it is on another page.</summary>
    public Vector2? FindPoint(int linkIndex)
    {
        var link = Text.Links[linkIndex];
        for (var i = link.Last; i >= link.First; i--)
            if (Text.Rect.ToWorld(Text.Characters[i].Area.Center) is var point && Text.FindLink(point) == link)
                return point;
        return null;
    }

    public TMPLinkClickInfo GetClickInfo(TextLink linkInfo, PointerEvent click) => GetClickInfo(linkInfo, click.Position);

    private TMPLinkClickInfo GetClickInfo(TextLink linkInfo, Vector2 point)
    {
        var area = Text.Characters[Text.FindNearestCharacter(point)].Area;
        var (bottomLeft, topRight) = (Text.Rect.ToWorld(area.Min), Text.Rect.ToWorld(area.Max));
        var size = topRight - bottomLeft;
        return new TMPLinkClickInfo(linkInfo, new Vector2(bottomLeft.X, (bottomLeft.Y + topRight.Y) / 2), size.Y, size.X);
    }

    public void UnSelect() => _onLinkUnselect.OnNext(_currentSelection.LinkInfo?.Id ?? "");

    protected override void OnCreated() => Text = this.Get<Label>()!;

    /// <summary>A key closes what the first click has opened, or goes to the next link, so the next click on the link is a first one again.</summary>
    protected override void OnEnabled() => Input.KeyPressed.Subscribe(_ => Text.PassedLink = null).AddToEnabled(this);

    protected override void OnUpdate()
    {
        if (!InputUtils.IsTouchUp())
            return;

        if (_unselectOnClick)
            UnSelect();
        if (_passesSecondClick)
            (Text.PassedLink, _clickedNow) = (_clickedNow, null);
    }

    private void Select(TMPLinkClickInfo click)
    {
        _onLinkClicked.OnNext(click);
        _currentSelection = click;
    }
}
