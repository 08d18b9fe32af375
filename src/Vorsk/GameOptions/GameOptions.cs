using Tools;

/// <summary>What the player can set about learning, tests and battles.</summary>
public sealed class GameOptions : LazySingleton<GameOptions>
{
    /// <summary>Readings stand above the kanji.</summary>
    public readonly BoolOption Furigana = new("furigana", true);

    /// <summary>The kana keyboard speaks each kana.</summary>
    public readonly BoolOption KanaSoundKeyboardEnable = new("keyboardKanaSoundOption", true);

    /// <summary>Tests go on by themselves instead of showing the right answer.</summary>
    public readonly BoolOption SkipShowCorrectAnswerInTest = new("skipAutoSmartTest", false);

    public readonly BoolOption WordTooltip = new("wordTooltipOption", true);

    public readonly IntOption TestQuestionNumber = new("smartTestLimit", 10);

    public readonly IntOption NumberOfReviewPerDay = new("numberOfReviewPerDay", 20);

    public readonly BoolOption AudioWithTooltips = new("audioWithTooltip", true);

    public readonly BoolOption AudioWithSentenceByBlocks = new("audioSentenceByBlock", true);

    /// <summary>Tests offer every kana, not only those near the answer.</summary>
    public readonly BoolOption FullKanaKeyboardForTest = new("fullKanaKeyboardForTests", false);

    public readonly BoolOption DisplayLearntTooMuchWarning = new("learnWarning", true);

    public readonly BoolOption RemoveTimerFromBattles = new("noTimerForBattle", false);

    public readonly BoolOption HideRomajiIndicationsForKana = new("noRomajiAtAll", false);

    /// <summary>The player can write as soon as a question appears. Where that opens a keyboard over half the screen, it begins off.</summary>
    public readonly BoolOption AutoSelectInputFieldForTests = new("autoSelectInputFieldTest", Utils.IsStandalone(true) || Utils.IsWebGL(true));

    public readonly BoolOption DisableDialogueVoiceAutoPlaying = new("disableDialogueAutoPlay", false);

    /// <summary>True when an answer does not tell how many characters it has.</summary>
    public readonly BoolOption HideNumberOfCharactersInputClue = new("characterInputNumberClue", false);
}
