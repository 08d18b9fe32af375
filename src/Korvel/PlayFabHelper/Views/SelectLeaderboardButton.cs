/*
 * A click writes this leaderboard into the variable. The mark follows the variable, so it also
 * reacts when something else changes the selection.
 */
using UITools;

namespace PlayFabHelper;

public sealed class SelectLeaderboardButton : BasicButton
{
    [Authored] private LeaderboardData _leaderboard = null!;
    [Authored] private ReactiveLeaderboardVariable _variable = null!;
    [Authored] private SceneObject? _selectedMark;

    public override void ClickAction() => _variable.SetValue(_leaderboard);

    protected override void OnEnabled() => _variable.Property.Subscribe(selected => _selectedMark?.SetActive(selected == _leaderboard)).AddToEnabled(this);
}
