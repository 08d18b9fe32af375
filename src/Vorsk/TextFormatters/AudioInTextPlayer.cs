/*
 * Turns a clicked link into a sound. Follow splits the link's id at the colons and passes the
 * category and key to PlayAudio, which plays kana directly and gets the clip for other categories
 * through Find. An unknown category, a missing entry or an entry without audio plays nothing.
 */
using Japanese;
using TextTools;
using Tools;

/// <summary>Plays the clip when a link such as "audio:w:K00014" of its label is clicked.</summary>
public sealed class AudioInTextPlayer : Component
{
    private const string AudioTag = "audio";

    [Authored] private JapaneseWordDictionary _dictionary = null!;
    [Authored] private ExempleSentencesDictionary _exempleSentences = null!;
    [Authored] private GameTextDictionaryVariable _japaneseTexts = null!;
    [Authored] private ConjugatedEntriesDictionaryVariable _adjectives = null!;
    [Authored] private ConjugatedEntriesDictionaryVariable _verbs = null!;

    /// <summary>If empty, the nearest one above.</summary>
    [Authored] private AudioSource _source = null!;

    public void PlayAudio(string category, string key)
    {
        // Kana are built from the key itself and have no case in Find, so they must be handled
        // before the lookup.
        if (category == "kana")
            KanaAudioUtils.PlayKanaSound(new Kana(key), _source);
        else if (Find(category, key)?.Audio is { } clip)
            _source.PlayIfPossible(clip, 1, stopCurrent: true);
    }

    protected override void OnCreated() => _source ??= this.GetAbove<AudioSource>()!;

    protected override void OnStarted() => this.Get<TMPLinkSelector>()!.OnLinkClicked.Subscribe(Follow).AddTo(this);

    private void Follow(TMPLinkClickInfo click)
    {
        // Needs at least three parts and ignores further ones: "audio:w:K00014" gives "w" and
        // "K00014", while "audio:w" or a click without link info does not match.
        if (click.LinkInfo?.Id.Split(':') is [AudioTag, var category, var key, ..])
            PlayAudio(category, key);
    }

    private IAudio? Find(string category, string key) => category switch
    {
        "w" => _dictionary.Get(key),
        "japaneseText" => _japaneseTexts.Get<IGameText>(key),
        "sentence" => _exempleSentences.Get(key),
        "adjective" => _adjectives.Get(key),
        "verb" => _verbs.Get(key),
        _ => null,
    };
}
