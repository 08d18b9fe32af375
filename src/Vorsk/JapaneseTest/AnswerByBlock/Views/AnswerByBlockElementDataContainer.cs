/// <summary>Binds the button on its object to a slot of the line or the tray, by its sibling index.</summary>
public sealed class AnswerByBlockElementDataContainer : Component
{
    /// <summary>True in the line, false in the tray.</summary>
    [Authored] private bool _isResult;

    private readonly ReactiveValue<JapaneseSentenceBlock?> _currentBlock = new();
    private readonly ReactiveValue<bool> _isActive = new();
    private readonly ReactiveValue<bool> _isBlockInResult = new();
    private readonly Subject<Unit> _onInitDone = new();
    private AnswerByBlocksDataContainer _data = null!;
    /// <summary>
    /// Read once at creation, so the children must stay in slot order: the third child stands for
    /// index 2 for as long as it lives.
    /// </summary>
    private int _index;

    public bool IsResult => _isResult;

    public ReadOnlyReactiveValue<JapaneseSentenceBlock?> Block => _currentBlock;

    /// <summary>Whether the button is visible.</summary>
    public ReadOnlyReactiveValue<bool> IsActive => _isActive;

    /// <summary>Whether its block is in the line now.</summary>
    public ReadOnlyReactiveValue<bool> IsBlockInResult => _isBlockInResult;

    public Observable<Unit> OnInitDoneObservable => _onInitDone;

    public int BlockIndex { get; private set; } = AnswerByBlocksDataContainer.NoBlockIndex;

    /// <summary>Moves the block between the tray and the line, if it is on this button's side and is not fixed.</summary>
    public void MoveBlock()
    {
        // A tray button keeps its block after the move, so the side is compared too: once the
        // block is in the line, true == false fails and a second click does nothing.
        if (_currentBlock.Value is { IsFixed: false } && _data.IsBlockInResult(BlockIndex) == _isResult)
            _data.MoveBlock(BlockIndex);
    }

    protected override void OnCreated()
    {
        _data = this.GetAbove<AnswerByBlocksDataContainer>()!;
        _index = Object.SiblingIndex;
    }

    protected override void OnStarted()
    {
        _data.OnInitDone.Subscribe(_ => OnInitDone()).AddTo(this);
        // Only line slots follow replacements. Tray slots keep the block they read at init, and a
        // move merely flips their IsBlockInResult.
        if (_isResult)
            _data.BlocksInResult.Replaced.Where(place => place.Key == _index).Subscribe(place => OnResultBlockChanged(place.New)).AddTo(this);
        // BlockIndex is compared at the time of each move, so the filter follows the slot when its
        // block changes.
        _data.OnBlockMoved.Where(move => move.BlockIndex == BlockIndex).Subscribe(OnBlockMoved).AddTo(this);
        // Reads the present state at once, since the container may have finished its init before
        // this subscription existed.
        OnInitDone();
    }

    private void OnInitDone()
    {
        if (_isResult)
            ReadResult();
        else
            ReadPending();
        // Sent last, so that listeners find the slot's block and flags already up to date.
        _onInitDone.OnNext(Unit.Default);
    }

    private void ReadResult()
    {
        var exists = _data.BlocksInResult.TryGetValue(_index, out var block);
        SetBlockValue(exists ? block : AnswerByBlocksDataContainer.NoBlockIndex);
        // Line breaks and white space take up an index in the line but show no button. A slot with
        // a missing block stays active as long as its index exists.
        _isActive.Value = exists && _currentBlock.Value is not ({ IsNewLine: true } or { IsWhiteSpace: true });
    }

    private void ReadPending()
    {
        var pending = _data.BlocksPending.Value;
        _isActive.Value = _index < pending.Length;
        // With three pending blocks, indices 0 to 2 get a block; a spare button at index 3 turns
        // inactive and gets NoBlockIndex, which avoids reading past the end.
        SetBlockValue(_isActive.Value ? pending[_index] : AnswerByBlocksDataContainer.NoBlockIndex);
    }

    private void OnResultBlockChanged(int newBlockIndex)
    {
        // A negative index means that the slot was emptied. IsActive is left alone here, so the
        // button keeps its visibility.
        if (newBlockIndex < 0)
            SetBlockValue(AnswerByBlocksDataContainer.NoBlockIndex);
        else
            ReadResult();
    }

    private void OnBlockMoved(MovedBlockInfo move) => _isBlockInResult.Value = move.IsFromPending;

    private void SetBlockValue(int blockIndex, bool forceNotify = false)
    {
        // Set before the reactive values, so that a subscriber to Block that reads BlockIndex sees
        // the matching one.
        BlockIndex = blockIndex;
        _currentBlock.SetValue(_data.GetBlock(blockIndex), forceNotify: true);
        _isBlockInResult.SetValue(_data.IsBlockInResult(blockIndex), forceNotify);
    }
}
