using Tools;

namespace Localization;

/// <summary>
/// An interface text in the language of the game, with the voice that says it, if there is one.
/// Its cell is cut out of the row when somebody reads it first, because most texts are never read in a session.
/// </summary>
public sealed class LocalizedEntry(string key, ReadOnlyMemory<char> content) : IGameText
{
    public static readonly char S = Path.DirectorySeparatorChar;
    public static readonly string SoundResourcesFolder = "Audio" + S + "Localized" + S;

    private readonly string _key = key;
    private string? _content;

    /// <summary>Nothing until somebody has looked for the voice.</summary>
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
