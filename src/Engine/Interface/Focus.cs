namespace Engine2D;

/// <summary>
/// Decides what keys and gamepad buttons reach. They belong to the topmost canvas that covers the screen, and to what lies above it. There
/// the selected object receives typed text and the confirm key, and directions move the selection among the widgets that the player
/// could also click.
/// </summary>
public static class Focus
{
    private static readonly Reading Reading = new();

    private static SceneObject? _selected;

    /// <summary>
    /// The widget that the pointer moved to, until something else is selected. A widget that appears under a resting pointer isn't
    /// highlighted.
    /// </summary>
    private static Selectable? _pointed;

    /// <summary>True if the pointer has moved since its last press, so that the submit key doesn't repeat a click.</summary>
    private static bool _isPointing;

    /// <summary>True if a handler of the event that is being sent used up the press.</summary>
    private static bool _isTaken;

    /// <summary>What was highlighted in the last picture.</summary>
    private static Selectable? _shown;

    /// <summary>True if the player, not the game, has changed what is highlighted in this frame.</summary>
    private static bool _isPlayersChoice;

    /// <summary>True while a held direction began on another canvas. It then moves nothing on this one.</summary>
    private static bool _holdsOldDirection;

    /// <summary>Null while the selected object is inactive.</summary>
    public static SceneObject? Selected => _selected is { IsDestroyed: false, ActiveInHierarchy: true } ? _selected : null;

    /// <summary>
    /// The highlighted widget: the selected one, or the one under the pointer while none is selected. So what is highlighted is what the
    /// submit key takes, and where the directions begin.
    /// </summary>
    public static Selectable? Highlighted { get; private set; }

    /// <summary>True while the player moves through the interface and confirms by keys or a gamepad.</summary>
    public static bool IsByKeys { get; private set; }

    /// <summary>
    /// True for half a second after the game has changed what the confirm key would take. The key does nothing then, because the player
    /// may have pressed it for what was there before.
    /// </summary>
    public static bool IsReading => Reading.IsOn;

    /// <summary>What takes typed letters even while something else is selected: text fields, and games in which the player types.</summary>
    public static List<Component> TypingTargets { get; } = [];

    /// <summary>True if keys reach the component: nothing above it covers the screen. Always true for what lies on no canvas.</summary>
    public static bool Reaches(Component asker) => Reaches(asker.Object);

    /// <inheritdoc cref="Reaches(Component)"/>
    public static bool Reaches(SceneObject asker) =>
        asker.GetAbove<Canvas>() is not { } canvas || !canvas.IsLeaving && (KeyStart.Cover is not { } cover || !canvas.IsBelow(cover));

    /// <summary>Call this when a panel shows other content. Until the player has had time to see it, it takes no press in a hurry.</summary>
    public static void Renew(SceneObject panel, Hurry hurry = Hurry.Confirming)
    {
        KeyStart.Renew();
        Reading.Renew(panel, hurry);
    }

    /// <summary>
    /// Call this when a part of a screen opens beside what the player was using, or asks something else. Keys begin at its start, and go back
    /// when it has gone.
    /// </summary>
    public static void Enter(SceneObject part) => KeyStart.Enter(part);

    /// <summary>Changes the selection; null clears it.</summary>
    public static void Select(SceneObject? sceneObject)
    {
        if (_selected == sceneObject)
            return;

        var before = _selected;
        _selected = sceneObject;
        _pointed = null;
        EventReceivers.Send<IDeselect>(before, static handler => handler.OnDeselect());
        if (_selected == sceneObject)
            EventReceivers.Send<ISelect>(sceneObject, static handler => handler.OnSelect());
    }

    /// <summary>Selects an object as the player's own choice by a key: it stays highlighted until the pointer moves.</summary>
    public static void SelectByKeys(SceneObject sceneObject)
    {
        (IsByKeys, _isPlayersChoice) = (true, true);
        Select(sceneObject);
    }

    /// <summary>Clears the selection if this object is selected.</summary>
    public static void Deselect(SceneObject sceneObject)
    {
        if (_selected == sceneObject)
            Select(null);
    }

    /// <summary>Confirms an object as if the player had selected it and pressed the key. True if that used up the press.</summary>
    public static bool Submit(SceneObject sceneObject)
    {
        _isTaken = false;
        EventReceivers.Send<ISubmit>(sceneObject, static handler => _isTaken |= handler.OnSubmit());
        return _isTaken;
    }

    /// <summary>A pointer press clears the selection, unless it hits a text field or something inside one; the field is then selected.</summary>
    internal static void SelectPressed(SceneObject? pressed) =>
        Select(pressed?.GetAbove<TextField>() is { IsInteractable: true } text ? text.Object : null);

    /// <summary>True if a click that begins now was meant for what was there before.</summary>
    /// <param name="firstPress">For the second press of a double click, the time of the first.</param>
    internal static bool IgnoresClick(double? firstPress) => Reading.HoldsClicks(firstPress);

    internal static void Publish(bool pointerMoved, bool pointerPressed)
    {
        if (pointerMoved || pointerPressed)
            FollowPointer(isPointing: !pointerPressed);
        Highlighted = FindHighlighted();
        Reading.Judge();

        if (Navigation.Step != Point.Zero)
            Move(Navigation.Step);
        SelectedField?.TakeTyping();
        if (Navigation.Submit.PressedThisFrame && Confirm())
            Navigation.Submit.UseUp();
        if (Navigation.Cancel.PressedThisFrame && Cancel())
            Navigation.Cancel.UseUp();

        Highlighted = FindHighlighted();
    }

    /// <summary>
    /// Runs once everything is in its place for the next picture: gives the keys to the topmost screen, and highlights where they begin
    /// if nothing is highlighted there.
    /// </summary>
    internal static void Settle()
    {
        if (KeyStart.Settle())
        {
            _holdsOldDirection = true;
            Reading.BeginAgain();
        }

        Highlighted = FindHighlighted();
        if (Highlighted != _shown && !_isPlayersChoice && Highlighted is { KeyReach: not KeyReach.None } and not TextField)
            Reading.Begin();
        Reading.Follow();

        (_shown, _isPlayersChoice) = (Highlighted, false);
        if ((_shown ?? SelectedWidget) is { } used)
            KeyStart.Follow(used);
    }

    /// <summary>
    /// True if a key that is pressed now writes or edits a text. The arrows leave a field that is empty or whose text was submitted, and
    /// fields that aren't selected only take what begins a text.
    /// </summary>
    internal static bool TakesAsText(Key key) => key switch
    {
        Key.Left or Key.Right or Key.Home or Key.End => SelectedField is { IsEditing: true, Text.Length: > 0 },
        Key.Delete or Key.Space => SelectedField != null,
        _ => (key == Key.Backspace || Input.Writes(key)) && (SelectedField != null || TypingTargets.Exists(TakesLetters)),
    };

    /// <summary>The selected widget if it is usable; key navigation resumes from it after the pointer was used.</summary>
    internal static Selectable? SelectedWidget => Usable(Selected);

    /// <summary>The selected object, also while it is hidden.</summary>
    internal static SceneObject? LastSelected => _selected;

    private static TextField? SelectedField => Selected?.Get<TextField>() is { IsInteractable: true } selected && Reaches(selected) ? selected : null;

    internal static void Reset()
    {
        (_selected, _pointed, _shown, Highlighted) = (null, null, null, null);
        (IsByKeys, _isPlayersChoice, _holdsOldDirection) = (false, false, false);
        TypingTargets.Clear();
        Reading.Reset();
        KeyStart.Reset();
    }

    /// <summary>What this screen is there to type into. A field for searching only stands beside what the player looks for.</summary>
    internal static Component? FindAwaitedText() =>
        TypingTargets.Find(static target => target is not Selectable { KeyReach: KeyReach.NotFirst } && TakesLetters(target));

    private static bool TakesLetters(Component target) => target is { IsRunning: true } and not Selectable { IsInteractable: false } && Reaches(target);

    /// <summary>
    /// Submits the selected object. If there is none, it selects and submits the widget that is highlighted under the pointer, or else the
    /// main button.
    /// </summary>
    private static bool Confirm()
    {
        KeyStart.NoticeUse();
        IsByKeys = true;
        if (Selected == null)
            Select((_isPointing && Highlighted is { KeyReach: not KeyReach.None } ? Highlighted : Neighbours.FindMain())?.Object);
        return Selected is { } submitted && Submit(submitted);
    }

    private static bool Cancel()
    {
        _isTaken = false;
        EventReceivers.Send<ICancel>(Selected, static handler => _isTaken |= handler.OnCancel());
        return _isTaken;
    }

    private static void Move(Point step)
    {
        // A direction that is still held from walking, or was meant for a game that has just ended, must not select anything here.
        var from = SelectedField ?? (Highlighted is { KeyReach: not KeyReach.None } highlighted ? highlighted : null);
        _holdsOldDirection = Reading.HoldsDirections || _holdsOldDirection && !Navigation.Move.PressedThisFrame;
        if (_holdsOldDirection || from == null && !Navigation.Move.PressedThisFrame)
            return;

        Reading.Notice();
        (IsByKeys, _isPlayersChoice) = (true, true);
        if (from != null && from.TakesStep(step))
        {
            Select(from.Object);
            return;
        }

        var next = from != null ? from.Neighbour(step) ?? FindNext(from, step) : SelectedWidget ?? FindBeside(step) ?? Neighbours.FindStart(orElseAny: true);
        if (next == null && from != null && step.Y != 0)
            FindListWithoutWidgets(from)?.TakeStep(step);
        if ((next ?? from) is not { } selected)
            return;

        selected.GetAbove<ScrollView>()?.Show(selected.Rect);
        Select(selected.Object);
    }

    /// <summary>The next widget in a direction. The selection leaves a list only where the list has no more widgets and is at its end.</summary>
    private static Selectable? FindNext(Selectable from, Point step)
    {
        if (from.GetAbove<ScrollView>() is { } view && view.Follows(step))
            do
                if (Neighbours.Find(from, step, view) is { } next)
                    return next;
            while (view.TakeStep(step));

        return Neighbours.Find(from, step);
    }

    /// <summary>A read-only list can't be selected, so steps that find no widget scroll it instead.</summary>
    private static ScrollView? FindListWithoutWidgets(Selectable from) =>
        from.GetAbove<Canvas>()?.GetAllBelow<ScrollView>().Find(static view => view.GetBelow<Selectable>() == null);

    /// <summary>Finds the next widget from a selected or clicked one that has since been disabled.</summary>
    private static Selectable? FindBeside(Point step) =>
        (Selected?.Get<Selectable>() ?? _pointed) is { Object.ActiveInHierarchy: true, IsInteractable: false } disabled && Reaches(disabled)
            ? FindNext(disabled, step)
            : null;

    internal static Selectable? Usable(SceneObject? at) => at?.GetAbove<Selectable>() is { IsInteractable: true } widget ? widget : null;

    /// <summary>If something is selected, the selection follows the pointer, so that there is only one mark.</summary>
    private static void FollowPointer(bool isPointing)
    {
        (IsByKeys, _isPointing, _isPlayersChoice) = (false, isPointing, true);
        if (!isPointing)
            KeyStart.NoticeClick();
        var pointed = FindPointed();
        if (SelectedWidget is not (null or TextField) && pointed is { KeyReach: not KeyReach.None } and not TextField)
            Select(pointed.Object);
        _pointed = pointed;
    }

    private static Selectable? FindPointed() => Usable(PointerEvents.Pressed ?? PointerEvents.Over);

    private static Selectable? FindHighlighted()
    {
        if (SelectedWidget is { } selected && (selected is not TextField || IsByKeys))
            return selected;

        return !IsByKeys && _pointed == FindPointed() ? _pointed : null;
    }
}
