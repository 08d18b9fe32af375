/*
 * Takes its word from the sprite of the renderer above it and can be used only once the save data
 * knows that word. OnCreated caches the components and finds the key; OnStarted needs both to set
 * the collider and to listen for the word's unlocking.
 */
using Dialogue;
using RPG2D;
using Tools;

/// <summary>An object that shows its Japanese name on interaction, once the player has learnt the word.</summary>
public sealed class VocabularyInteractable : BaseInteractable
{
    [Authored] private SpriteVocabularyListData _spriteVocabularyList = null!;
    [Authored] private WordsSavedDataHolder _saveWordData = null!;
    [Authored] private GameTextDictionaryVariable _wordDictionary = null!;
    /// <summary>What is said instead of the word.</summary>
    [Authored] private GameText? _overrideText;

    private SpriteRenderer? _renderer;
    private BoxCollider _collider = null!;
    private string _key = "";

    public override Sprite? Image => _renderer?.Sprite;

    public override Color Color => DB16ColorPalette.Indigo;

    /// <summary>
    /// The key reflects the sprite at the time of the call. A missing renderer or a sprite without
    /// a word gives an empty key.
    /// </summary>
    public void InitKey() => _key = _spriteVocabularyList.GetWordKey(_renderer?.Sprite);

    public bool ShouldBeEnable() => _saveWordData.IsDiscovered(_key);

    public void EnableInteraction(bool enable) => _collider.Enabled = enable;

    /// <summary>
    /// An override whose key is empty counts as none, so the word is shown.
    /// </summary>
    public GameText GetText() => _overrideText is { Key.Length: > 0 } text ? text : new GameText(_key, _wordDictionary);

    public override Observable<Unit> InteractionAction(Interactor interactor) => DialogueManager.Instance.DisplayTextInfoObservable(GetText());

    protected override void OnCreated()
    {
        _renderer = this.GetAbove<SpriteRenderer>();
        _collider = this.Get<BoxCollider>()!;
        InitKey();
    }

    protected override void OnStarted()
    {
        EnableInteraction(ShouldBeEnable());
        // The event carries the keys of other words too, hence the filter. It lets a word learnt
        // now open the collider at once.
        _saveWordData.OnWordUnlocked.Where(key => key == _key).OncePerFrame().Subscribe(_ => EnableInteraction(true)).AddTo(this);
    }
}
