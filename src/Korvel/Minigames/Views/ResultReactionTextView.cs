/*
 * Keeps the label in the text and colour of the reaction container above it, following changes
 * while enabled.
 */
using TextTools;

namespace Minigames;

public sealed class ResultReactionTextView : BasicText
{
    protected override void OnEnabled()
    {
        var container = this.GetAbove<ResultReactionDataContainer>()!;
        container.Text.Subscribe(SetText).AddToEnabled(this);
        container.IsCorrect.Subscribe(isCorrect => SetColor(container.Data.GetColor(isCorrect))).AddToEnabled(this);
    }
}
