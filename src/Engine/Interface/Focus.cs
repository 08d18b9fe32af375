namespace Engine2D;

/// <summary>
/// The one selected object: what typed text, keys and gamepad buttons are meant for. Directions move it
/// among the widgets that the player could also click.
/// </summary>
public static class Focus
{
    private static SceneObject? _selected, _selectedBeforeInput;
    private static long _cancelledIn = -1;

    /// <summary>None while the selected object is inactive.</summary>
    public static SceneObject? Selected => _selected is { IsDestroyed: false, ActiveInHierarchy: true } ? _selected : null;

    /// <summary>
    /// The one widget that looks chosen: the selected one while the player uses keys or a gamepad,
    /// otherwise the one under the pointer.
    /// </summary>
    public static Selectable? Highlighted { get; private set; }

    /// <summary>True while the player moves through the interface by keys or a gamepad.</summary>
    public static bool IsByKeys { get; private set; }

    /// <summary>
    /// True in the frame in which the selected object took the key that cancels, as an open list does:
    /// whoever else goes back at that key leaves it alone then.
    /// </summary>
    public static bool TookCancel => _cancelledIn == Time.Frame;

    /// <summary>The field that takes typed letters even while something else is selected.</summary>
    public static TextField? TypingTarget { get; set; }

    /// <summary>Set while something other than a text field takes typed letters: they then neither move the selection nor submit.</summary>
    public static bool LettersAreTyped { get; set; }

    /// <summary>Selects an object in place of the one before; none selects nothing.</summary>
    public static void Select(SceneObject? sceneObject)
    {
        if (_selected == sceneObject)
            return;

        var before = _selected;
        _selected = sceneObject;
        EventReceivers.Send<IDeselect>(before, static handler => handler.OnDeselect());
        if (_selected == sceneObject)
            EventReceivers.Send<ISelect>(sceneObject, static handler => handler.OnSelect());
    }

    /// <summary>Selects an object as keys do: it looks chosen until the pointer moves.</summary>
    public static void SelectByKeys(SceneObject sceneObject)
    {
        IsByKeys = true;
        Select(sceneObject);
    }

    /// <summary>Selects nothing if the object is the selected one.</summary>
    public static void Deselect(SceneObject sceneObject)
    {
        if (_selected == sceneObject)
            Select(null);
    }

    /// <summary>Confirms an object as if the player had selected it and pressed the key.</summary>
    public static void Submit(SceneObject sceneObject) =>
        EventReceivers.Send<ISubmit>(sceneObject, static handler => handler.OnSubmit());

    /// <summary>A press takes the selection away, unless it lands on something to type into.</summary>
    internal static void SelectPressed(SceneObject? pressed)
    {
        var widget = pressed?.GetAbove<Selectable>();
        Select(widget is TextField { IsInteractable: true } ? widget.Object : null);
    }

    internal static void BeginFrame() => _selectedBeforeInput = Selected;

    internal static void Publish(bool pointerMoved)
    {
        // A press that has already changed the selection, as by opening or closing a screen, must not also confirm it.
        var isSelectionNew = Selected != _selectedBeforeInput;
        if (pointerMoved)
            IsByKeys = false;
        FindHighlighted();

        Edited?.TakeTyping();
        if (Navigation.Step != Point.Zero && !IsWriting)
            Move(Navigation.Step);
        if (Navigation.Submit.PressedThisFrame && !IsTyped && !isSelectionNew && Selected is { } submitted)
            Submit(submitted);
        if (Navigation.Cancel.PressedThisFrame)
            EventReceivers.Send<ICancel>(Selected, static handler =>
            {
                if (handler.OnCancel())
                    _cancelledIn = Time.Frame;
            });

        FindHighlighted();
    }

    /// <summary>Where keys go on when the pointer has been used meanwhile.</summary>
    private static Selectable? SelectedWidget => Usable(Selected);

    private static TextField? Edited => Selected?.Get<TextField>() is { IsEditing: true } edited ? edited : null;

    /// <summary>Where text is typed, the letters that also stand for directions only write.</summary>
    private static bool IsWriting => TakesLetters && Navigation.LettersForDirections.Any(static key => Input.Keyboard[key].IsPressed);

    /// <summary>Where text is typed, keys that write confirm nothing.</summary>
    private static bool IsTyped => Edited != null && Input.Keyboard[Key.Space].PressedThisFrame || TakesLetters && Input.Keyboard[Key.E].PressedThisFrame;

    private static bool TakesLetters => LettersAreTyped || Edited != null || TypingTarget is { IsInteractable: true };

    internal static void Reset() => (_selected, Highlighted, TypingTarget, LettersAreTyped, IsByKeys, _cancelledIn, _selectedBeforeInput) = (null, null, null, false, false, -1, null);

    private static void Move(Point step)
    {
        var from = Edited ?? (Highlighted is { KeyReach: not KeyReach.None } highlighted ? highlighted : null);
        // Who still holds the direction of a walk when a screen opens has chosen nothing on it yet.
        if (from == null && !Navigation.Move.PressedThisFrame)
            return;

        IsByKeys = true;
        if (from != null && from.TakesStep(step))
        {
            Select(from.Object);
            return;
        }

        var next = from != null ? from.Neighbour(step) ?? FindNext(from, step) : SelectedWidget ?? FindBeside(step) ?? Neighbours.FindFirst();
        if (next == null && from != null && step.Y != 0)
            FindListWithoutWidgets(from)?.TakeStep(step);
        if ((next ?? from) is not { } selected)
            return;

        selected.GetAbove<ScrollView>()?.Show(selected.Rect);
        Select(selected.Object);
    }

    /// <summary>What lies in that direction; a list first scrolls to its end before the selection leaves it.</summary>
    private static Selectable? FindNext(Selectable from, Point step)
    {
        var view = from.GetAbove<ScrollView>();
        while (true)
        {
            var next = Neighbours.Find(from, step);
            if (view == null || next?.GetAbove<ScrollView>() == view || !view.TakeStep(step))
                return next;
        }
    }

    /// <summary>A list that is only read cannot take the selection, so steps that lead to no widget scroll it.</summary>
    private static ScrollView? FindListWithoutWidgets(Selectable from) =>
        from.GetAbove<Canvas>()?.GetAllBelow<ScrollView>().Find(static view => view.GetBelow<Selectable>() == null);

    /// <summary>Where keys go on from a widget that was disabled after it was used.</summary>
    private static Selectable? FindBeside(Point step) => Selected?.Get<Selectable>() is { } disabled ? FindNext(disabled, step) : null;

    private static Selectable? Usable(SceneObject? at) => at?.GetAbove<Selectable>() is { IsInteractable: true } widget ? widget : null;

    private static void FindHighlighted() =>
        Highlighted = IsByKeys ? SelectedWidget : Usable(PointerEvents.Pressed ?? PointerEvents.Over);
}
