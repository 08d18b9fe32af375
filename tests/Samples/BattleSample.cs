/*
 * Prepares the saved data that a battle draws on, then starts the battle found on the same object.
 * The battle's own data sets how far the words go, and each of them is both unlocked and added to
 * the reviews, without being saved.
 */
using SaveSystem;

/// <summary>Begins the battle beside it, with a player who has learnt every word up to there.</summary>
public sealed class BattleSample : Component
{
    [Authored] private JapaneseWordDictionary _words = null!;
    [Authored] private WordsSavedDataHolder _knownWords = null!;
    [Authored] private LearningWordsSaveDataHolder _reviews = null!;
    [Authored] private CharacterNameSavedDataHolder _playerName = null!;
    [Authored] private CharacterNameSavedDataHolder _rivalName = null!;

    protected override void OnStarted()
    {
        var battle = this.Get<BattleStarter>()!;
        var data = battle.GetBattleData();
        foreach (var word in _words.GetWordsUpToPrefecture(data.Prefecture, data.GroupMax, includeProperNoun: false))
        {
            _knownWords.UnlockWord(word.Key, save: false);
            _reviews.AddNewWord(word.Key, save: false);
        }

        _playerName.ChangeName("ハル");
        _rivalName.ChangeName("なつ");
        // Comes last, so that the words and both names are in place when the battle begins.
        battle.StartBattle();
    }
}
