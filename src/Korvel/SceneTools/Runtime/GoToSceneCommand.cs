using DevConsole;

namespace SceneTools;

/// <summary>Goes to a scene by its tag.</summary>
public sealed class GoToSceneCommand : ConsoleCommand
{
    private const string ListArg = "-list";

    [Authored] private GameSceneList _sceneList = null!;
    [Authored] private SceneTagSaveData _saveData = null!;

    public override string Help => $"""
        Go to a specific scene.
        Ex: {CommandWord} myScene
        To check the list of scenes type: {CommandWord} {ListArg}.
        """;

    public override int Process(string[] args)
    {
        if (args.Length == 0)
            return ErrorCodes.MissingArgument;

        if (args[0] == ListArg)
            return WriteList("scenes", _sceneList.Value.Select(static scene => scene.Tag));
        if (_sceneList.GetPath(args[0]) is not { } path)
            return ErrorCodes.WrongArgument;
        if (SceneLoader.Instance.IsBusy)
            return ErrorCodes.Error;

        _saveData.UpdateSceneTag(args[0], save: true);
        SceneLoader.Instance.LoadScene(
            path, SceneLoader.LoadingType.LoadingScreen, LoadSceneMode.Single, transitionIn: true, transitionOut: true, preventBeginFadeEffect: false);
        return ErrorCodes.OK;
    }
}
