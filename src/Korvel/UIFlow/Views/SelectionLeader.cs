namespace UIFlow;

/// <summary>
/// Moves the focus into the containing screen when that opens, and back when it closes. The widget that is marked as first comes first;
/// for players who use the mouse, no other one is selected.
/// </summary>
public sealed class SelectionLeader : Component
{
    private SceneObject? _before;
    private bool _isOpen;

    protected override void OnCreated() => this.GetAbove<UIScreenDisplayer>()!.Screen.IsInStack.Subscribe(Lead).AddTo(this);

    /// <summary>Runs before the screen's widgets are enabled, of which one may take the focus by itself.</summary>
    protected override void OnEnabled() => Remember();

    private void Lead(bool isOpen)
    {
        if (isOpen)
        {
            Remember();
            After.Frames(1).Where(_ => !HasFocus()).Subscribe(_ => SelectFirst()).AddTo(this);
            return;
        }

        if (HasFocus() || Focus.Selected == null)
            Focus.Select(_before.Exists() ? _before : null);
        _isOpen = false;
    }

    private void Remember()
    {
        if (!_isOpen)
            (_isOpen, _before) = (true, Focus.Selected);
    }

    private bool HasFocus() => Focus.Selected?.IsWithin(Object) == true;

    private void SelectFirst()
    {
        var widgets = Object.GetAllBelow<Selectable>().FindAll(static widget => widget is { IsInteractable: true, KeyReach: not (KeyReach.None or KeyReach.NotFirst) });
        var first = widgets.Find(static widget => widget.KeyReach == KeyReach.First) ?? (Focus.IsByKeys ? widgets.FirstOrDefault() : null);
        Focus.Select(first?.Object);
    }
}
