/*
 * Shows or hides content according to the game state, zen mode, the open question screen or the
 * saved scores. Each component reduces its source to one boolean and hands it to Show, or to
 * SetActive for a list of objects.
 */
using UIFlow;
using UITools;

namespace Minigames;

// Views that are shown only in some states of a minigame.

public sealed class DisplayerAccordingToGameState : WidgetWithContent
{
    [Authored] private MinigameEvents _events = null!;
    [Authored] private GameState[] _visibleStates = [];

    /// <summary>
    /// IndexOf gives -1 for a state that isn't listed, so an empty list hides the content in all
    /// states.
    /// </summary>
    protected override void OnStarted() => _events.GameStateProperty.Subscribe(state => Show(Array.IndexOf(_visibleStates, state) >= 0)).AddTo(this);
}

/// <summary>Shows the menu of a paused game, unless it pauses only for the question whether to leave.</summary>
public sealed class PauseMenuDisplayer : WidgetWithContent
{
    [Authored] private MinigameEvents _events = null!;
    [Authored] private UIScreen _question = null!;

    /// <summary>
    /// Combining both sources brings the menu back when the question closes while the game is still
    /// paused, although the state itself doesn't change then.
    /// </summary>
    protected override void OnStarted() => _events.GameStateProperty
        .CombineLatest(_question.IsInStack, static (state, isAsked) => state == GameState.Paused && !isAsked)
        .Subscribe(Show)
        .AddTo(this);
}

public sealed class ZenModeRelatedDisplayer : WidgetWithContent
{
    [Authored] private bool _hideIfZenModeIfActive = true;
    [Authored] private ZenModeReactiveVariable _zenMode = null!;

    /// <summary>
    /// With the flag true, zen on gives true != true and hides the content, while zen off shows it.
    /// With the flag false it is the other way round.
    /// </summary>
    protected override void OnStarted() => _zenMode.Property.Subscribe(isZen => Show(isZen != _hideIfZenModeIfActive)).AddTo(this);
}

public sealed class ZenModeRelatedDisplayers : Component
{
    [Authored] private bool _hideIfZenModeIfActive = true;
    [Authored] private SceneObject[] _contents = [];
    [Authored] private ZenModeReactiveVariable _zenMode = null!;

    protected override void OnStarted() =>
        _zenMode.Property.Subscribe(isZen => Array.ForEach(_contents, content => content.SetActive(isZen != _hideIfZenModeIfActive))).AddTo(this);
}

/// <summary>Shown while the round's score is the stored best score and above 0.</summary>
public sealed class MinigameBestScoreIndicatorDisplayer : WidgetWithContent
{
    [Authored] private GameScoreVariable _minigameScore = null!;
    [Authored] private MinigameData _minigame = null!;
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;

    /// <summary>
    /// The score isn't observed here: the test runs on enabling, through Prepend, and on each
    /// change of the saved data. A round score of 120 with a stored best of 120 shows the content;
    /// 80 hides it.
    /// </summary>
    protected override void OnEnabled() => _minigameSavedData.OnChanged
        .Prepend(Unit.Default)
        .Subscribe(_ => Show(_minigameScore.Value > 0 && _minigameScore.Value == _minigameSavedData.GetBestScore(_minigame.Key)))
        .AddToEnabled(this);
}
