namespace UIFlow;

/// <summary>
/// A menu, popup or anything else that opens and closes. Anyone opens it here; the object that shows it follows.
/// </summary>
public class UIScreen : DataAsset
{
    [Authored] private UIScreenLayer _layer = null!;
    [Authored] private UIScreenStack _stack = null!;
    [Authored] private bool _dontCloseOnBack;

    private readonly ReactiveValue<bool> _isInStack = new();
    private readonly ReactiveValue<bool> _isVisible = new();

    public UIScreenLayer Layer => _layer;

    /// <summary>True to keep it, and all below it, when the player goes back.</summary>
    public bool DontCloseOnBack => _dontCloseOnBack;

    public ReadOnlyReactiveValue<bool> IsInStack => _isInStack;

    /// <summary>True while it is the topmost screen of its layer.</summary>
    public ReadOnlyReactiveValue<bool> IsVisible => _isVisible;

    public void SetIsInStack(bool isInStack) => _isInStack.Value = isInStack;

    public void SetIsVisible(bool isVisible) => _isVisible.Value = isVisible;

    public void Open() => _stack.AddScreenToStack(this);

    /// <summary>Opens it in place of the top screen, when that is of the same layer.</summary>
    public void OpenWithReplace() => _stack.OpenWithReplace(this);

    public void CloseAllThenOpen()
    {
        _stack.CloseAll();
        Open();
    }

    /// <summary>Closes it and everything above it.</summary>
    public void Close() => _stack.Close(this);

    /// <summary>Closes everything above it.</summary>
    public void CloseAllScreenUntilMe() => _stack.CloseUntil(this);

    internal void Open(bool replace)
    {
        if (replace)
            OpenWithReplace();
        else
            Open();
    }
}

/// <summary>A screen that is only there for others: it closes with the last of its children.</summary>
public sealed class UIScreenParent : UIScreen
{
    [Authored] private UIScreen[] _children = [];

    public bool AreAllChildrenClosed() => Array.TrueForAll(_children, static child => !child.IsInStack.Value);
}
