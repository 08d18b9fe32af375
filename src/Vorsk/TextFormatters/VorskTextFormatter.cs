using System.Globalization;
using SaveSystem;
using Tools;

/// <summary>Fills in the player's and the rival's names and how many kanji the player has learnt.</summary>
public sealed class VorskTextFormatter : TextFormatter
{
    [Authored] private CharacterNameSavedDataHolder _playerName = null!;
    [Authored] private CharacterNameSavedDataHolder _rivalName = null!;
    [Authored] private WordsSavedDataHolder _wordsSavedData = null!;

    /// <summary>Names are escaped, so that markup characters in them are shown literally.</summary>
    public override string ProcessString(string text) => text
        .Replace("#KANJI", _wordsSavedData.GetKanjiUnlockedNumber().ToString(CultureInfo.InvariantCulture))
        .Replace("#PLAYER", RichText.Literal(_playerName.CharacterName))
        .Replace("#RIVAL", RichText.Literal(_rivalName.CharacterName));
}
