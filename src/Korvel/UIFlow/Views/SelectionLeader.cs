namespace UIFlow;

/// <summary>
/// Moves the focus to its first child widget when the containing screen opens, and restores the previous focus when it closes. For
/// players who use the mouse it only does so where one choice comes first, as in a popup.
/// </summary>
public sealed class SelectionLeader : Component
{
    private SceneObject? _before;

    protected override void OnCreated() => this.GetAbove<UIScreenDisplayer>()!.Screen.IsInStack.Subscribe(Lead).AddTo(this);

    private void Lead(bool isOpen)
    {
        if (isOpen)
        {
            _before = Focus.Selected;
            After.Frames(1).Subscribe(_ => SelectFirst()).AddTo(this);
        }
        else if (Focus.IsByKeys && _before.Exists())
            Focus.Select(_before);
    }

    private void SelectFirst()
    {
        var widgets = Object.GetAllBelow<Selectable>().FindAll(static widget => widget is { IsInteractable: true, KeyReach: KeyReach.Full or KeyReach.First });
        if ((widgets.Find(static widget => widget.KeyReach == KeyReach.First) ?? (Focus.IsByKeys ? widgets.FirstOrDefault() : null)) is { } first)
            Focus.Select(first.Object);
    }
}
