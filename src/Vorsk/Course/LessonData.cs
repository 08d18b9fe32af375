using RPG2D;
using Tools;

/// <summary>A lesson that the player can take. Save slots store its key.</summary>
public abstract class LessonData : DataAsset, IDescription
{
    [Authored] private GameText _title = new();
    [Authored] private NPCData? _npc;
    [Authored] private AudioClip? _music;
    /// <summary>When true, the lesson has pages but no exercises.</summary>
    [Authored] private bool _skipExercices;

    public abstract string Key { get; }

    public abstract string Description { get; }

    public GameText Title => _title;

    /// <summary>The teacher.</summary>
    public NPCData? NPC => _npc;

    public AudioClip? Music => _music;

    public bool SkipExercices => _skipExercices;
}
