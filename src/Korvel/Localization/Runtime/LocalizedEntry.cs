using Tools;

namespace Localization;

/// <summary>
/// A localised interface text, with its voice clip if it has one. The cell is extracted from its row on first access, because most
/// texts are never read in a run.
/// </summary>
public sealed class LocalizedEntry(string key, ReadOnlyMemory<char> content) : IGameText
{
    public static readonly char S = Path.DirectorySeparatorChar;
    public static readonly string SoundResourcesFolder = "Audio" + S + "Localized" + S;

    private readonly string _key = key;
    private string? _content;

    /// <summary>Null until the voice clip has been looked up.</summary>
    private bool? _hasAudio;

    public bool HasAudio() => _hasAudio ?? Audio != null;

    public string GetText() => _content ??= content.ToString();

    public AudioClip? Audio
    {
        get
        {
            if (_hasAudio == false)
                return null;

            var clip = Assets.Find<AudioClip>(SoundResourcesFolder + _key.Replace('/', '_'));
            _hasAudio = clip != null;
            return clip;
        }
    }

    public string Key => _key;
}
