namespace UIFlow;

/// <summary>
/// A menu, popup or anything else that opens and closes. Code opens it through this asset, and its
/// <see cref="UIScreenDisplayer"/> reacts.
/// </summary>
public class UIScreen : DataAsset
{
    [Authored] private UIScreenLayer _layer = null!;
    [Authored] private UIScreenStack _stack = null!;
    [Authored] private bool _dontCloseOnBack;

    private readonly ReactiveValue<bool> _isInStack = new();
    private readonly ReactiveValue<bool> _isVisible = new();

    public UIScreenLayer Layer => _layer;

    /// <summary>True if the back action closes neither this screen nor those under it in the stack.</summary>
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

    /// <summary>Closes it and all screens above it in the stack.</summary>
    public void Close() => _stack.Close(this);

    /// <summary>Closes it and leaves the screens above it open.</summary>
    public void CloseAlone() => _stack.RemoveScreenFromStack(this);

    /// <summary>Closes all screens above it in the stack.</summary>
    public void CloseAllScreenUntilMe() => _stack.CloseUntil(this);

    internal void Open(bool replace)
    {
        if (replace)
            OpenWithReplace();
        else
            Open();
    }
}

/// <summary>A screen that only hosts child screens, and closes with the last of them.</summary>
public sealed class UIScreenParent : UIScreen
{
    [Authored] private UIScreen[] _children = [];

    public bool AreAllChildrenClosed() => Array.TrueForAll(_children, static child => !child.IsInStack.Value);
}
