namespace Engine2D;

/// <summary>Does something when the player clicks or confirms it.</summary>
public sealed class Button : Selectable, IPointerClick, ISubmit
{
    [Authored] private EventCalls _whenClicked = new();

    private readonly Subject<Unit> _clicked = new();

    public Observable<Unit> Clicked => _clicked;

    /// <summary>Clicks by code, also when the button is disabled.</summary>
    public void Click()
    {
        _whenClicked.Invoke();
        _clicked.OnNext(Unit.Default);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable)
            Click();
    }

    public bool OnSubmit()
    {
        if (!IsInteractable)
            return false;

        ShowPress();
        Click();
        return true;
    }
}
