/// <summary>Keeps one child button for each slot of the line or the tray.</summary>
public sealed class AnswerByBlockButtonInstancier : Component
{
    [Authored] private Template _button = null!;

    /// <summary>True for the line, false for the tray, which disappears once the line is full.</summary>
    [Authored] private bool _isResult;

    private AnswerByBlocksDataContainer _data = null!;

    /// <summary>Requests a layout pass, so that the buttons wrap again.</summary>
    public void RefreshLayout() => Layout.Request();

    protected override void OnCreated() => _data = this.GetAbove<AnswerByBlocksDataContainer>()!;

    protected override void OnStarted()
    {
        _data.OnInitDone.Subscribe(_ => Refresh()).AddTo(this);
        if (!_isResult)
            _data.OnAllBlocksMovedToResult.Subscribe(_ => ShowFirst(0)).AddTo(this);
        Refresh();
    }

    private void Refresh()
    {
        var count = _data.GetNBlocks(_isResult);
        while (Object.Children.Count < count)
            _button.Copy(Object);
        ShowFirst(count);
        After.Frames(2).Subscribe(_ => RefreshLayout()).AddTo(this);
    }

    private void ShowFirst(int count)
    {
        for (var i = 0; i < Object.Children.Count; i++)
            Object.Children[i].SetActive(i < count);
    }
}
