using UITools;

namespace TextTools;

/// <summary>Shows its content while the text field on its object is not empty.</summary>
public sealed class ShownWhileFieldHasText : WidgetWithContent
{
    private TextField _field = null!;

    protected override void OnCreated() => _field = this.Get<TextField>()!;

    // A text that is set silently raises no event, so the field is asked every frame.
    protected override void OnLateUpdate() => Show(_field.Text.Length > 0);
}
