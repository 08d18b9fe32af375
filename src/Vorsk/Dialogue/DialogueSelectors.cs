using Dialogue;

/// <summary>Selects another dialogue once a battle is won.</summary>
public sealed class DialogueBasedOnBattleFinishedSelector : Component, IDialogueSelector
{
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;
    [Authored] private BattleData _battle = null!;
    [Authored] private DialogueNodeData? _defaultDialogue;
    [Authored] private DialogueNodeData? _afterWinningBattleDialogue;

    public DialogueNodeData? GetDialogue() => _battleSavedData.HasWonBattle(_battle.Key) ? _afterWinningBattleDialogue : _defaultDialogue;
}

/// <summary>Selects a dialogue by the number of known kanji. The entries must be in descending order of that number.</summary>
public sealed class DialogueBasedOnKanjiUnlockedSelector : Component, IDialogueSelector
{
    [Authored] private DialogueNodeData? _defaultDialogue;
    [Authored] private DialogueAndKanji[] _dialogues = [];
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;

    public DialogueNodeData? GetDialogue()
    {
        var known = _wordSavedData.GetKanjiUnlockedNumber();
        return Array.Find(_dialogues, entry => known >= entry.KanjiNumber) is { } found ? found.Dialogue : _defaultDialogue;
    }

    public sealed record DialogueAndKanji(int KanjiNumber, DialogueNodeData? Dialogue);
}

/// <summary>Selects a dialogue by the player's progress in a lesson.</summary>
public sealed class DialogueBasedOnLessonStatusSelector : Component, IDialogueSelector
{
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;
    [Authored] private LessonData _lessonData = null!;
    [Authored] private DialogueNodeData? _lessonNotStartedDialogue;
    [Authored] private DialogueNodeData? _lessonStartedDialogue;
    [Authored] private DialogueNodeData? _lessonFinishedDialogue;

    public DialogueNodeData? GetDialogue() =>
        _lessonSavedData.IsLessonFinished(_lessonData) ? _lessonFinishedDialogue
        : _lessonSavedData.IsLessonStarted(_lessonData) ? _lessonStartedDialogue
        : _lessonNotStartedDialogue;
}
