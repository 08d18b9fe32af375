/*
 * Keeps the skin as JSON text in the slot's save, with a mark while it is unsent, and uploads it
 * to PlayFab. A saved skin, a new account and a loaded slot all lead to UploadIfNeeded, which does
 * nothing when no data is waiting.
 */
using CharacterSkins;
using PlayFabHelper;

namespace SocialMinigames;

/// <summary>Uploads the player's skin for other players' leaderboards. An unsent skin is retried whenever the slot loads, and a new account gets it again.</summary>
public sealed class PlayerSkinDataPlayFabUploader : Component
{
    public const string SkinDataKey = "Skin";

    [Authored] private SkinSavedDataHolder _playerSkinData = null!;
    [Authored] private PlayFabPlayerDataSaveDataHolder _playFabPlayerData = null!;

    /// <summary>
    /// Holds the running upload; assigning another disposes the one before.
    /// </summary>
    private readonly SerialDisposable _upload = new();

    protected override void OnStarted()
    {
        _upload.AddTo(this);
        _playerSkinData.OnSkinSavedObservable().Where(_ => _playFabPlayerData.IsInitialized()).Subscribe(skin =>
        {
            // Stored and saved before the upload, so the skin still counts as unsent if the game
            // closes before the answer.
            _playFabPlayerData.StoreDataToSend(SkinDataKey, Json.Engine.Write(skin.ToSerializableData()));
            _playFabPlayerData.Save();
            UploadIfNeeded();
        }).AddTo(this);
        PlayFabManager.Instance.OnAccountCreated.Where(_ => _playFabPlayerData.IsInitialized() && !_playFabPlayerData.HasDataToSend(SkinDataKey)).Subscribe(_ =>
        {
            _playFabPlayerData.MarkDirty(SkinDataKey);
            _playFabPlayerData.Save();
            UploadIfNeeded();
        }).AddTo(this);
        _playFabPlayerData.OnDataLoaded.Subscribe(_ => UploadIfNeeded()).AddTo(this);
        // Stops waiting for the answer, so that it cannot clear the mark after the slot is gone.
        _playFabPlayerData.OnDataUnload.Subscribe(_ => _upload.Disposable = null).AddTo(this);
    }

    private void UploadIfNeeded()
    {
        if (_playFabPlayerData.GetDataToSend(SkinDataKey) is not { } look)
            return;

        // The answer counts only if the waiting text is still the one sent: if B is stored while A
        // is under way, the answer for A leaves B marked.
        _upload.Disposable = PlayFabManager.Instance.UpdatePlayerData(SkinDataKey, look, isPublic: true)
            .Where(result => result != null && _playFabPlayerData.GetDataToSend(SkinDataKey) == look)
            .OnOutcome(_ =>
            {
                _playFabPlayerData.MarkNotDirty(SkinDataKey);
                _playFabPlayerData.Save();
            });
    }
}
