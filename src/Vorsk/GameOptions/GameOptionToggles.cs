/*
 * Binds each toggle class to a single option by handing it to the base constructor, so the classes
 * need no bodies. Boolean options use OptionToggle and numeric ones OptionNumberToggle. The
 * options come from GameOptions.Instance, except for the tutorial's, which belongs to
 * TutorialOptions.Instance.
 */
using TextTools;
using Tutorial;
using UITools;

// One toggle for each game option.

public sealed class AutoSelectInputFieldForTestOptionToggle() : OptionToggle(GameOptions.Instance.AutoSelectInputFieldForTests);

/// <summary>
/// Switching this on turns automatic playback off. The hide, remove and skip toggles below work the
/// same way: on means that the feature is absent.
/// </summary>
public sealed class DisableDialogueVoiceAutoPlayOptionToggle() : OptionToggle(GameOptions.Instance.DisableDialogueVoiceAutoPlaying);

public sealed class FullKanaKeyboardForTestOptionToggle() : OptionToggle(GameOptions.Instance.FullKanaKeyboardForTest);

public sealed class FuriganaEnableToggle() : OptionToggle(GameOptions.Instance.Furigana);

public sealed class HideInputCharacterNumberClueOptionToggle() : OptionToggle(GameOptions.Instance.HideNumberOfCharactersInputClue);

public sealed class HideRomajiOptionToggle() : OptionToggle(GameOptions.Instance.HideRomajiIndicationsForKana);

public sealed class KanaKeyboardSoundOptionToggle() : OptionToggle(GameOptions.Instance.KanaSoundKeyboardEnable);

public sealed class LearnTooMuchWarningOptionToggle() : OptionToggle(GameOptions.Instance.DisplayLearntTooMuchWarning);

public sealed class RemoveBattleTimerOptionToggle() : OptionToggle(GameOptions.Instance.RemoveTimerFromBattles);

public sealed class SentenceByBlockElementAudioOptionToggle() : OptionToggle(GameOptions.Instance.AudioWithSentenceByBlocks);

public sealed class TestSkipShowCorrectAnswerToggle() : OptionToggle(GameOptions.Instance.SkipShowCorrectAnswerInTest);

public sealed class TooltipAudioOptionToggle() : OptionToggle(GameOptions.Instance.AudioWithTooltips);

public sealed class WordTooltipOptionToggle() : OptionToggle(GameOptions.Instance.WordTooltip);

public sealed class TutorialEnableToggle() : OptionToggle(TutorialOptions.Instance.Enable);

/// <summary>
/// FocusTestGenerator reads this number as NQuestions, so it also sets how many random words or
/// kanji a focus test draws when the player picks none.
/// </summary>
public sealed class SmartTestWordMaxToggle() : OptionNumberToggle(GameOptions.Instance.TestQuestionNumber);

public sealed class WordsToReviewPerDayToggle() : OptionNumberToggle(GameOptions.Instance.NumberOfReviewPerDay);
