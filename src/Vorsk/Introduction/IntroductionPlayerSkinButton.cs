using CharacterSkins;
using Localization;
using SaveSystem;
using UIFlow;
using UITools;

// Who the player is: a name and a look.

/// <summary>Shows somebody that the player can be, and makes them that.</summary>
public sealed class IntroductionPlayerSkinButton : BasicButton
{
    [Authored] private CharacterSkin _skin = new();
    [Authored] private SkinSavedDataHolder _saveData = null!;

    public override void ClickAction() => _saveData.SetSkin(_skin, save: true);

    protected override void OnCreated() => this.GetBelow<CharacterSkinDataContainer>(includeInactive: true)!.SetValue(_skin);
}
