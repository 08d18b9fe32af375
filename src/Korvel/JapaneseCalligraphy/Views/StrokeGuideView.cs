namespace JapaneseCalligraphy;

/// <summary>Shows the whole character faintly in the diagram on its object, as a guide for tracing.</summary>
public sealed class StrokeGuideView : Component
{
    protected override void OnEnabled()
    {
        var diagram = this.Get<StrokeDiagram>()!;
        this.ListenStrokes().Subscribe(characters => diagram.Show(characters, current: -1)).AddToEnabled(this);
        JapaneseCharacterDrawer.Instance.HideObservable.Subscribe(_ => diagram.Enabled = false).AddToEnabled(this);
        JapaneseCharacterDrawer.Instance.AnimateObservable.Where(static run => run.Index == 0).Subscribe(_ => diagram.Enabled = true).AddToEnabled(this);
        diagram.Enabled = true;
    }
}
