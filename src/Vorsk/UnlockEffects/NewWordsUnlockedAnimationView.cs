/*
 * StartFeedback launches one pooled element for each word and kanji, all in the same call, and
 * starts a routine that plays the sound while they fly. The elements return to the pool by
 * themselves.
 */
using Tools;
using UITools;

/// <summary>Lets new words and kanji fly from one area to another, with a short burst of sounds.</summary>
public sealed class NewWordsUnlockedAnimationView : WidgetWithContent, IWordUnlockFeedback
{
    public const float AudioDelay = 0.15f;
    public const float AudioInitDelay = 1;
    public const int AudioMaxSound = 4;

    [Authored] private GameSound? _sound;
    [Authored] private RectTransform _startArea = null!;
    [Authored] private RectTransform _endArea = null!;

    public void StartFeedback(List<DictionaryEntry> wordList, List<char> kanjiList)
    {
        // Ends the burst of an earlier call before a new one starts; elements in flight go on,
        // since tweens move them.
        StopRoutines();
        foreach (var word in wordList)
            Launch(word.Word.Word, isKanji: false);
        foreach (var kanji in kanjiList)
            Launch(kanji.ToString(), isKanji: true);
        // Two words and one kanji give 3 sounds, nine elements give 4, and empty lists give none.
        StartRoutine(EmitSounds(Math.Min(wordList.Count + kanjiList.Count, AudioMaxSound)));
    }

    public void EmitSound() => this.GetAbove<AudioSource>()!.PlayGameSound(_sound, stopCurrent: true);

    private void Launch(string text, bool isKanji) =>
        this.Get<PrefabBasedPoolHandler>()!.Get().Get<NewWordsUnlockedAnimatedElementView>()!.Show(text, isKanji, _startArea, _endArea);

    private IEnumerator<Wait> EmitSounds(int count)
    {
        yield return Wait.Seconds(AudioInitDelay);
        for (var i = 0; i < count; i++)
        {
            EmitSound();
            yield return Wait.Seconds(AudioDelay);
        }
    }
}
