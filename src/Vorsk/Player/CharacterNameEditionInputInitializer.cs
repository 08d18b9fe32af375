using SaveSystem;
using Tools;

/// <summary>Fills the input field with the character's current name, or with a suggestion.</summary>
public sealed class CharacterNameEditionInputInitializer : Component
{
    [Authored] private CharacterNameSavedDataHolder _characterName = null!;
    [Authored] private Optional<GameText> _defaultName;

    public string GetInitValue() =>
        _characterName.CharacterName != _characterName.DefaultName ? _characterName.CharacterName
        : _defaultName.Enabled ? _defaultName.Value
        : "";

    protected override void OnEnabled() => this.Get<TextField>()!.Text = GetInitValue();
}
