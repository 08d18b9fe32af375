namespace Engine2D;

/// <summary>What kind of sound a source makes; the player sets a volume for each.</summary>
public enum AudioGroup
{
    Sounds,
    Music,
    Voices,
}

/// <summary>The volumes of the audio groups, and the global audio pause.</summary>
public static class AudioMixer
{
    private const float Silence = -80;

    private static readonly float[] Levels = new float[3];
    private static readonly float[] Gains = [1, 1, 1];
    private static double _pausedFor;
    private static double? _pausedAt;

    static AudioMixer() => Engine.OnReset(Reset);

    /// <summary>While true, all sounds are paused but still count as playing.</summary>
    public static bool IsPaused
    {
        get => _pausedAt != null;
        set
        {
            if (IsPaused == value)
                return;

            _pausedFor = Time.Unscaled - Now;
            _pausedAt = value ? Time.Unscaled : null;
        }
    }

    /// <summary>The audio clock in seconds. It ignores the time scale and stops only during <see cref="IsPaused"/>.</summary>
    internal static double Now => (_pausedAt ?? Time.Unscaled) - _pausedFor;

    /// <summary>Decibels from -80, which is silence, to 0, the full volume.</summary>
    public static float Level(AudioGroup group) => Levels[(int)group];

    public static void SetLevel(AudioGroup group, float decibels)
    {
        Levels[(int)group] = Math.Clamp(decibels, Silence, 0);
        Gains[(int)group] = MathF.Pow(10, Levels[(int)group] / 20);
    }

    /// <summary>False while the group is silent for the player: without volume or without a sound device.</summary>
    public static bool IsHeard(AudioGroup group) => Level(group) > Silence && !AudioDevice.IsMissing;

    /// <summary>The factor by which a group's level changes the volume of its sources.</summary>
    internal static float Gain(AudioGroup group) => Gains[(int)group];

    private static void Reset()
    {
        Array.Clear(Levels);
        Array.Fill(Gains, 1);
        (_pausedFor, _pausedAt) = (0, null);
    }
}
