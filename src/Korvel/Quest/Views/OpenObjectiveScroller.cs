namespace Quest;

/// <summary>Scrolls a list of quests to its first open objective when it appears, so that completed ones don't push it and its hint out of sight.</summary>
public sealed class OpenObjectiveScroller : Component
{
    /// <summary>Quests, their objectives and the hints are filled in and laid out one after the other.</summary>
    private const int LayoutFrames = 4;

    [Authored] private QuestSaveDataHolder _saveData = null!;
    [Authored] private ScrollView _list = null!;

    private int _framesLeft;

    protected override void OnEnabled() => _framesLeft = LayoutFrames;

    protected override void OnLateUpdate()
    {
        if (_framesLeft == 0)
            return;

        _framesLeft--;
        _list.VerticalPosition = 1;
        if (_list.Content.Object.GetAllBelow<QuestObjectiveDataContainer>().Find(IsOpen) is { } row)
            _list.Show((RectTransform)row.Transform);
    }

    private bool IsOpen(QuestObjectiveDataContainer row) => row.Value is { } objective && !_saveData.IsObjectiveCompleted(objective);
}
