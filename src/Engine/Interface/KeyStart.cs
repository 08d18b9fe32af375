namespace Engine2D;

/// <summary>
/// Gives the keys to the topmost canvas that covers the screen, and highlights where they begin there. When that canvas has gone, they go on
/// where they were before.
/// </summary>
internal static class KeyStart
{
    /// <summary>What was selected in the open world when a canvas covered it.</summary>
    private static SceneObject? _left;

    /// <summary>What was last selected because keys begin there.</summary>
    private static SceneObject? _start;

    /// <summary>The part of the screen that opened last, and what was selected before.</summary>
    private static SceneObject? _part, _before;

    /// <summary>The middle of what was highlighted or written in last, and of what has gone, beside which keys go on.</summary>
    private static Vector2? _lastPlace, _gone;

    /// <summary>True once keys have begun on what is there, or the player has clicked on it. Players with the mouse see a start only once.</summary>
    private static bool _hasBegun;

    /// <summary>True until keys have begun on the part that opened last, or the player uses something.</summary>
    private static bool _isEntering;

    /// <summary>The canvas that had the keys in the last picture; null in the open world.</summary>
    public static Canvas? Cover { get; private set; }

    /// <summary>Lets players with the mouse see anew where keys begin.</summary>
    public static void Renew() => _hasBegun = false;

    /// <summary>Lets keys begin at the start of a part of the screen, wherever they were before.</summary>
    public static void Enter(SceneObject part) => (_part, _isEntering, _hasBegun, _lastPlace) = (part, true, false, null);

    public static void Follow(Selectable used) => _lastPlace = used.Rect.ToWorld(used.Rect.Area.Center);

    public static void NoticeClick() => (_hasBegun, _isEntering) = (true, false);

    /// <summary>Call this when the player uses what is there. It then stays where it is.</summary>
    public static void NoticeUse() => (_start, _isEntering) = (null, false);

    /// <summary>Follows the canvases. True if another one has the keys now.</summary>
    public static bool Settle()
    {
        var cover = Canvas.FindCover();
        var isOther = cover != Cover;
        if (isOther)
        {
            Cover = cover;
            (_lastPlace, _gone, _part, _before, _hasBegun) = (null, null, null, null, false);
        }

        if (Focus.Selected is not { } selected)
        {
            if (isOther)
                GoOnWhereLeft();
        }
        else if (!Focus.Reaches(selected))
        {
            if (selected.GetAbove<Canvas>() is { IsLeaving: false } covered)
                covered.Left = selected;
            GoOnWhereLeft();
        }

        Begin();

        if (Cover != null)
            Cover.Left = Focus.Selected;
        else
            _left = Focus.Selected;
        return isOther;
    }

    public static void Reset()
    {
        (_left, _start, _part, _before, Cover) = (null, null, null, null, null);
        (_lastPlace, _gone, _hasBegun) = (null, null, false);
    }

    private static void GoOnWhereLeft() => Focus.Select(Cover != null ? Cover.Left : _left);

    /// <summary>Selects where keys begin, if nothing is selected or a part of the screen has just opened.</summary>
    private static void Begin()
    {
        var isPartOpen = _part is { ActiveInHierarchy: true };
        if (!isPartOpen)
            (_part, _isEntering) = (null, false);
        if (_isEntering)
            _gone = null;
        else if (Focus.SelectedWidget is not { } selected)
        {
            // What stood there only while the screen was being built was no place where the player was.
            if (!Focus.IsReading || Focus.LastSelected != _start)
                _gone = _lastPlace;
        }
        else if (!MayBeginElsewhere(selected))
            return;

        // If the selected object was hidden with its panel, keys go back to what was selected before the panel opened.
        var isHidden = !isPartOpen && Focus.LastSelected is { ActiveInHierarchy: false };
        var back = isHidden ? Focus.Usable(_before) : null;
        if ((back ?? Find()) is not { } start)
            return;

        if (isHidden || _isEntering)
            _before = Focus.LastSelected;
        (_hasBegun, _isEntering) = (true, false);
        _start = back == null ? start.Object : null;
        Focus.Select(start.Object);
    }

    /// <summary>
    /// True while the player hasn't seen yet where keys have begun by themselves, and the start may only now be there, or the main button where
    /// something has gone.
    /// </summary>
    private static bool MayBeginElsewhere(Selectable selected) =>
        Focus.IsReading && Focus.IsByKeys && selected.Object == _start && selected is not TextField
        && (_gone == null || selected.KeyReach == KeyReach.Full && Neighbours.FindMain() != null);

    /// <summary>
    /// For players with the mouse only the widget that is marked as first is highlighted, and only once. Who types an answer writes on, and
    /// who has filled it with the keys on the screen can hand it in.
    /// </summary>
    private static Selectable? Find()
    {
        if (!Focus.IsByKeys && _hasBegun)
            return null;
        if (Input.Scheme.Value == Input.Keyboard.Scheme && Focus.FindAwaitedText() is { } text)
            return Focus.IsByKeys ? (Focus.Selected != null ? Neighbours.FindMain() : null) ?? text as TextField : null;

        return Neighbours.FindStart(_gone, _gone == null ? _part : null, onlyMarked: !Focus.IsByKeys);
    }
}
