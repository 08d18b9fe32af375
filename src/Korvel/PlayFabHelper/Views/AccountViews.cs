using TextTools;
using Tools;
using UITools;

namespace PlayFabHelper;

// Small views of the player's account.

/// <summary>Shows one object while the slot is linked to an e-mail address, and another while it is not.</summary>
public sealed class ObjectSwitcherAccordingToEmailLinked : Component
{
    [Authored] private PlayFabCredentialSaveDataHolder _credentialSavedData = null!;
    [Authored] private SceneObject _linkedObject = null!;
    [Authored] private SceneObject _notLinkedObject = null!;

    protected override void OnEnabled() => _credentialSavedData.OnEmailOrPasswordChanged.Prepend(Unit.Default).Subscribe(_ =>
    {
        _linkedObject.SetActive(_credentialSavedData.IsEmailLinked());
        _notLinkedObject.SetActive(!_credentialSavedData.IsEmailLinked());
    }).AddToEnabled(this);
}

/// <summary>Shows the one of its objects that matches the current online state.</summary>
public sealed class OnlineStateSwitcher : Component
{
    [Authored] private PlayFabCredentialSaveDataHolder _credentialSavedData = null!;
    /// <summary>Shown when "online.json" names no backend.</summary>
    [Authored] private SceneObject? _notSetUp;
    [Authored] private SceneObject? _switchedOff;
    /// <summary>Shown when online while no slot is loaded.</summary>
    [Authored] private SceneObject? _withoutSlot;
    [Authored] private SceneObject? _withSlot;

    protected override void OnEnabled() => PlayFabOptions.Instance.PlayFabIsEnabled.Property.Subscribe(isOn =>
    {
        var shown = !PlayFabManager.IsSetUp ? _notSetUp : !isOn ? _switchedOff : _credentialSavedData.IsInitialized() ? _withSlot : _withoutSlot;
        foreach (var state in (ReadOnlySpan<SceneObject?>)[_notSetUp, _switchedOff, _withoutSlot, _withSlot])
            state?.SetActive(state == shown);
    }).AddToEnabled(this);
}

/// <summary>Removes its object from a game for which "online.json" names no backend.</summary>
public sealed class PlayFabOnlyDisplayer : BuildDependentObject
{
    protected override bool Belongs => PlayFabManager.IsSetUp;
}

public sealed class PlayFabLinkedEmailText : BasicText
{
    [Authored] private bool _refreshFromCloud = true;
    [Authored] private PlayFabCredentialSaveDataHolder _credentialSavedData = null!;

    protected override void OnStarted()
    {
        if (_refreshFromCloud)
            _credentialSavedData.RefreshEmailFromCloudData();
    }

    protected override void OnEnabled() => _credentialSavedData.OnEmailOrPasswordChanged
        .Prepend(Unit.Default)
        .Subscribe(_ => SetText(RichText.Literal(_credentialSavedData.Email ?? "")))
        .AddToEnabled(this);
}

public sealed class PlayFabPlayerIdText : BasicText
{
    /// <summary>"#VALUE" is replaced by the id.</summary>
    [Authored] private Optional<GameText> _textWithValue;
    /// <summary>Follows logins and logouts while it is shown.</summary>
    [Authored] private bool _dynamic;

    private string _lastId = "";

    public string GetText(string id) => id.Length > 0 && _textWithValue.Enabled ? _textWithValue.Value.Replace("#VALUE", id) : id;

    protected override void OnEnabled() => Show(PlayFabManager.Instance.PlayerId);

    protected override void OnUpdate()
    {
        if (_dynamic && PlayFabManager.Instance.PlayerId != _lastId)
            Show(PlayFabManager.Instance.PlayerId);
    }

    private void Show(string id) => SetText(GetText(RichText.Literal(_lastId = id)));
}

public sealed class EnablePlayFabToggle : ReactiveToggle
{
    protected override ReadOnlyReactiveValue<bool> EnableProperty => PlayFabOptions.Instance.PlayFabIsEnabled.Property;

    protected override void SetEnabled(bool isEnabled) => PlayFabOptions.Instance.PlayFabIsEnabled.SetValue(isEnabled);
}
