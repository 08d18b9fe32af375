/*
 * Turns the state of a block button into its look and its clickability. The views subscribe when
 * they start, to the slot's data container, to the AnswerByBlocksDataContainer above it, or to
 * both, and only react from then on; none of them moves a block. Visibility, text, interactability
 * and colours are separate components. Three of them write to the GameColorApplier on their
 * object, so where they share one, the last writer decides the colour. OnInitDone brings buttons
 * back to their starting look for a new exercise, and OnAllBlocksMovedToResult locks and colours
 * them.
 */
using TextTools;
using Tools;
using UITools;

// Views of a block button. They read the AnswerByBlockElementDataContainer on their object or a parent.

/// <summary>Hides the button when it has no slot.</summary>
public sealed class AnswerByBlockElementDisplayerView : WidgetWithContent
{
    protected override void OnStarted() => this.GetAbove<AnswerByBlockElementDataContainer>()!.IsActive.Subscribe(Show).AddTo(this);
}

/// <summary>
/// Rewrites its text each time the slot announces a block. An emptied slot announces null, which
/// clears the word that stood there.
/// </summary>
public sealed class AnswerByBlockElementTextView : BasicText
{
    [Authored] private TextFormatter? _textFormater;
    [Authored] private bool _withColor = true;
    [Authored] private bool _withFurigana;
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;

    protected override void OnStarted() => this.GetAbove<AnswerByBlockElementDataContainer>()!.Block
        .Subscribe(block => SetText(block == null ? "" : GetText(block)))
        .AddTo(this);

    private string GetText(JapaneseSentenceBlock block)
    {
        var text = block.ToDisplayString(_dictionaries, _withFurigana, highlightedWord: null, withLink: true, _withColor);
        // Without an authored formatter the conditional call gives null, and the unformatted text
        // is used.
        return _textFormater?.ProcessString(text) ?? text;
    }
}

/// <summary>
/// Keeps the button interactable while its block is on the button's side, until the line is full. Keys pass over fixed blocks, which can only be
/// clicked to hear their word.
/// </summary>
public sealed class AnswerByBlockElementEnablerView : Component
{
    private Button _button = null!;

    protected override void OnCreated() => _button = this.Get<Button>()!;

    protected override void OnStarted()
    {
        var element = this.Get<AnswerByBlockElementDataContainer>()!;
        // CombineLatest needs a value from each source, so the prepended one lets the first state
        // through without waiting for an init. Later inits emit again even if block and side are
        // unchanged, which re-enables a button that was locked when the line filled. In the tray,
        // IsResult is false: a waiting block gives false == false and is clickable, a placed one
        // gives true == false and is not. An empty slot or punctuation is never clickable.
        element.OnInitDoneObservable.Prepend(Unit.Default)
            .CombineLatest(element.Block, element.IsBlockInResult, (_, block, isInResult) => block is { IsPunctuation: false } && isInResult == element.IsResult)
            .DelayFrames(1)
            .Subscribe(isClickable => _button.Interactable = isClickable)
            .AddTo(this);
        // Separate from Interactable: a fixed block stays clickable with the pointer while keys
        // skip it.
        element.Block.Subscribe(block => _button.KeyReach = block is { IsFixed: true } ? KeyReach.None : KeyReach.Full).AddTo(this);
        // The move that fills the line also makes the subscription above emit, one frame later,
        // and that can enable a line button. Waiting two frames lets this lock come after it.
        this.GetAbove<AnswerByBlocksDataContainer>()!.OnAllBlocksMovedToResult
            .DelayFrames(2)
            .Subscribe(_ => _button.Interactable = false)
            .AddTo(this);
    }
}

/// <summary>Colours the button when the line is full.</summary>
public sealed class AnswerByBlockElementFeedbackView : Component
{
    private GameColorApplier _buttonColorApplier = null!;

    protected override void OnCreated() => _buttonColorApplier = this.Get<GameColorApplier>()!;

    protected override void OnStarted()
    {
        var data = this.GetAbove<AnswerByBlocksDataContainer>()!;
        data.OnInitDone.Subscribe(_ => _buttonColorApplier.ApplyDefaultColor()).AddTo(this);
        // The verdict is for the whole line, so the buttons all get the same colour, whichever
        // block is misplaced.
        data.OnAllBlocksMovedToResult
            .Subscribe(_ => _buttonColorApplier.OverrideColor(data.IsResultCorrect() ? ColorConstants.CorrectColor : ColorConstants.WrongColor))
            .AddTo(this);
    }
}

/// <summary>Gives fixed blocks a different look.</summary>
public sealed class AnswerByBlockFixedBlockElementView : Component
{
    private const float ButtonAlpha = 0.5f;

    [Authored] private GameColorApplier _textColorApplier = null!;
    [Authored] private GameColor _fixedBlockColor = null!;
    [Authored] private GameColor _fixedBlockTextColor = null!;

    private GameColorApplier _buttonColorApplier = null!;
    private AnswerByBlockElementDataContainer _data = null!;

    protected override void OnCreated()
    {
        _buttonColorApplier = this.Get<GameColorApplier>()!;
        _data = this.Get<AnswerByBlockElementDataContainer>()!;
    }

    protected override void OnStarted()
    {
        // The quiet frame lets the slot read its new block first, and lets a default colour
        // applied on the same event come before the override instead of wiping it.
        this.GetAbove<AnswerByBlocksDataContainer>()!.OnInitDone.QuietFrames(1).Subscribe(_ => Refresh()).AddTo(this);
        Refresh();
    }

    private void Refresh()
    {
        // Buttons are reused between exercises, so a slot that held a fixed block before must get
        // its default colours back.
        if (_data.Block.Value is { IsFixed: true })
        {
            _buttonColorApplier.OverrideColor(_fixedBlockColor, ButtonAlpha);
            _textColorApplier.OverrideColor(_fixedBlockTextColor);
        }
        else
        {
            _buttonColorApplier.ApplyDefaultColor();
            _textColorApplier.ApplyDefaultColor();
        }
    }
}

/// <summary>Shows an empty slot in the tray for a block that is in the line.</summary>
public sealed class AnswerByBlockPendingElementView : Component
{
    [Authored] private GameColorApplier _textColorApplier = null!;
    [Authored] private GameColor _buttonNoWordColor = null!;

    private GameColorApplier _buttonColorApplier = null!;

    protected override void OnCreated() => _buttonColorApplier = this.Get<GameColorApplier>()!;

    protected override void OnStarted() => this.Get<AnswerByBlockElementDataContainer>()!.IsBlockInResult.Subscribe(Show).AddTo(this);

    private void Show(bool isBlockInResult)
    {
        // The word gets 0 while its block is in the line and 1 when it returns. The button itself
        // stays active, so the other tray blocks keep their places.
        _textColorApplier.ApplyDefaultColor(isBlockInResult ? 0 : 1);
        if (isBlockInResult)
            _buttonColorApplier.OverrideColor(_buttonNoWordColor);
        else
            _buttonColorApplier.ApplyDefaultColor();
    }
}
