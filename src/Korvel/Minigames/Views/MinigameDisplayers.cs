using UITools;

namespace Minigames;

// Views that are shown only in some states of a minigame.

public sealed class DisplayerAccordingToGameState : WidgetWithContent
{
    [Authored] private MinigameEvents _events = null!;
    [Authored] private GameState[] _visibleStates = [];

    protected override void OnStarted() => _events.GameStateProperty.Subscribe(state => Show(Array.IndexOf(_visibleStates, state) >= 0)).AddTo(this);
}

public sealed class ZenModeRelatedDisplayer : WidgetWithContent
{
    [Authored] private bool _hideIfZenModeIfActive = true;
    [Authored] private ZenModeReactiveVariable _zenMode = null!;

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

    protected override void OnEnabled() => _minigameSavedData.OnChanged
        .Prepend(Unit.Default)
        .Subscribe(_ => Show(_minigameScore.Value > 0 && _minigameScore.Value == _minigameSavedData.GetBestScore(_minigame.Key)))
        .AddToEnabled(this);
}

/// <summary>
/// A menu of a minigame. It ignores input for a moment after it appears, so that keys meant for the game press nothing,
/// and then selects its main button.
/// </summary>
public sealed class MinigameMenu : Component
{
    [Authored] private SceneObject _mainButton = null!;
    [Authored] private float _delaySec;

    protected override void OnEnabled() => StartRoutine(Open(this.Get<CanvasGroup>()!));

    private IEnumerator<Wait> Open(CanvasGroup group)
    {
        group.Interactable = false;
        yield return Wait.UnscaledSeconds(_delaySec);
        group.Interactable = true;

        // A popup or the loading screen may lie on top of the menu.
        while (Canvas.FindTopmost(_mainButton.Rect.ToWorld(_mainButton.Rect.Area.Center))?.GetAbove<MinigameMenu>() != this)
            yield return Wait.Frame;
        Focus.SelectByKeys(_mainButton);
    }
}

/// <summary>Provides a fixed minigame to its child views.</summary>
public sealed class MinigameDataSetter : Component
{
    [Authored] private MinigameData _minigame = null!;

    protected override void OnCreated() => this.Get<MinigameDataContainer>()!.SetValue(_minigame);
}
