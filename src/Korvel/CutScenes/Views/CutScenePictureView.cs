/*
 * Shows the cut-scene's picture, and disables the image while there is no cut-scene or picture.
 */
namespace CutScenes.Views;

public sealed class CutScenePictureView : Component
{
    protected override void OnStarted()
    {
        var image = this.Get<Image>()!;
        this.GetAbove<CutSceneDataContainer>()!.CutScene.Subscribe(cutScene => image.Enabled = (image.Sprite = cutScene?.Picture) != null).AddTo(this);
    }
}
