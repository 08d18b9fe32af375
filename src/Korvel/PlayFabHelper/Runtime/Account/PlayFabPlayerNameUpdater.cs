using Profanity;
using SaveSystem;

namespace PlayFabHelper;

/// <summary>
/// Sends the character's name, masked by the profanity filter, when it changes, and again when a slot loads if it is unconfirmed or
/// was last sent long ago.
/// </summary>
public sealed class PlayFabPlayerNameUpdater : Component
{
    [Authored] private int _delayDayRefresh = 30;
    [Authored] private PlayFabDisplayNameSaveDataHolder _displayNameSavedData = null!;
    [Authored] private CharacterNameSavedDataHolder _characterNameSavedData = null!;
    [Authored] private ProfanityFilterSources _profanitySources = null!;

    private readonly SerialDisposable _push = new();

    protected override void OnStarted()
    {
        _push.AddTo(this);
        _displayNameSavedData.OnDataUnload.Subscribe(_ => _push.Disposable = null).AddTo(this);
        _displayNameSavedData.OnDataLoaded
            .Where(_ => _displayNameSavedData.DisplayName.Length > 0 && (_displayNameSavedData.IsDirty || _displayNameSavedData.CanBeRefreshed(_delayDayRefresh)))
            .Subscribe(_ => Push())
            .AddTo(this);
        _characterNameSavedData.OnNameChanged.Subscribe(name =>
        {
            _displayNameSavedData.SetDisplayName(name);
            Push();
        }).AddTo(this);
    }

    private void Push()
    {
        if (!PlayFabManager.Instance.IsEnabled)
            return;

        var masked = new ProfanityFilter(_profanitySources).Filter(_displayNameSavedData.DisplayName);
        _push.Disposable = PlayFabManager.Instance.SetDisplayName(masked).WhereNotNull().OnOutcome(_ =>
        {
            _displayNameSavedData.MarkAsDirty(isDirty: false, save: false);
            _displayNameSavedData.SetRefreshTime();
        });
    }
}
