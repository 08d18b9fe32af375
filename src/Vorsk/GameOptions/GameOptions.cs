using Tools;

/// <summary>What the player can set about learning, tests and battles.</summary>
public sealed class GameOptions : LazySingleton<GameOptions>
{
    /// <summary>Shows readings above kanji.</summary>
    public readonly BoolOption Furigana = new("furigana", true);

    /// <summary>The kana keyboard speaks each kana.</summary>
    public readonly BoolOption KanaSoundKeyboardEnable = new("keyboardKanaSoundOption", true);

    /// <summary>Tests advance automatically instead of showing the correct answer.</summary>
    public readonly BoolOption SkipShowCorrectAnswerInTest = new("skipAutoSmartTest", false);

    public readonly BoolOption WordTooltip = new("wordTooltipOption", true);

    public readonly IntOption TestQuestionNumber = new("smartTestLimit", 10);

    public readonly IntOption NumberOfReviewPerDay = new("numberOfReviewPerDay", 20);

    public readonly BoolOption AudioWithTooltips = new("audioWithTooltip", true);

    public readonly BoolOption AudioWithSentenceByBlocks = new("audioSentenceByBlock", true);

    /// <summary>Tests show the full kana keyboard instead of the small one made for the answer.</summary>
    public readonly BoolOption FullKanaKeyboardForTest = new("fullKanaKeyboardForTests", false);

    public readonly BoolOption DisplayLearntTooMuchWarning = new("learnWarning", true);

    public readonly BoolOption RemoveTimerFromBattles = new("noTimerForBattle", false);

    public readonly BoolOption HideRomajiIndicationsForKana = new("noRomajiAtAll", false);

    /// <summary>Focuses the input field when a question appears. Off by default where that would open a keyboard over half the screen.</summary>
    public readonly BoolOption AutoSelectInputFieldForTests = new("autoSelectInputFieldTest", Utils.IsStandalone(true) || Utils.IsWebGL(true));

    public readonly BoolOption DisableDialogueVoiceAutoPlaying = new("disableDialogueAutoPlay", false);

    /// <summary>Hides how many characters the answer has.</summary>
    public readonly BoolOption HideNumberOfCharactersInputClue = new("characterInputNumberClue", false);
}
