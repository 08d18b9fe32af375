/*
 * Each drop is checked for the note of the dragged card; if that note shows the secret word, the
 * secret is unlocked and saved, with sound and particles. A drop that carries no note, or another
 * word, has no effect here.
 */
using Secrets;
using Tools;
using UITools;

namespace VelmiraKanji;

/// <summary>A hidden drop target: any note of 好き unlocks its secret, even an intruder.</summary>
public sealed class SukiNoteDropHandler : Component, IDrop
{
    private const string SecretKey = "K00111";

    [Authored] private SecretData _secret = null!;
    [Authored] private GameSound? _sound;
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;
    [Authored] private JapaneseWordDictionary _japaneseDictionary = null!;
    [Authored] private UIParticlesStarter _particle = null!;

    public void OnDrop(PointerEvent pointer)
    {
        if (pointer.Dragged?.GetAbove<ModelContainer>()?.GetValue<IKanjiNote>() is { } note && ShowsSecretWord(note))
            Trigger();
    }

    public void Trigger()
    {
        _secretSavedData.UnlockSecret(_secret, save: true);
        this.Get<AudioSource>()!.PlayGameSound(_sound, stopCurrent: true);
        _particle.Play(delay: 0);
    }

    /// <summary>
    /// The key decides for ordinary notes, and for a stack through its lowest note. An intruder has
    /// the garbage key instead, so what it shows is compared with the same aspect of the dictionary
    /// entry.
    /// </summary>
    private bool ShowsSecretWord(IKanjiNote note) => note.Key == SecretKey || (note.IsIntruder() && _japaneseDictionary.Get(SecretKey) is { } word && note switch
    {
        ImageKanjiNote picture => picture.Image == word.Image,
        WordKanjiNote written => written.Text == word.Word.Word,
        ReadingKanjiNote reading => reading.Text == word.Reading,
        MeaningKanjiNote meaning => meaning.Text == word.Meaning,
        _ => false,
    });
}
