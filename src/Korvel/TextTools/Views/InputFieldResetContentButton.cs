using UITools;

namespace TextTools;

/// <summary>Empties a field as if the player had done it.</summary>
public sealed class InputFieldResetContentButton : BasicButton
{
    /// <summary>Without one, the nearest field above the button.</summary>
    [Authored] private TextField? _inputField;

    public override void ClickAction()
    {
        var field = _inputField ?? this.GetAbove<TextField>()!;
        field.Text = "";
        field.AnnounceEdited();
    }
}
