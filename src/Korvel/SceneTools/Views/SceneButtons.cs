using UITools;

namespace SceneTools;

/// <summary>Leaves for the scene that the loader beside it names.</summary>
public sealed class GoToSceneButton : BasicButton
{
    public override void ClickAction() => this.Get<ISceneLoader>()!.LoadScene();
}

public sealed class UnloadAdditionalSceneButton : BasicButton
{
    public override void ClickAction() =>
        AdditionalSceneLoader.Instance.UnloadCurrentAdditionalScene(transitionIn: false, transitionOut: false).Subscribe();
}
