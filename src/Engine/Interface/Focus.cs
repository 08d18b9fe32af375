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

    /// <summary>The canvas that had the keys in the last picture; null in the open world.</summary>
    private static Canvas? _cover;

    /// <summary>What was selected in the open world when a canvas covered it.</summary>
    private static SceneObject? _left;

    /// <summary>
    /// The widget that the pointer moved to, until something else is selected. A widget that appears under a resting pointer isn't
    /// highlighted.
    /// </summary>
    private static Selectable? _pointed;

    /// <summary>True if the pointer has moved since its last press, so that the submit key doesn't repeat a click.</summary>
    private static bool _isPointing;

    /// <summary>True if a handler of the event that is being sent used up the press.</summary>
    private static bool _isTaken;

    /// <summary>What was highlighted in the last picture, and where.</summary>
    private static Selectable? _shown;
    private static Vector2? _shownAt;

    /// <summary>True if the player, not the game, has changed what is highlighted in this frame.</summary>
    private static bool _isPlayersChoice;

    /// <summary>True once a player with the mouse has seen where keys begin on this canvas, or has clicked there.</summary>
    private static bool _hasBegun;

    /// <summary>What was last highlighted because keys begin there.</summary>
    private static SceneObject? _start;

    /// <summary>The part of the screen that opened last, and what was selected before.</summary>
    private static SceneObject? _part, _before;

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
        asker.GetAbove<Canvas>() is not { } canvas || !canvas.IsLeaving && (_cover == null || !canvas.IsBelow(_cover));

    /// <summary>Call this when a panel shows other content. Until the player has had time to see it, it takes no press in a hurry.</summary>
    public static void Renew(SceneObject panel, Hurry hurry = Hurry.Confirming)
    {
        _hasBegun = false;
        Reading.Renew(panel, hurry);
    }

    /// <summary>Call this when a part of a screen opens beside what the player was using. Keys go on there, and back when it has gone.</summary>
    public static void Enter(SceneObject part) => (_part, _hasBegun) = (part, false);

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
    internal static bool IgnoresClick() => Reading.HoldsClicks;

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
        FollowCover();
        Begin();
        Highlighted = FindHighlighted();
        if (Highlighted != _shown && !_isPlayersChoice && Highlighted is not (null or TextField))
            Reading.Begin();
        Reading.Follow();

        (_shown, _isPlayersChoice) = (Highlighted, false);
        if (_shown != null)
            _shownAt = _shown.Rect.ToWorld(_shown.Rect.Area.Center);
        if (_cover != null)
            _cover.Left = Selected;
        else
            _left = Selected;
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
    private static Selectable? SelectedWidget => Usable(Selected);

    private static TextField? SelectedField => Selected?.Get<TextField>() is { IsInteractable: true } selected && Reaches(selected) ? selected : null;

    internal static void Reset()
    {
        (_selected, _start, _left, _cover, _pointed, _shown, _shownAt, Highlighted) = (null, null, null, null, null, null, null, null);
        (_part, _before) = (null, null);
        (IsByKeys, _isPlayersChoice, _hasBegun, _holdsOldDirection) = (false, false, false, false);
        TypingTargets.Clear();
        Reading.Reset();
    }

    /// <summary>True if this screen is there to type on. A field for searching only stands beside what the player looks for.</summary>
    private static bool AwaitsText() => TypingTargets.Exists(static target => target is not Selectable { KeyReach: KeyReach.NotFirst } && TakesLetters(target));

    private static bool TakesLetters(Component target) => target is { IsRunning: true } and not Selectable { IsInteractable: false } && Reaches(target);

    /// <summary>When another canvas covers the screen, or the one that did has gone, the selection goes on where it was there.</summary>
    private static void FollowCover()
    {
        var cover = Canvas.FindCover();
        var isOther = cover != _cover;
        if (isOther)
        {
            _cover = cover;
            (_shownAt, _before, _hasBegun, _holdsOldDirection) = (null, null, false, true);
            Reading.BeginAgain();
        }

        if (Selected is { } selected ? !Reaches(selected) : isOther)
            Select(_cover != null ? _cover.Left : _left);
    }

    /// <summary>Selects where keys begin, if nothing is selected or a part of the screen has just opened.</summary>
    private static void Begin()
    {
        if (_part is not { ActiveInHierarchy: true } || _hasBegun && Selected?.IsWithin(_part) == false)
            _part = null;
        var isEntering = _part != null && !_hasBegun;
        if (!isEntering && SelectedWidget != null && !MayBeginElsewhere())
            return;

        var isHidden = _selected is { ActiveInHierarchy: false };
        if (((isHidden ? Usable(_before) : null) ?? FindStart()) is not { } start)
            return;

        if (isHidden || isEntering)
            _before = _selected;
        _hasBegun = true;
        Select(_start = start.Object);
    }

    /// <summary>True if something stands highlighted only because what keys should begin at has appeared after it.</summary>
    private static bool MayBeginElsewhere() =>
        IsReading && IsByKeys && Selected == _start && SelectedWidget is { KeyReach: KeyReach.Full } && FindMain() != null;

    /// <summary>
    /// Where keys begin. For players with the mouse only the widget that is marked as first is highlighted, and only once. Who types an answer
    /// confirms the text, so nothing else is highlighted.
    /// </summary>
    private static Selectable? FindStart()
    {
        if (!IsByKeys && _hasBegun || AwaitsText() && Input.Scheme.Value == Input.Keyboard.Scheme)
            return null;

        return Neighbours.FindStart(_shownAt, _part) is { } start && (IsByKeys || start.KeyReach == KeyReach.First) ? start : null;
    }

    /// <summary>
    /// Submits the selected object. If there is none, it selects and submits the widget that is highlighted under the pointer, or else the
    /// main button.
    /// </summary>
    private static bool Confirm()
    {
        IsByKeys = true;
        if (Selected == null)
            Select((_isPointing && Highlighted is { KeyReach: not KeyReach.None } ? Highlighted : FindMain())?.Object);
        return Selected is { } submitted && Submit(submitted);
    }

    private static Selectable? FindMain() => Neighbours.FindStart() is { KeyReach: KeyReach.First or KeyReach.Main } main ? main : null;

    private static bool Cancel()
    {
        _isTaken = false;
        EventReceivers.Send<ICancel>(Selected, static handler => _isTaken |= handler.OnCancel());
        return _isTaken;
    }

    private static void Move(Point step)
    {
        // A direction still held from walking when a screen opens must not select anything on it.
        var from = SelectedField ?? (Highlighted is { KeyReach: not KeyReach.None } highlighted ? highlighted : null);
        _holdsOldDirection &= !Navigation.Move.PressedThisFrame;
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

    /// <summary>Finds the next widget from a selected one that has since been disabled.</summary>
    private static Selectable? FindBeside(Point step) => Selected?.Get<Selectable>() is { } disabled ? FindNext(disabled, step) : null;

    private static Selectable? Usable(SceneObject? at) => at?.GetAbove<Selectable>() is { IsInteractable: true } widget ? widget : null;

    /// <summary>If something is selected, the selection follows the pointer, so that there is only one mark.</summary>
    private static void FollowPointer(bool isPointing)
    {
        (IsByKeys, _isPointing, _isPlayersChoice) = (false, isPointing, true);
        _hasBegun |= !isPointing;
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
