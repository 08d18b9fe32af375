using CharacterSkins;
using UITools;

/// <summary>Shows a starting look and applies it to the player on click.</summary>
public sealed class IntroductionPlayerSkinButton : BasicButton
{
    [Authored] private CharacterSkin _skin = new();
    [Authored] private SkinSavedDataHolder _saveData = null!;

    public override void ClickAction() => _saveData.SetSkin(_skin, save: true);

    protected override void OnCreated() => this.GetBelow<CharacterSkinDataContainer>(includeInactive: true)!.SetValue(_skin);
}
