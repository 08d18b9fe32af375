/*
 * Collects a popup's content in a PopupModel and hands it to a displayer. Each Set method copies
 * the current model with one property changed, stores the copy in the builder and returns that
 * same builder. Calls can therefore be chained in any order before Show, which passes the builder
 * to its PopupDisplayer.
 */
namespace Popups;

/// <summary>Builds a popup step by step, then shows it.</summary>
public sealed class PopupBuilder(PopupDisplayer displayer, PopupBlueprint blueprint)
{
    public PopupDisplayer Displayer { get; } = displayer;

    public PopupBlueprint Blueprint { get; } = blueprint;

    /// <summary>
    /// Properties that no Set call touches keep the defaults of PopupModel.
    /// </summary>
    public PopupModel Model { get; set; } = new();
}

public static class PopupBuilderExtensions
{
    public static PopupBuilder SetDescription(this PopupBuilder builder, string description) =>
        builder.With(builder.Model with { Description = description });

    public static PopupBuilder SetTitle(this PopupBuilder builder, string title) =>
        builder.With(builder.Model with { Title = title });

    public static PopupBuilder SetImage(this PopupBuilder builder, Sprite? image) =>
        builder.With(builder.Model with { Image = image });

    public static PopupBuilder SetConfirmationButtonText(this PopupBuilder builder, string text) =>
        builder.With(builder.Model with { ConfirmationButtonText = text });

    public static PopupBuilder SetCancelButtonText(this PopupBuilder builder, string text) =>
        builder.With(builder.Model with { CancelButtonText = text });

    public static PopupBuilder SetConfirmAction(this PopupBuilder builder, Action? action) =>
        builder.With(builder.Model with { ConfirmationAction = action });

    public static PopupBuilder SetCancelAction(this PopupBuilder builder, Action? action) =>
        builder.With(builder.Model with { CancelAction = action });

    /// <summary>
    /// Changes only this flag and leaves the confirm action in place.
    /// </summary>
    public static PopupBuilder SetClosePopupOnConfirmation(this PopupBuilder builder, bool closes) =>
        builder.With(builder.Model with { ClosePopupOnConfirmation = closes });

    public static PopupBuilder SetClosePopupOnCancel(this PopupBuilder builder, bool closes) =>
        builder.With(builder.Model with { ClosePopupOnCancel = closes });

    public static PopupBuilder SetClosePopupOnBackground(this PopupBuilder builder, bool closes) =>
        builder.With(builder.Model with { ClosePopupOnBackground = closes });

    /// <summary>
    /// Hiding the button keeps its text and action in the model.
    /// </summary>
    public static PopupBuilder SetHasConfirmButton(this PopupBuilder builder, bool hasButton) =>
        builder.With(builder.Model with { HasConfirmButton = hasButton });

    public static PopupBuilder SetHasCancelButton(this PopupBuilder builder, bool hasButton) =>
        builder.With(builder.Model with { HasCancelButton = hasButton });

    /// <summary>
    /// Takes no value, so a later call in the chain can't clear the flag.
    /// </summary>
    public static PopupBuilder SetIsRisky(this PopupBuilder builder) =>
        builder.With(builder.Model with { IsRisky = true });

    /// <summary>Opens the popup and returns its object.</summary>
    public static SceneObject Show(this PopupBuilder builder) => builder.Displayer.ShowPopup(builder);

    /// <summary>
    /// Changes the builder in place, so chains started from one builder share its model and the
    /// last value wins: SetTitle("A") followed by SetTitle("B") leaves "B".
    /// </summary>
    private static PopupBuilder With(this PopupBuilder builder, PopupModel model)
    {
        builder.Model = model;
        return builder;
    }
}
