using Tools;

namespace PlayFabHelper;

/// <summary>Shows its object with the player's row while that is not among the top rows.</summary>
public sealed class LeaderboardPlayerRelatedElementDisplayer : Component
{
    [Authored] private ModelContainer _dataContainer = null!;

    protected override void OnStarted() => this.ListenClosestModel<LeaderboardModel>().Subscribe(model =>
    {
        _dataContainer.SetValue(model?.Player);
        Object.SetActive(model?.Player != null);
    }).AddTo(this);
}
