namespace UIFlow;

/// <summary>
/// Moves the focus into the containing screen when that opens, and back when it closes. The widget that is marked as first comes first;
/// for players who use the mouse, no other one is selected.
/// </summary>
public sealed class SelectionLeader : Component
{
    private SceneObject? _before;

    protected override void OnCreated() => this.GetAbove<UIScreenDisplayer>()!.Screen.IsInStack.Subscribe(Lead).AddTo(this);

    private void Lead(bool isOpen)
    {
        if (isOpen)
        {
            _before = HasFocus() ? null : Focus.Selected;
            After.Frames(1).Where(_ => !HasFocus()).Subscribe(_ => SelectFirst()).AddTo(this);
        }
        else if (HasFocus() || Focus.Selected == null)
            Focus.Select(_before.Exists() ? _before : null);
    }

    private bool HasFocus() => Focus.Selected?.IsWithin(Object) == true;

    private void SelectFirst()
    {
        var widgets = Object.GetAllBelow<Selectable>().FindAll(static widget => widget is { IsInteractable: true, KeyReach: not (KeyReach.None or KeyReach.NotFirst) });
        var first = widgets.Find(static widget => widget.KeyReach == KeyReach.First) ?? (Focus.IsByKeys ? widgets.FirstOrDefault() : null);
        Focus.Select(first?.Object);
    }
}
