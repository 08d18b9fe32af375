using CharacterSkins;
using Localization;
using SaveSystem;
using UIFlow;
using UITools;

// Who the player is: a name and a look.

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
