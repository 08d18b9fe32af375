/*
 * Records the container's current cut-scene as seen when clicked; MarkAsSeen skips null and
 * repeated ones.
 */
using UITools;

namespace CutScenes.Views;

public sealed class MarkCutSceneAsSeenButton : BasicButton
{
    [Authored] private CutSceneSavedDataHolder _cutScenes = null!;

    private CutSceneDataContainer _cutSceneData = null!;

    public override void ClickAction() => _cutScenes.MarkAsSeen(_cutSceneData.CutScene.Value);

    protected override void OnCreated() => _cutSceneData = this.GetAbove<CutSceneDataContainer>()!;
}
