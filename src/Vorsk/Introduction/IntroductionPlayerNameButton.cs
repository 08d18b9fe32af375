using Localization;
using SaveSystem;
using UITools;

/// <summary>Sets the player's name to a suggested one.</summary>
public sealed class IntroductionPlayerNameButton : BasicButton
{
    /// <summary>The localization key of the name.</summary>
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
