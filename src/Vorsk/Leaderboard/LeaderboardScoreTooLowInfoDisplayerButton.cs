using PlayFabHelper;
using TextTools;
using Tools;
using Tooltips;
using UITools;

/// <summary>Shown only on a row without a rank; explains the score needed to be ranked.</summary>
public sealed class LeaderboardScoreTooLowInfoDisplayerButton : BasicButton
{
    [Authored] private TooltipBlueprint _tooltip = null!;
    /// <summary>"#VALUE" is replaced by the score.</summary>
    [Authored] private GameText _text = new();
    [Authored] private ReactiveLeaderboardVariable _leaderboardSelected = null!;

    public override void ClickAction() =>
        TooltipManager.Instance.Create(_tooltip).SetText(_text.Replace("#VALUE", _leaderboardSelected.Value?.MinScore.ToCultureString().Bold())).Show();

    protected override void OnEnabled() => this.ListenClosestModel<IRank>().WhereNotNull().Subscribe(row =>
    {
        Enable(row.Rank <= 0);
        foreach (var image in Object.GetAllBelow<Image>())
            image.Enabled = !IsDisabled;
    }).AddToEnabled(this);
}
