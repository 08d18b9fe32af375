/*
 * Components that follow the DictionaryEntry of the nearest container above them and show its
 * text, picture or voice. The text and picture views subscribe in OnStarted, and a null entry
 * clears them, except that the reading view skips it. The button reads the container only when
 * clicked, while the automatic player listens while enabled and waits for the word to settle.
 */
using Audio;
using TextTools;
using Tools;
using UITools;

// Views of the word in the nearest parent container.

public sealed class DictionaryEntryWordTextView : BasicText
{
    [Authored] private bool _withSpeaker;
    [Authored] private bool _withFurigana;

    protected override void OnStarted() => this.ListenAbove<DictionaryEntry>().Subscribe(entry => SetText(GetText(entry))).AddTo(this);

    private string GetText(DictionaryEntry? entry)
    {
        var text = entry?.Word.ToDisplayString(_withFurigana) ?? "";
        // Without a word the text stays empty, with no speaker markup around it.
        return _withSpeaker && entry != null ? text.WithSpeaker(GetColor()) : text;
    }
}

/// <summary>Shows the word's reading, unless it equals the spelling.</summary>
public sealed class DictionaryEntryReadingTextView : BasicText
{
    protected override void OnStarted() => this.ListenAbove<DictionaryEntry>().WhereNotNull().Subscribe(entry =>
    {
        SetText(entry.Reading);
        // Hides the view's own object. The subscription isn't tied to the enabled state, so the
        // next word can show it again.
        Object.SetActive(!entry.Word.IsReadingSameAsWord);
    }).AddTo(this);
}

public sealed class DictionaryEntryMeaningTextView : BasicText
{
    [Authored] private bool _withNotes = true;

    protected override void OnStarted() => this.ListenAbove<DictionaryEntry>()
        .Subscribe(entry => SetText(entry?.GetMeaning(_withNotes, withKeyWords: false, skipOneMoreLineForPronunciationWarning: true) ?? ""))
        .AddTo(this);
}

public sealed class DictionaryEntryImageView : Component
{
    [Authored] private bool _disableObjectIfEmpty;

    /// <summary>An object shown and hidden with the picture, such as its frame.</summary>
    [Authored] private SceneObject? _frame;

    protected override void OnStarted()
    {
        var image = this.Get<Image>()!;
        this.ListenAbove<DictionaryEntry>().Subscribe(entry =>
        {
            // A null word and a word without a picture take the same path: no sprite, image off,
            // frame hidden.
            image.Sprite = entry?.Image;
            image.Enabled = image.Sprite != null;
            _frame?.SetActive(image.Sprite != null);
            if (_disableObjectIfEmpty)
                Object.SetActive(image.Sprite != null);
        }).AddTo(this);
    }
}

public sealed class DictionaryEntryWordAudioButton : BasicButton
{
    private DictionaryEntryDataContainer? _data;
    private AudioSource? _source;

    public override void ClickAction()
    {
        // Looked up on the first click and then kept, so a button moved to another container
        // afterwards still plays from the first.
        _data ??= this.GetAbove<DictionaryEntryDataContainer>()!;
        _source ??= this.GetAbove<AudioSource>()!;
        if (_data.Value is { } entry)
            _source.PlayIfPossible(entry.Audio, 1, stopCurrent: true);
    }
}

/// <summary>Plays the word's voice clip once the word has not changed for the authored number of frames.</summary>
public sealed class DictionaryEntryWordAutoAudioPlayer : Component
{
    /// <summary>
    /// With 10, words arriving at frames 0, 4 and 8 give one call to Speak, for the last, at about
    /// frame 18.
    /// </summary>
    [Authored] private int _throttleFrame;
    [Authored] private bool _onlyIfReadingIsSameAsWord;

    private AudioSource _source = null!;

    public bool IsPlayingAudio => _source.IsPlaying;

    protected override void OnCreated() => _source = this.GetAbove<VoiceAudioSourceHandler>()!.GetAudioSource();

    protected override void OnEnabled() =>
        this.ListenAbove<DictionaryEntry>().QuietFrames(_throttleFrame).Subscribe(Speak).AddToEnabled(this);

    /// <summary>
    /// A null or filtered-out word stops the source, so that the previous word's voice doesn't run
    /// on under the new one.
    /// </summary>
    private void Speak(DictionaryEntry? entry)
    {
        if (entry != null && (!_onlyIfReadingIsSameAsWord || entry.Word.IsReadingSameAsWord))
            _source.PlayIfPossible(entry.Audio, 1, stopCurrent: true);
        else
            _source.Stop();
    }
}
