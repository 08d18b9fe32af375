using SceneTools;

namespace CutScenes.Views;

/// <summary>Preloads the next scene while the player reads the text.</summary>
public sealed class CutSceneNextScenePreloader : Component
{
    protected override void OnStarted() => this.GetAbove<CutSceneDataContainer>()!.CutScene
        .Where(static cutScene => cutScene != null)
        .Take(1)
        .Subscribe(static cutScene => SceneLoader.Instance?.PreloadScene(cutScene!.NextScenePath))
        .AddTo(this);
}
