/*
 * Fills and draws the list of minigames. MinigamePanelDataSetter puts a minigame or null into the
 * container of each panel, and the views read it through the Minigame() extension and follow its
 * changes. Null stands for a panel with nothing to show: the start button is disabled, the image
 * is turned off and the name is empty. The score text and the new marker also read the saved
 * scores, where -1 means never played.
 */
using System.Globalization;
using Analytics;
using TextTools;
using Tools;
using UITools;

namespace Minigames;

// The list of minigames. The views of a panel show the minigame in their parent MinigameDataContainer.

/// <summary>Fills the panels with the unlocked minigames, and leaves an empty one for each that is still to be found.</summary>
public sealed class MinigamePanelDataSetter : Component
{
    [Authored] private MinigameSavedDataHolder _minigaveSavedData = null!;
    [Authored] private MinigameDataList _gameMinigames = null!;
    [Authored] private MinigameDataContainer[] _dataContainers = [];

    protected override void OnEnabled()
    {
        var unlocked = _minigaveSavedData.ScoresReactiveDict.Keys.ToArray();
        foreach (var (i, container) in _dataContainers.Index())
        {
            // With 5 minigames, 2 of them unlocked, and 8 containers, panels 0 and 1 get their
            // data, 2 to 4 get null and stay active, and 5 to 7 are deactivated.
            container.SetValue(i < unlocked.Length ? _gameMinigames.Get(unlocked[i]) : null);
            if (i >= unlocked.Length)
                container.Object.SetActive(i < _gameMinigames.Value.Length);
        }
    }
}

public sealed class StartMinigameButton : BasicButton
{
    [Authored] private MinigameSavedDataHolder _saveData = null!;

    public override void ClickAction()
    {
        if (this.Minigame().Value is not { } minigame)
            return;

        // Turns a stored -1 into 0, which HasPlayedGame accepts, so opening a minigame is enough
        // to count it as played, even if no round brings a score.
        _saveData.MarkGameAsPlayed(minigame.Key);
        minigame.Open();
    }

    protected override void OnCreated() => this.Minigame().Subscribe(minigame => Enable(minigame != null)).AddTo(this);
}

public sealed class StartMinigameButtonLogger : BasicButton
{
    /// <summary>
    /// Without a minigame the null key adds nothing, and the value is just "MgButton_".
    /// </summary>
    public override void ClickAction() => AnalyticsManager.CurrentPlatform.LogEvent("ButtonClick", "MgButton_" + this.Minigame().Value?.Key);
}

public sealed class MinigameImageView : BasicImage
{
    protected override void OnEnabled() => this.Minigame().Subscribe(minigame =>
    {
        SetEnable(minigame != null);
        SetSprite(minigame?.Image);
    }).AddToEnabled(this);
}

/// <summary>Shows the name of the minigame, or its description.</summary>
public sealed class MinigameTextView : BasicText
{
    [Authored] private bool _showsDescription;

    protected override void OnEnabled() =>
        this.Minigame().Subscribe(minigame => SetText(minigame == null ? "" : _showsDescription ? minigame.Description : minigame.Name)).AddToEnabled(this);
}

/// <summary>Its object is active while the panel has no minigame.</summary>
public sealed class MinigameNotDiscoveredElementDisplayer : Component
{
    protected override void OnCreated() => this.Minigame().Subscribe(minigame => Object.SetActive(minigame == null)).AddTo(this);
}

/// <summary>Marks a minigame that was never played.</summary>
public sealed class NewMinigameElementIndicatorDisplayer : WidgetWithContent
{
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;

    protected override void OnEnabled()
    {
        this.Minigame()
            .Subscribe(minigame => Show(minigame != null && _minigameSavedData.IsGameUnlocked(minigame.Key) && !_minigameSavedData.HasPlayedGame(minigame.Key)))
            .AddToEnabled(this);
        // Hides the marker when a score above 0 arrives while the view is enabled. The change from
        // -1 to 0 made by the start button doesn't pass this filter; the check above sees it the
        // next time it runs.
        _minigameSavedData.ScoresReactiveDict.Replaced
            .Where(score => score.New > 0 && score.Key == this.Minigame().Value?.Key)
            .Subscribe(_ => Show(false))
            .AddToEnabled(this);
    }
}

/// <summary>Shows the best score.</summary>
public sealed class MinigameScoreTextView : BasicText
{
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;
    [Authored] private GameText _withoutScore = new();

    /// <summary>
    /// Both -1, never played, and 0, played without a score, end in the _withoutScore text. The
    /// best score is read when the view is enabled or its minigame changes, so a score saved in
    /// between doesn't update the text.
    /// </summary>
    protected override void OnEnabled() => this.Minigame()
        .Select(minigame => minigame == null ? 0 : _minigameSavedData.GetBestScore(minigame.Key))
        .Subscribe(best => SetText(best > 0 ? best.ToString(CultureInfo.InvariantCulture) : _withoutScore))
        .AddToEnabled(this);
}

internal static class MinigamePanelExtensions
{
    public static ReadOnlyReactiveValue<MinigameData?> Minigame(this Component view) => view.ListenAbove<MinigameData>();
}
