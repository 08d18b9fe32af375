using Tools;

namespace Tools2D;

/// <summary>A kind of ground, such as grass or wood, with the sound of a step on it.</summary>
public sealed class GroundData : DataAsset
{
    [Authored] private GameSound _sound = null!;

    public AudioClip StepSound => _sound.Value;

    public float StepVolume => _sound.Volume;
}

/// <summary>An area of the scene that is ground of one kind.</summary>
public sealed class GroundDataContainer : ScriptableDataContainer<GroundData>;
