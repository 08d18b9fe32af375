using Tools;

/// <summary>A lesson that the player can take. Its key is what save slots remember.</summary>
public abstract class LessonData : DataAsset, IDescription
{
    [Authored] private GameText _title = new();
    [Authored] private AudioClip? _music;
    /// <summary>The lesson has only its pages.</summary>
    [Authored] private bool _skipExercices;

    public abstract string Key { get; }

    public abstract string Description { get; }

    public GameText Title => _title;

    public AudioClip? Music => _music;

    public bool SkipExercices => _skipExercices;
}
