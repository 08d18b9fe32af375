/*
 * Answers a fixed set of survey questions with the state of the game each time the component is
 * enabled, so the values are those of that moment. The answers go to the nearest
 * SurveyDataContainer above, which must exist. The string keys are the only link to the questions,
 * so they have to change together with them.
 */
using PlayFabHelper;
using Quest;
using RPG2D;
using SaveSystem;
using Survey;
using Tools;
using static System.FormattableString;

/// <summary>Fills the hidden fields of the feedback form, which help to reproduce a bug.</summary>
public sealed class SimpleFeedbackMetadaSetter : Component
{
    [Authored] private QuestSaveDataHolder _questSavedData = null!;
    [Authored] private GameDurationSavedDataHolder _gameDuration = null!;
    [Authored] private PlayerPositionSavedDataHolder _playerPosition = null!;
    [Authored] private PlayerIdSavedData _playerId = null!;
    [Authored] private LanguageVariable _currentLanguage = null!;

    protected override void OnEnabled()
    {
        var data = this.GetAbove<SurveyDataContainer>()!;
        var position = _playerPosition.PlayerWordPosition;
        // Either half falls back to the word null, so a player without quest or objective gives
        // "null_null".
        data.AnswerQuestion("Quest", $"{_questSavedData.GetCurrentQuest()?.Key ?? "null"}_{_questSavedData.CurrentObjective.Value?.Key ?? "null"}");
        data.AnswerQuestion("Version", App.Version);
        // Invariant keeps the point as decimal separator in any system language: 1.5 and -2 give
        // "(1.50, -2.00)".
        data.AnswerQuestion("Position", Invariant($"({position.X:0.00}, {position.Y:0.00})"));
        data.AnswerQuestion("Scene", string.Join(',', Scenes.Loaded.Select(static scene => scene.Name)));
        data.AnswerQuestion("PlayerId", _playerId.Id);
        data.AnswerQuestion("Playtime", Invariant($"{_gameDuration.Duration:hh\\:mm\\:ss}"));
        data.AnswerQuestion("Device", $"{Device.SystemText}|{Device.Model}");
        data.AnswerQuestion("IsBeta", Utils.IsBeta().ToString());
        data.AnswerQuestion("Language", _currentLanguage.Value?.Key ?? "");
        data.AnswerQuestion("BackendId", PlayFabManager.Instance?.PlayerId ?? "");
    }
}
