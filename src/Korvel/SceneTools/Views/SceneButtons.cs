using UITools;

namespace SceneTools;

/// <summary>Loads the scene of the <see cref="ISceneLoader"/> on its object.</summary>
public sealed class GoToSceneButton : BasicButton
{
    public override void ClickAction() => this.Get<ISceneLoader>()!.LoadScene();
}

public sealed class UnloadAdditionalSceneButton : BasicButton
{
    public override void ClickAction() =>
        AdditionalSceneLoader.Instance.UnloadCurrentAdditionalScene(transitionIn: false, transitionOut: false).Subscribe();
}
