using Tools;

/// <summary>The player puts the blocks of a sentence in order.</summary>
public sealed class AnswerByBlocksView : TestAnswerView<QuestionAnswerByBlocks>, ISentenceAudio
{
    private AnswerByBlocksDataContainer _data = null!;

    public AudioClip? SentenceAudio { get; private set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        _data = this.GetBelow<AnswerByBlocksDataContainer>(includeInactive: true)!;
    }

    protected override void Init(QuestionAnswerByBlocks answer)
    {
        SentenceAudio = answer.SentenceAudio;
        _data.Init(answer.SentenceByBlocks);
        Focus.Enter(_content!);
    }
}

/// <summary>The player takes one of several choices; buttons for which there is none are hidden.</summary>
public sealed class MultipleChoiceAnswerView : TestAnswerView<MultipleChoiceAnswer>
{
    private QuestionMultipleAnswerButton[] _questionButtons = [];
    private int _nButtons;

    /// <summary>The indexes of the choices in a new random order.</summary>
    public List<int> GetButtonIndexes() => Utils.GenerateListOfRandomIndex(_nButtons);

    protected override void OnCreated()
    {
        base.OnCreated();
        _questionButtons = [.. this.GetAllBelow<QuestionMultipleAnswerButton>(includeInactive: true)];
        _nButtons = _questionButtons.Length;
    }

    protected override void Init(MultipleChoiceAnswer answer)
    {
        var choices = GetButtonIndexes().Where(choice => choice < answer.Choices.Length).ToList();
        for (var i = 0; i < _nButtons; i++)
        {
            _questionButtons[i].Object.SetActive(i < choices.Count);
            if (i < choices.Count)
                _questionButtons[i].Init(answer, choices[i]);
        }

        // The solution is such a view too, without choices.
        if (_nButtons > 0)
            Focus.Enter(_content!);
    }
}

/// <summary>The player writes the answer.</summary>
public sealed class OpenAnswerView : TestAnswerView<OpenQuestionAnswer>
{
    [Authored] private VirtualKanaKeyboardKeysInitialiser _keyboardView = null!;

    protected override void Init(OpenQuestionAnswer answer)
    {
        _keyboardView.Init(answer.CorrectAnswers, answer.OtherWords);
        Focus.Enter(_content!);
    }
}
