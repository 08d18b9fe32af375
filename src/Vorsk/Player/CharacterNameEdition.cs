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

/// <summary>Gives the character the name that was written, if it is long enough.</summary>
public sealed class CharacterNameValidationButton : BasicButton
{
    [Authored] private CharacterNameSavedDataHolder _savedData = null!;
    [Authored] private TextField _inputField = null!;
    [Authored] private IntDataHolder _minCharacterNameLength = null!;

    public override void ClickAction() => _savedData.ChangeName(_inputField.Text.Trim());

    public void OnValueChanged(string? input) => Enable(input != null && input.Trim().Length >= _minCharacterNameLength);

    protected override void OnEnabled()
    {
        OnValueChanged(_inputField.Text);
        _inputField.Changed.Subscribe(OnValueChanged).AddToEnabled(this);
    }
}

/// <summary>Closes the screen in which it lies as soon as the character has a name.</summary>
public sealed class CloseScreenAfterNameEdition : Component
{
    [Authored] private CharacterNameSavedDataHolder _saveData = null!;

    protected override void OnEnabled()
    {
        var screen = this.GetAbove<UIScreenDisplayer>()!.Screen;
        _saveData.OnNameChanged.Take(1).Subscribe(_ => screen.Close()).AddToEnabled(this);
    }
}

/// <summary>Names the rival as the player guessed in a dialogue.</summary>
public sealed class RivalNameSetterBasedOnDialogueChoice : Component
{
    [Authored] private CharacterNameSavedDataHolder _characterNameSavedData = null!;
    [Authored] private ReactiveDialogueNodeDataHolder _lastDialogue = null!;
    [Authored] private DialogueNodeData _dialogueNodeTrigger = null!;
    [Authored] private string _localizedKey = "";

    protected override void OnStarted() => _lastDialogue.Property
        .Where(node => node == _dialogueNodeTrigger)
        .Subscribe(_ => _characterNameSavedData.ChangeName(new LocalizedString(_localizedKey)))
        .AddTo(this);
}
