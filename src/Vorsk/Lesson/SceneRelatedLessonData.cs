using SceneTools;
using Tools;

/// <summary>A lesson that is played in a scene of its own.</summary>
public sealed class SceneRelatedLessonData : LessonData
{
    [Authored] private string _key = null!;
    [Authored] private SceneReferenceHolder _scene = null!;
    [Authored] private GameText _description = new();

    public override string Key => _key;

    public override string Description => _description;

    public SceneReferenceHolder Scene => _scene;
}
