/*
 * Each drawer belongs to one word slot and hears of every association, but draws only for a
 * correct one whose word is its own. The line stays until another exercise becomes current or
 * ClearDrawnLines is called.
 */
using UILineDrawing;

/// <summary>Draws a line between a word and its card, from the one that was chosen first.</summary>
public sealed class LineDrawerBetweenTwoAssociatedElements : Component
{
    [Authored] private AssociationExerciceWordElementDataContainer _wordData = null!;
    [Authored] private float _drawAnimationSec = 1;
    [Authored] private int _nAnimationPoints = 29;

    private UILineRenderer _line = null!;

    public void ClearDrawnLines() => _line.Clear();

    protected override void OnCreated()
    {
        _line = this.Get<UILineRenderer>()!;
        this.GetAbove<AssociationExerciceAssociationHandler>()!.OnAssociationDone
            .Where(response => response.IsCorrect && response.WordElement.Word == _wordData.Word.Value)
            .Subscribe(Draw)
            .AddTo(this);
        // Subscribing delivers the current exercise at once; Skip(1) passes over it, so only later
        // changes clear the line.
        this.GetAbove<LessonDataContainer>()!.CurrentExercice.Skip(1).Subscribe(_ => ClearDrawnLines()).AddTo(this);
    }

    private void Draw(AssociationExerciceResponse response)
    {
        var (word, card) = (_wordData.Rect, response.FlashCardElement.Rect);
        // The line grows from its first argument to its second, so the element chosen first is
        // passed first.
        if (response.IsFlashCardSelectedLast)
            _line.DrawLine(word, card, _drawAnimationSec, _nAnimationPoints);
        else
            _line.DrawLine(card, word, _drawAnimationSec, _nAnimationPoints);
    }
}
