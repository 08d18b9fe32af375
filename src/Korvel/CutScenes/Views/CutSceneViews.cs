/*
 * Connects the shared cut-scene scene to its current data. The views subscribe to the container's
 * reactive value when they start, so they react whenever the cut-scene is found and need no order
 * among themselves. The button instead reads the value at the moment of the click.
 */
using Audio;
using SceneTools;
using TextTools;
using Tools;
using UITools;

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
        // Reads the current value on each change, since the cut-scene may not have been known when
        // this was subscribed.
        LanguageOptions.Instance.OnLanguageChanged.Subscribe(_ => Type(data.CutScene.Value)).AddTo(this);
    }

    private void Show(CutSceneData? cutScene)
    {
        Type(cutScene);
        // Without a cut-scene the teleporter keeps the target it has.
        if (cutScene != null)
            _sceneTeleporter.OverrideScene(cutScene.NextScene, cutScene.SpawnPointValue);
    }

    private void Type(CutSceneData? cutScene)
    {
        if (cutScene != null)
            _typer.Type(cutScene.Text);
    }
}

public sealed class CutScenePictureView : Component
{
    protected override void OnStarted()
    {
        var image = this.Get<Image>()!;
        // The inner assignment sets the sprite and its result decides whether the image is
        // enabled, so a missing picture leaves no blank image.
        this.GetAbove<CutSceneDataContainer>()!.CutScene.Subscribe(cutScene => image.Enabled = (image.Sprite = cutScene?.Picture) != null).AddTo(this);
    }
}

public sealed class CutSceneMusicPlayer : Component
{
    protected override void OnStarted() => this.Get<CutSceneDataContainer>()!.CutScene
        .Subscribe(static cutScene => GameMusicPlayer.Instance?.PlayMusic(cutScene?.Music, forceAddToStack: false))
        .AddTo(this);
}

/// <summary>Preloads the next scene while the player reads the text.</summary>
public sealed class CutSceneNextScenePreloader : Component
{
    /// <summary>
    /// The null filter must come before Take(1); otherwise an initial null would use up the only
    /// element and nothing would be preloaded.
    /// </summary>
    protected override void OnStarted() => this.GetAbove<CutSceneDataContainer>()!.CutScene
        .Where(static cutScene => cutScene != null)
        .Take(1)
        .Subscribe(static cutScene => SceneLoader.Instance?.PreloadScene(cutScene!.NextScenePath))
        .AddTo(this);
}

public sealed class MarkCutSceneAsSeenButton : BasicButton
{
    [Authored] private CutSceneSavedDataHolder _cutScenes = null!;

    private CutSceneDataContainer _cutSceneData = null!;

    /// <summary>
    /// Harmless before a cut-scene is found, because MarkAsSeen ignores null.
    /// </summary>
    public override void ClickAction() => _cutScenes.MarkAsSeen(_cutSceneData.CutScene.Value);

    protected override void OnCreated() => _cutSceneData = this.GetAbove<CutSceneDataContainer>()!;
}
