/*
 * Each name change received while this component is enabled closes the name screen and then moves
 * the introduction on.
 */
using SaveSystem;
using UIFlow;

/// <summary>Advances the introduction when the player's name is set.</summary>
public sealed class IntroductionGoToNextStepAfterValidatePlayerNameHandler : Component
{
    [Authored] private CharacterNameSavedDataHolder _characterName = null!;
    [Authored] private UIScreen _playerNameScreen = null!;
    [Authored] private IntroductionDataContainer _introductionData = null!;

    protected override void OnEnabled() => _characterName.OnNameChanged.Subscribe(_ => GoOn()).AddToEnabled(this);

    /// <summary>
    /// On the last step, GoToNextStep finishes the introduction instead of changing step.
    /// </summary>
    private void GoOn()
    {
        _playerNameScreen.Close();
        _introductionData.GoToNextStep();
    }
}
