namespace UIFlow;

/// <summary>
/// The open screens, the last on top. Only the topmost of each layer is visible. Invalid operations, like closing a screen that
/// is not open, do nothing.
/// </summary>
public sealed class UIScreenStack : DataAsset
{
    private readonly ReactiveList<UIScreen> _stack = new();

    /// <summary>A screen that was opened again while covered appears more than once.</summary>
    public ReadOnlyReactiveList<UIScreen> Stack => _stack;

    public int Count => _stack.Count;

    public bool IsEmpty() => Count == 0;

    public UIScreen? GetLast() => IsEmpty() ? null : _stack[^1];

    public bool Contains(UIScreen screen) => _stack.Contains(screen);

    public UIScreen? GetLastScreenOfLayer(UIScreenLayer layer)
    {
        for (var i = Count - 1; i >= 0; i--)
            if (_stack[i].Layer == layer)
                return _stack[i];

        return null;
    }

    public bool HasAnyScreenOfType(UIScreenLayer layer) => GetLastScreenOfLayer(layer) != null;

    public bool HasAnyScreenOfTypes(IEnumerable<UIScreenLayer> layers) => layers.Any(HasAnyScreenOfType);

    /// <summary>The highest index of the screen; -1 if it is not open.</summary>
    public int GetLastIndexOf(UIScreen screen)
    {
        var index = Count - 1;
        while (index >= 0 && _stack[index] != screen)
            index--;
        return index;
    }

    public bool RemoveLast(UIScreen screen)
    {
        var index = GetLastIndexOf(screen);
        if (index < 0)
            return false;

        _stack.RemoveAt(index);
        return true;
    }

    public void Open(UIScreen screen) => AddScreenToStack(screen);

    /// <summary>Puts the screen on top, unless it is the topmost of its layer already.</summary>
    public void AddScreenToStack(UIScreen screen)
    {
        var covered = GetLastScreenOfLayer(screen.Layer);
        if (covered != screen)
            _stack.Add(screen);

        screen.SetIsInStack(true);
        screen.SetIsVisible(true);
        if (covered != screen)
            covered?.SetIsVisible(false);
    }

    /// <summary>Opens the screen in place of the top one, when that is of the same layer.</summary>
    public void OpenWithReplace(UIScreen screen)
    {
        var last = GetLast();
        if (last == screen && screen.IsVisible.Value)
            return;

        if (last?.Layer == screen.Layer)
            CloseLast(isReplace: true, isBack: false);
        AddScreenToStack(screen);
    }

    /// <summary>Closes the screen and everything above it.</summary>
    public bool Close(UIScreen screen) => Close(GetLastIndexOf(screen), isReplace: false, isBack: false);

    /// <summary>
    /// Closes the screen at <paramref name="index"/> and all above it. A parent screen closes with its last child, unless that is
    /// being replaced. With <paramref name="isBack"/>, closing stops at a screen that has <see cref="UIScreen.DontCloseOnBack"/>.
    /// </summary>
    public bool Close(int index, bool isReplace, bool isBack)
    {
        if (index < 0 || index >= Count)
            return false;

        foreach (var screen in _stack.Skip(index).Reverse().ToArray())
        {
            if (isBack && screen.DontCloseOnBack)
                return true;

            RemoveScreenFromStack(screen);
        }

        if (!isReplace && index > 0 && index <= Count && _stack[index - 1] is UIScreenParent parent && parent.AreAllChildrenClosed())
            Close(parent);
        return true;
    }

    public bool CloseLast(bool isReplace, bool isBack) => Close(Count - 1, isReplace, isBack);

    public bool CloseAll() => Close(0, isReplace: false, isBack: false);

    /// <summary>Closes everything above the screen.</summary>
    public void CloseUntil(UIScreen screen)
    {
        var index = GetLastIndexOf(screen);
        if (index >= 0 && index < Count - 1)
            Close(_stack[index + 1]);
    }

    /// <summary>Closes the screen and leaves those above it open.</summary>
    public void RemoveScreenFromStack(UIScreen screen)
    {
        if (!RemoveLast(screen))
            return;

        if (!Contains(screen))
            screen.SetIsInStack(false);
        screen.SetIsVisible(false);
        GetLastScreenOfLayer(screen.Layer)?.SetIsVisible(true);
    }
}
