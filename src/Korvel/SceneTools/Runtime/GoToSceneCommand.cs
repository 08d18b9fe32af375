/*
 * Lets a console user jump to a scene of the game's scene list by typing its tag. The tag is
 * looked up in that list, then stored in the save data, and the scene is loaded behind the loading
 * screen in place of the open ones.
 */
using DevConsole;

namespace SceneTools;

/// <summary>Goes to a scene by its tag.</summary>
public sealed class GoToSceneCommand : CatalogCommand<SceneReferenceHolder>
{
    [Authored] private GameSceneList _sceneList = null!;
    [Authored] private SceneTagSaveData _saveData = null!;

    public override string Help => $"""
        Go to a specific scene.
        Ex: {CommandWord} myScene
        To check the list of scenes type: {CommandWord} {ListArg}.
        """;

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("scenes", _sceneList.Value.Select(static scene => scene.Tag));

    protected override SceneReferenceHolder? Find(string key) => _sceneList.GetScene(key);

    /// <summary>
    /// A busy loader would drop the request, yet Apply would already have saved the new tag.
    /// </summary>
    protected override bool IsPossible(string[] args) => !SceneLoader.Instance.IsBusy;

    protected override void Apply(SceneReferenceHolder element, string[] args)
    {
        _saveData.UpdateSceneTag(element.Tag, save: true);
        SceneLoader.Instance.LoadScene(
            element.Path, SceneLoader.LoadingType.LoadingScreen, LoadSceneMode.Single, transitionIn: true, transitionOut: true, preventBeginFadeEffect: false);
    }
}
