using Tools;
using UITools;

/// <summary>Moves the block of its button to the other side.</summary>
public sealed class AnswerByBlockElementMoveButton : BasicButton
{
    private AnswerByBlockElementDataContainer _data = null!;

    public override void ClickAction() => _data.MoveBlock();

    protected override void OnCreated() => _data = this.Get<AnswerByBlockElementDataContainer>()!;
}

/// <summary>Speaks the word of its button. It stands before <see cref="AnswerByBlockElementMoveButton"/>, which takes the word away.</summary>
public sealed class AnswerByBlockElementAudioButton : BasicButton
{
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;

    private AnswerByBlockElementDataContainer _data = null!;
    private AudioSource _source = null!;

    public override void ClickAction()
    {
        if (GameOptions.Instance.AudioWithSentenceByBlocks.Value && _data.Block.Value?.GetJapaneseWord(_dictionaries, useCache: true) is { } word)
            _source.PlayIfPossible(word.Audio, 1, stopCurrent: true);
    }

    protected override void OnCreated()
    {
        _data = this.Get<AnswerByBlockElementDataContainer>()!;
        _source = this.GetAbove<AudioSource>()!;
    }
}

/// <summary>Speaks the whole sentence.</summary>
public sealed class AnswerByBlockResultSentenceAudioButton : BasicButton
{
    private ISentenceAudio? _data;
    private AudioSource _source = null!;

    public override void ClickAction() => _source.PlayIfPossible(_data?.SentenceAudio, 1, stopCurrent: true);

    protected override void OnCreated()
    {
        _data = this.GetAbove<ISentenceAudio>();
        _source = this.GetAbove<AudioSource>()!;
    }
}
