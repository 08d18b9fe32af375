/*
 * Answers the success and fail events of the minigame with an occasional pooled reaction. React
 * first asks the data whether to show one, then places the pooled object and fills its container.
 * The container also receives this generator, so that the reaction can later come back through
 * DestroyReaction.
 */
using Tools;

namespace Minigames;

/// <summary>Takes a reaction from the pool of its object and puts it at one of the children of the position container.</summary>
public sealed class ResultReactionGenerator : MinigameComponent
{
    [Authored] private ResultReactionData _data = null!;
    [Authored] private SceneObject _positionContainer = null!;

    private PrefabBasedPoolHandler _poolHandler = null!;

    public void DestroyReaction(SceneObject reaction) => _poolHandler.Release(reaction);

    protected override void OnStarted()
    {
        // Fetched before subscribing, because React and DestroyReaction both use it.
        _poolHandler = this.Get<PrefabBasedPoolHandler>()!;
        _events.OnSuccess.Subscribe(_ => React(isCorrect: true)).AddTo(this);
        _events.OnFail.Subscribe(_ => React(isCorrect: false)).AddTo(this);
    }

    private void React(bool isCorrect)
    {
        if (!_data.ShouldDisplayReaction(isCorrect))
            return;

        var reaction = _poolHandler.Get();
        // Needs at least one child in the position container.
        reaction.Transform.Position = _positionContainer.Children.PickOneRandomElement()!.Transform.Position;
        var container = reaction.GetBelow<ResultReactionDataContainer>()!;
        container.SetText(_data.PickRandomReaction(isCorrect));
        container.SetIsCorrect(isCorrect);
        container.SetGenerator(this);
    }
}
