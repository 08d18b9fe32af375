/*
 * Builds a popup from authored fields and shows it each time it is triggered. An optional field
 * that is switched off has its setter skipped, which leaves that part of the builder untouched.
 */
using Tools;

namespace Popups;

/// <summary>Shows an authored popup, whose buttons only close it.</summary>
public sealed class PopupDisplayerTriggerable : Component, ITriggerable
{
    [Authored] private PopupBlueprint _popup = null!;
    [Authored] private Optional<GameText> _description;
    [Authored] private Optional<GameText> _title;
    [Authored] private Optional<GameText> _confirmButtonText;
    [Authored] private Optional<GameText> _cancelButtonText;
    [Authored] private Optional<Sprite> _image;

    public void Trigger(SceneObject? source = null)
    {
        // The enabled flag of a button's text also decides whether that button exists: with only
        // the confirm text enabled, the popup asks for a confirm button and no cancel button.
        var popup = PopupManager.Instance.Create(_popup)
            .SetHasConfirmButton(_confirmButtonText.Enabled)
            .SetHasCancelButton(_cancelButtonText.Enabled);
        if (_description.Enabled)
            popup.SetDescription(_description.Value);
        if (_title.Enabled)
            popup.SetTitle(_title.Value);
        if (_image.Enabled)
            popup.SetImage(_image.Value);
        if (_confirmButtonText.Enabled)
            popup.SetConfirmationButtonText(_confirmButtonText.Value);
        if (_cancelButtonText.Enabled)
            popup.SetCancelButtonText(_cancelButtonText.Value);
        popup.Show();
    }
}
