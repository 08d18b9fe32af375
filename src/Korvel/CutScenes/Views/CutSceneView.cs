/*
 * Follows the cut-scene of the container above it. Each one that isn't null has its text typed and
 * its next scene and spawn point handed to the teleporter. A language change types the current
 * text again but leaves the exit alone.
 */
using SceneTools;
using TextTools;
using Tools;

namespace CutScenes.Views;

/// <summary>Types the cut-scene's text and points the exit at the next scene.</summary>
public sealed class CutSceneView : Component
{
    [Authored] private TextTyper _typer = null!;
    [Authored] private SceneTeleporter _sceneTeleporter = null!;

    protected override void OnStarted()
    {
        var data = this.GetAbove<CutSceneDataContainer>()!;
        data.CutScene.Subscribe(Show).AddTo(this);
        LanguageOptions.Instance.OnLanguageChanged.Subscribe(_ => Type(data.CutScene.Value)).AddTo(this);
    }

    private void Show(CutSceneData? cutScene)
    {
        Type(cutScene);
        if (cutScene != null)
            _sceneTeleporter.OverrideScene(cutScene.NextScene, cutScene.SpawnPointValue);
    }

    private void Type(CutSceneData? cutScene)
    {
        // Null can arrive before the container has found its cut-scene; nothing is typed then.
        if (cutScene != null)
            _typer.Type(cutScene.Text);
    }
}
