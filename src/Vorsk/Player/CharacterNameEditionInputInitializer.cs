using Dialogue;
using Localization;
using SaveSystem;
using Tools;
using UIFlow;
using UITools;

// How the player names characters.

/// <summary>Begins with the name that the character has, or with a suggestion.</summary>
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
