/*
 * Follows the questions announced above its object and puts the image of the current statement on
 * the SpriteRenderer. A null question, or one whose statement is not an image, turns the renderer
 * off.
 */
using Tools;

/// <summary>Shows the picture of a question.</summary>
public sealed class TestQuestionStatementSpriteView : Component
{
    /// <summary>When true, the sprite of the first question is kept.</summary>
    [Authored] private bool _isTestStatic;

    private SpriteRenderer _spriteRenderer = null!;

    protected override void OnCreated() => _spriteRenderer = this.Get<SpriteRenderer>()!;

    protected override void OnStarted()
    {
        Observable<TestQuestion?> questions = this.ListenAbove<TestQuestion>();
        if (_isTestStatic)
        {
            // Null questions are filtered out below, so Show can't hide the renderer while none
            // has come; it is turned off here. Take(1) then ends the subscription after the first
            // question.
            _spriteRenderer.Enabled = false;
            questions = questions.Where(static question => question != null).Take(1);
        }

        questions.Subscribe(Show).AddTo(this);
    }

    private void Show(TestQuestion? question)
    {
        var statement = question?.Statement as ImageQuestionStatement;
        _spriteRenderer.Enabled = statement != null;
        if (statement != null)
            _spriteRenderer.Sprite = statement.Image;
    }
}
