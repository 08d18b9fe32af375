using System.Text.Json;
using CharacterSkins;
using PlayFabHelper;
using Tools;

namespace SocialMinigames;

/// <summary>Sets the skin of a leaderboard row's character. Other players' skins are fetched once per run.</summary>
public sealed class CharacterSkinSetterFromLeaderboardEntryModel : Component
{
    /// <summary>More parts than a character can wear; a longer list is invalid.</summary>
    private const int MostParts = 32;

    [Authored] private SkinSavedDataHolder _playerSkinData = null!;

    private CharacterSkinDataContainer _skinData = null!;

    protected override void OnCreated() => _skinData = this.Get<CharacterSkinDataContainer>()!;

    protected override void OnEnabled() =>
        this.ListenClosestModel<ILeaderboardEntry>().Select(LookOf).Switch().Subscribe(skin => _skinData.SetValue(skin)).AddToEnabled(this);

    private Observable<CharacterSkin?> LookOf(ILeaderboardEntry? entry) => entry switch
    {
        null or NoDataLeaderboardEntry => Observable.Return<CharacterSkin?>(null),
        { IsPlayer: true } => Observable.Return<CharacterSkin?>(_playerSkinData.Skin),
        ICharacter2DSkin character => Observable.Return(character.Character2DSkin),
        _ => PlayFabManager.Instance.GetPlayerData(entry.Key, PlayerSkinDataPlayFabUploader.SkinDataKey, cacheRefreshSec: -1)
            .Recover(static (Exception _) => Observable.Return<string?>(null))
            .Select(CharacterSkin? (text) => Read(text))
            .Prepend((CharacterSkin?)null),
    };

    /// <summary>The text comes from another player, so any invalid data gives the default skin.</summary>
    private CharacterSkin Read(string? text)
    {
        try
        {
            if (Json.Engine.Read<SerializableSkinSavedData>(text ?? "") is not { Skins: { Length: <= MostParts } parts } record || parts.Contains(null))
                return _playerSkinData.GetDefaultSkin();

            var skin = new CharacterSkin();
            _playerSkinData.FillSkinFromSerializableData(skin, record);
            return skin.GetVisibleSkinsBySortOrder().Count > 0 ? skin : _playerSkinData.GetDefaultSkin();
        }
        catch (JsonException)
        {
            return _playerSkinData.GetDefaultSkin();
        }
    }
}
