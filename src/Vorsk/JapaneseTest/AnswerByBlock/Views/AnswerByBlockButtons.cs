using Audio;
using InputSystemTools;
using Tools;
using UITools;

/// <summary>Moves its block between the tray and the line.</summary>
public sealed class AnswerByBlockElementMoveButton : BasicButton
{
    private AnswerByBlockElementDataContainer _data = null!;

    public override void ClickAction() => _data.MoveBlock();

    protected override void OnCreated() => _data = this.Get<AnswerByBlockElementDataContainer>()!;
}

/// <summary>Lets a key take the last placed block of the line back, as a click on it does.</summary>
public sealed class AnswerByBlockTakeBackKey : ActionMapper
{
    [Authored] private InputAction _action = null!;

    public override InputAction ActionRef => _action;

    protected override bool OnPerformed()
    {
        var last = this.GetAllBelow<AnswerByBlockElementDataContainer>().FindLast(static slot => slot.Block.Value is { IsFixed: false });
        if (last?.Get<Button>() is not { } button || !button.IsClickableAndInteractable())
            return false;

        button.Click();
        return true;
    }
}

/// <summary>
/// Plays the word of its block, unless something else is being spoken. It must precede <see cref="AnswerByBlockElementMoveButton"/> on
/// the object, which removes the block.
/// </summary>
public sealed class AnswerByBlockElementAudioButton : BasicButton
{
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;

    private AnswerByBlockElementDataContainer _data = null!;
    private AudioSource _source = null!;

    public override void ClickAction()
    {
        if (AudioEvents.Instance.CurrentVoicesRunningCount > 0 && !_source.IsPlaying)
            return;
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
