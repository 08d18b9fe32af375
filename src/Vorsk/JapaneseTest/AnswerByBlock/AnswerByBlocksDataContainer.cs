using Tools;

/// <summary>
/// The state of a sentence-ordering exercise. Blocks start shuffled in a tray ("pending") and are moved into the slots of a line
/// ("result"). The line's text is checked when its last slot is filled. A block is identified by its index after the shuffle.
/// </summary>
public sealed class AnswerByBlocksDataContainer : Component
{
    /// <summary>Stands for an empty slot, and for a block that was not found.</summary>
    public const int NoBlockIndex = -1;

    /// <summary>When true, a full line completes the exercise; otherwise the player confirms it.</summary>
    [Authored] private bool _fireCompleteAuto;

    /// <summary>When true, only a correct line completes it automatically.</summary>
    [Authored] private bool _preventFireAutoIfFail;

    private readonly ReactiveDictionary<int, int> _blocksInResult = new();
    private readonly ReactiveValue<int[]> _blocksPending = new([]);
    private readonly Subject<Unit> _onInitDone = new();
    private readonly Subject<bool> _onAllBlockMovedToResult = new();
    private readonly Subject<MovedBlockInfo> _onBlockMoved = new();
    private readonly Subject<(JapaneseSentence Sentence, bool IsCorrect)> _onCompleted = new();
    private JapaneseSentenceBlock[] _blocks = [];

    public bool FireCompleteAuto => _fireCompleteAuto;

    public bool PreventFireAutoIfFail => _preventFireAutoIfFail;

    /// <summary>True when every full line ends the exercise, so that there is nothing to confirm.</summary>
    public bool AlwaysFireAuto => _fireCompleteAuto && !_preventFireAutoIfFail;

    public JapaneseSentence OriginalSentence { get; set; } = new("");

    /// <summary>The block in each slot of the line.</summary>
    public ReadOnlyReactiveDictionary<int, int> BlocksInResult => _blocksInResult;

    /// <summary>The blocks of the tray. They keep their tray slot while they are in the line.</summary>
    public ReadOnlyReactiveValue<int[]> BlocksPending => _blocksPending;

    public Observable<Unit> OnInitDone => _onInitDone;

    /// <summary>Emits whether the line is correct each time its last slot is filled.</summary>
    public Observable<bool> OnAllBlocksMovedToResult => _onAllBlockMovedToResult;

    public Observable<MovedBlockInfo> OnBlockMoved => _onBlockMoved;

    public Observable<(JapaneseSentence Sentence, bool IsCorrect)> OnCompleted => _onCompleted;

    public void Init(JapaneseSentence sentence)
    {
        OriginalSentence = sentence;
        _blocks = [.. sentence.GetBlocks()];
        MixBlocks();

        _blocksInResult.Clear();
        for (var i = 0; i < _blocks.Length; i++)
            if (!_blocks[i].IsParasite)
                _blocksInResult[_blocks[i].Position] = _blocks[i].IsFixed ? i : NoBlockIndex;
        _blocksPending.Value = [.. Enumerable.Range(0, _blocks.Length).Where(i => !_blocks[i].IsFixed)];
        _onInitDone.OnNext(Unit.Default);
    }

    /// <summary>Moves a block from the tray to the first free slot of the line, or from the line back to the tray.</summary>
    public void MoveBlock(int blockIndex)
    {
        var wasInResult = IsBlockInResult(blockIndex);
        var place = wasInResult ? FindPlace(blockIndex) : FindFreePlace();
        if (place != NoBlockIndex)
            _blocksInResult[place] = wasInResult ? NoBlockIndex : blockIndex;
        if (!wasInResult && AreAllBlocksInResult())
            Judge();
        _onBlockMoved.OnNext(new(place, GetPendingIndex(blockIndex), blockIndex, IsFromPending: !wasInResult));
    }

    /// <summary>Moves all placed blocks back to the tray.</summary>
    public void ResetBlocks()
    {
        foreach (var block in _blocksInResult.Values.ToArray())
            if (block != NoBlockIndex && !_blocks[block].IsFixed)
                MoveBlock(block);
        _onInitDone.OnNext(Unit.Default);
    }

    /// <summary>Ends the exercise with the line as it is.</summary>
    public void TriggerCompleteManually() => _onCompleted.OnNext((OriginalSentence, IsResultCorrect()));

    public bool IsBlockInResult(int blockIndex) => blockIndex >= 0 && _blocksInResult.Values.Contains(blockIndex);

    public bool AreAllBlocksInResult() => _blocks.Length > 0 && !_blocksInResult.Values.Contains(NoBlockIndex);

    public bool IsResultCorrect() => GetCurrentAnswer() == OriginalSentence.ToString();

    /// <summary>The text of the line; empty slots add nothing.</summary>
    public string GetCurrentAnswer() => string.Concat(_blocksInResult
        .Where(static place => place.Value != NoBlockIndex)
        .OrderBy(static place => place.Key)
        .Select(place => _blocks[place.Value]));

    public int GetPendingIndex(int blockIndex) => Array.IndexOf(_blocksPending.Value, blockIndex);

    public JapaneseSentenceBlock? GetBlock(int blockIndex) => _blocks.ElementAtOrDefault(blockIndex);

    /// <summary>The number of slots in the line or in the tray.</summary>
    public int GetNBlocks(bool isResult) => isResult ? _blocksInResult.Count : _blocksPending.Value.Length;

    /// <summary>Shuffles the blocks. Those of the sentence never lie in its order, unless they are all alike.</summary>
    private void MixBlocks()
    {
        var sentence = GetMovableTexts();
        var canBeMixed = sentence.Distinct().Count() > 1;
        do
            _blocks.Shuffle();
        while (canBeMixed && GetMovableTexts().SequenceEqual(sentence));
    }

    private string[] GetMovableTexts() =>
        [.. _blocks.Where(static block => block is { IsFixed: false, IsParasite: false }).Select(static block => block.ToString())];

    private int FindPlace(int blockIndex) => _blocksInResult.First(place => place.Value == blockIndex).Key;

    private int FindFreePlace() =>
        _blocksInResult.Where(static place => place.Value == NoBlockIndex).Select(static place => place.Key).DefaultIfEmpty(NoBlockIndex).Min();

    private void Judge()
    {
        var isCorrect = IsResultCorrect();
        _onAllBlockMovedToResult.OnNext(isCorrect);
        if (_fireCompleteAuto && (isCorrect || !_preventFireAutoIfFail))
            _onCompleted.OnNext((OriginalSentence, isCorrect));
    }
}
