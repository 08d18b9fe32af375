using CharacterSkins;
using Localization;
using SaveSystem;
using UIFlow;
using UITools;

// Who the player is: a name and a look.

/// <summary>Offers a name that the player can take as it is.</summary>
public sealed class IntroductionPlayerNameButton : BasicButton
{
    /// <summary>The interface text that is the name.</summary>
    [Authored] private string _key = "";
    [Authored] private CharacterNameSavedDataHolder _saveData = null!;

    private string _name = "";

    public override void ClickAction() => _saveData.ChangeName(_name);

    protected override void OnCreated()
    {
        _name = new LocalizedString(_key);
        this.GetBelow<Label>(includeInactive: true)!.Text = _name;
    }
}

/// <summary>Goes on as soon as the player has a name, wherever it was chosen.</summary>
public sealed class IntroductionGoToNextStepAfterValidatePlayerNameHandler : Component
{
    [Authored] private CharacterNameSavedDataHolder _characterName = null!;
    [Authored] private UIScreen _playerNameScreen = null!;
    [Authored] private IntroductionDataContainer _introductionData = null!;

    protected override void OnEnabled() => _characterName.OnNameChanged.Subscribe(_ => GoOn()).AddToEnabled(this);

    private void GoOn()
    {
        _playerNameScreen.Close();
        _introductionData.GoToNextStep();
    }
}

/// <summary>Shows somebody that the player can be, and makes them that.</summary>
public sealed class IntroductionPlayerSkinButton : BasicButton
{
    [Authored] private CharacterSkin _skin = new();
    [Authored] private SkinSavedDataHolder _saveData = null!;

    public override void ClickAction() => _saveData.SetSkin(_skin, save: true);

    protected override void OnCreated() => this.GetBelow<CharacterSkinDataContainer>(includeInactive: true)!.SetValue(_skin);
}

/// <summary>Is the next choice of keys and gamepad as soon as the player has dressed.</summary>
public sealed class SelectedAfterDressing : Component
{
    [Authored] private SkinSavedDataHolder _saveData = null!;
    /// <summary>Keeps the focus while it is open.</summary>
    [Authored] private UIScreen _wardrobe = null!;

    protected override void OnEnabled() => _saveData.OnSkinSavedObservable()
        .Where(_ => Focus.IsByKeys && !_wardrobe.IsInStack.Value)
        .Subscribe(_ => Focus.Select(Object))
        .AddToEnabled(this);
}
