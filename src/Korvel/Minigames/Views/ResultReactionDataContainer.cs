/*
 * Carries the state of one displayed reaction: the generator writes text, correctness and itself
 * into it, and the views on the reaction read them from here.
 */
namespace Minigames;

public sealed class ResultReactionDataContainer : Component
{
    [Authored] private ResultReactionData _data = null!;

    private readonly ReactiveValue<string> _text = new("");
    private readonly ReactiveValue<bool> _isCorrect = new();
    /// <summary>
    /// Null until SetGenerator is called; until then DestroyReaction does nothing.
    /// </summary>
    private ResultReactionGenerator? _generator;

    public ResultReactionData Data => _data;

    public ReadOnlyReactiveValue<string> Text => _text;

    public ReadOnlyReactiveValue<bool> IsCorrect => _isCorrect;

    public void SetText(string text) => _text.Value = text;

    public void SetIsCorrect(bool isCorrect) => _isCorrect.Value = isCorrect;

    public void SetGenerator(ResultReactionGenerator generator) => _generator = generator;

    public void DestroyReaction(SceneObject reaction) => _generator?.DestroyReaction(reaction);
}
