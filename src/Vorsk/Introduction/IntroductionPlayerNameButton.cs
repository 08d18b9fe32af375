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
