/*
 * Plays the music of the cut-scene held on the same object, passing null while there is none.
 */
using Audio;

namespace CutScenes.Views;

public sealed class CutSceneMusicPlayer : Component
{
    protected override void OnStarted() => this.Get<CutSceneDataContainer>()!.CutScene
        .Subscribe(static cutScene => GameMusicPlayer.Instance?.PlayMusic(cutScene?.Music, forceAddToStack: false))
        .AddTo(this);
}
