using SaveSystem;
using UIFlow;

/// <summary>Closes its parent screen as soon as the character is named.</summary>
public sealed class CloseScreenAfterNameEdition : Component
{
    [Authored] private CharacterNameSavedDataHolder _saveData = null!;

    protected override void OnEnabled()
    {
        var screen = this.GetAbove<UIScreenDisplayer>()!.Screen;
        _saveData.OnNameChanged.Take(1).Subscribe(_ => screen.Close()).AddToEnabled(this);
    }
}
