using Tools;

namespace Japanese;

/// <summary>Plays kana audio. There is one clip for each romaji in its main spelling.</summary>
public static class KanaAudioUtils
{
    private const double SecondsForOneKana = 0.4;

    private static readonly char S = Path.DirectorySeparatorChar;
    private static readonly string KanaFd = $"Audio{S}Kana{S}";

    /// <summary>The clip path of a romaji in any accepted spelling. Kana that sound alike share a clip: ji uses di, zu uses du.</summary>
    public static string GetRomanjiAudioPath(string romanji)
    {
        foreach (var (main, alternative) in JapaneseConstants.AlternativeRomanjiDictionary)
            if (alternative == romanji)
                return KanaFd + main;

        return KanaFd + romanji;
    }

    public static string GetKanaAudioPath(Kana kanaData) => GetRomanjiAudioPath(kanaData.GetRomanji());

    public static void PlayKanaSound(Kana kana, AudioSource source)
    {
        if (!kana.IsEmpty())
            SoundCacheHandler.Instance.PlaySound(GetKanaAudioPath(kana), source);
    }

    public static void PlayRomanjiSound(string romanji, AudioSource source) =>
        SoundCacheHandler.Instance.PlaySound(GetRomanjiAudioPath(romanji), source);

    /// <summary>Plays a typed kana, as a digraph if it forms one with the previous character. Pass '\0' if there is no previous character.</summary>
    public static void PlayKanaSound(char kanaChar, char previousChar, AudioSource source) =>
        PlayKanaSound(new Kana(IsDigraph(previousChar, kanaChar) ? $"{previousChar}{kanaChar}" : kanaChar.ToString()), source);

    /// <summary>Plays a text kana by kana.</summary>
    public static IEnumerator<Wait> EmitKanaSoundFromStringRoutine(string str, AudioSource source)
    {
        for (var i = 0; i < str.Length; i++)
        {
            if (i + 1 < str.Length && IsDigraph(str[i], str[i + 1]))
                continue;

            PlayKanaSound(str[i], i > 0 ? str[i - 1] : '\0', source);
            yield return Wait.Seconds(SecondsForOneKana);
        }
    }

    private static bool IsDigraph(char kana, char small) =>
        small.IsSmallKana() && JapaneseConstants.TryGetSpokenKana([kana, small], out _);
}
