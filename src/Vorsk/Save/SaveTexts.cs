using System.Globalization;
using Localization;
using SaveSystem;
using TextTools;
using Tools;

// Texts about the loaded slot, read when they are enabled.

/// <summary>The current streak of days played, and the longest streak if that is longer.</summary>
public sealed class ConsecutiveDaysPlayedText : BasicText
{
    [Authored] private GameText _maxLocalization = null!;
    [Authored] private DailyPlaySessionsSavedDataHolder _playedSessionData = null!;

    protected override void OnEnabled()
    {
        var (current, max) = (_playedSessionData.GetCurrentConsecutiveDaysPlayed(), _playedSessionData.GetMaxConsecutiveDaysPlayed());
        var text = current.ToCultureString();
        SetText(current == max ? text : $"{text} ({AppendColonTextFormatter.AppendColon(_maxLocalization)} {max.ToString(CultureInfo.InvariantCulture)})");
    }
}

public sealed class GameTimeView : BasicText
{
    [Authored] private GameDurationSavedDataHolder _gameDuration = null!;

    protected override void OnEnabled() => SetText(_gameDuration.Duration.ToLocalizedString());
}

public sealed class PlayerIdText : BasicText
{
    [Authored] private PlayerIdSavedData _savedData = null!;
    /// <summary>"#VALUE" in it is replaced by the id.</summary>
    [Authored] private Optional<GameText> _textWithValue;

    protected override void OnEnabled() =>
        SetText(_textWithValue.Enabled ? _textWithValue.Value.ToString().Replace("#VALUE", _savedData.Id) : _savedData.Id);
}

public sealed class PlayerNameTextView : BasicText
{
    [Authored] private CharacterNameSavedDataHolder _characterName = null!;

    protected override void OnEnabled() => SetText(RichText.Literal(_characterName.CharacterName));
}
