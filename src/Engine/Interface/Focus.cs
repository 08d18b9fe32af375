namespace Engine2D;

/// <summary>
/// The selected object, which receives typed text, keys and gamepad buttons. Directions move the selection among the widgets that
/// the player could also click.
/// </summary>
public static class Focus
{
    private static SceneObject? _selected;

    /// <summary>True if a handler of the event that is being sent used up the press.</summary>
    private static bool _isTaken;

    /// <summary>Null while the selected object is inactive.</summary>
    public static SceneObject? Selected => _selected is { IsDestroyed: false, ActiveInHierarchy: true } ? _selected : null;

    /// <summary>
    /// The highlighted widget: the selected one, or the one under the pointer while none is selected. So what is highlighted is what the
    /// submit key takes, and where the directions begin.
    /// </summary>
    public static Selectable? Highlighted { get; private set; }

    /// <summary>True while the player moves through the interface by keys or a gamepad.</summary>
    public static bool IsByKeys { get; private set; }

    /// <summary>The field that takes typed letters even while something else is selected.</summary>
    public static TextField? TypingTarget { get; set; }

    /// <summary>Set while something other than a text field consumes typed letters, so that they neither move the selection nor submit.</summary>
    public static bool LettersAreTyped { get; set; }

    /// <summary>Changes the selection; null clears it.</summary>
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

    /// <summary>Selects an object as key navigation does: it stays highlighted until the pointer moves.</summary>
    public static void SelectByKeys(SceneObject sceneObject)
    {
        IsByKeys = true;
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

    /// <summary>A pointer press clears the selection, unless it hits a text field, which is then selected.</summary>
    internal static void SelectPressed(SceneObject? pressed)
    {
        var widget = pressed?.GetAbove<Selectable>();
        Select(widget is TextField { IsInteractable: true } ? widget.Object : null);
    }

    internal static void Publish(bool pointerMoved)
    {
        if (pointerMoved)
            IsByKeys = false;
        FindHighlighted();

        if (Navigation.Step != Point.Zero && !IsWriting)
            Move(Navigation.Step);
        Edited?.TakeTyping();
        if (Navigation.Submit.PressedThisFrame && !IsTyped && Selected is { } submitted && Submit(submitted))
            Navigation.Submit.UseUp();
        if (Navigation.Cancel.PressedThisFrame && Cancel())
            Navigation.Cancel.UseUp();

        FindHighlighted();
    }

    /// <summary>The selected widget if it is usable; key navigation resumes from it after the pointer was used.</summary>
    private static Selectable? SelectedWidget => Usable(Selected);

    private static TextField? Edited => Selected?.Get<TextField>() is { IsEditing: true } edited ? edited : null;

    /// <summary>True if a direction letter is held while text is being typed, so that it must not navigate.</summary>
    private static bool IsWriting => TakesLetters && Navigation.LettersForDirections.Any(static key => Input.Keyboard[key].IsPressed);

    /// <summary>True if the submit key is being typed as text, so that it must not submit.</summary>
    private static bool IsTyped => Edited != null && Input.Keyboard[Key.Space].PressedThisFrame || TakesLetters && Input.Keyboard[Key.E].PressedThisFrame;

    private static bool TakesLetters => LettersAreTyped || Edited != null || TypingTarget is { IsInteractable: true };

    internal static void Reset() => (_selected, Highlighted, TypingTarget, LettersAreTyped, IsByKeys) = (null, null, null, false, false);

    private static bool Cancel()
    {
        _isTaken = false;
        EventReceivers.Send<ICancel>(Selected, static handler => _isTaken |= handler.OnCancel());
        return _isTaken;
    }

    private static void Move(Point step)
    {
        var from = Edited ?? (Highlighted is { KeyReach: not KeyReach.None } highlighted ? highlighted : null);
        // A direction still held from walking when a screen opens must not select anything on it.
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

    private static void FindHighlighted()
    {
        var pointed = IsByKeys ? null : Usable(PointerEvents.Pressed ?? PointerEvents.Over);
        if (SelectedWidget is not { } selected || selected is TextField && !IsByKeys)
        {
            Highlighted = pointed;
            return;
        }

        // The selection follows the pointer, so that there is only one mark.
        if (pointed is { KeyReach: not KeyReach.None } and not TextField)
            Select((selected = pointed).Object);
        Highlighted = selected;
    }
}
