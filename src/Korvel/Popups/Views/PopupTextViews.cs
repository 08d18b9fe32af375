/*
 * Copies strings of the parent popup's model into text components. The base class subscribes on
 * start and rewrites the text on each new model, and the subclasses only choose the string.
 */
using TextTools;
using Tools;

namespace Popups.Views;

/// <summary>Shows one text of the parent popup.</summary>
public abstract class PopupTextView : BasicText
{
    protected abstract string GetText(PopupModel model);

    /// <summary>
    /// The null check stays here because the model is null until the popup is first shown, so
    /// GetText can rely on a model.
    /// </summary>
    protected override void OnStarted() => this.ListenAbove<PopupModel>()
        .Subscribe(model => SetText(model == null ? "" : GetText(model)))
        .AddTo(this);
}

public sealed class TitleTextView : PopupTextView
{
    protected override string GetText(PopupModel model) => model.Title;
}

public sealed class DescriptionTextView : PopupTextView
{
    protected override string GetText(PopupModel model) => model.Description;
}

public sealed class ConfirmationButtonTextView : PopupTextView
{
    protected override string GetText(PopupModel model) => model.ConfirmationButtonText;
}

public sealed class CancelButtonTextView : PopupTextView
{
    protected override string GetText(PopupModel model) => model.CancelButtonText;
}
