using CutScenes;
using UITools;

/// <summary>Shows its content during the first cut-scene only.</summary>
public sealed class SkipDemoButtonInCutSceneDisplayView : WidgetWithContent
{
    [Authored] private CutSceneData _firstCutScene = null!;

    protected override void OnCreated() =>
        this.GetAbove<CutSceneDataContainer>()!.CutScene.Subscribe(cutScene => Show(cutScene == _firstCutScene)).AddTo(this);
}
