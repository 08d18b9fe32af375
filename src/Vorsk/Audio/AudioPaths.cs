/// <summary>The folders of the voice clips, relative to content/.</summary>
public static class AudioPaths
{
    /// <summary>
    /// Static fields are initialised in textual order, so this must stay above the folders built
    /// from it.
    /// </summary>
    public static readonly char S = Path.DirectorySeparatorChar;

    /// <summary>
    /// Each folder ends with the separator, so a file name can be appended directly.
    /// </summary>
    public static readonly string SoundResourcesFolder = $"Audio{S}";

    public static readonly string WordsFd = $"{SoundResourcesFolder}Words{S}";

    public static readonly string SentencesFd = $"{SoundResourcesFolder}Sentences{S}";

    public static readonly string JapaneseTextsFd = $"{SoundResourcesFolder}JapaneseTexts{S}";

    public static readonly string NPCNameFd = $"{SoundResourcesFolder}NPCs{S}";
}
