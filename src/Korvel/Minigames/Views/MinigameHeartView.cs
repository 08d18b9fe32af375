/*
 * Shows one life as a heart, numbered by its sibling index plus one. Init makes the hearts appear
 * in turn, NotStarted hides them at once, and a change of the remaining lives animates the hearts
 * it affects. Hearts numbered above the total deactivate themselves and subscribe to nothing.
 */
using UITools;

namespace Minigames;

/// <summary>One life: the first among its siblings is the last to be lost.</summary>
public sealed class MinigameHeartView : Component
{
    private const float DelayPerHeartSec = 0.2f;

    [Authored] private GameLifeNumberData _totalLife = null!;
    [Authored] private GameLife _remainingLife = null!;
    [Authored] private MinigameEvents _events = null!;

    private ScaleAnimator _scaleAnimator = null!;
    /// <summary>
    /// Turns false as soon as vanishing starts, while the object stays active until the animation
    /// ends.
    /// </summary>
    private bool _isShown;

    private int Number => Object.SiblingIndex + 1;

    protected override void OnCreated()
    {
        _scaleAnimator = this.Get<ScaleAnimator>()!;
        if (Number > _totalLife.Value)
        {
            Object.SetActive(false);
            return;
        }

        _events.GameStateProperty.Subscribe(Follow).AddTo(this);
        _remainingLife.Property.Skip(1).Subscribe(Follow).AddTo(this);
    }

    private void Follow(GameState state)
    {
        if (state == GameState.Init)
            Appear((Number - 1) * DelayPerHeartSec);
        else if (state == GameState.NotStarted)
            Object.SetActive(_isShown = false);
    }

    /// <summary>
    /// Acts only if the wanted visibility differs from _isShown. With 2 lives left, heart 3 gives 2
    /// &gt;= 3, which is false, and vanishes if shown; heart 2 gives true and stays. The refill
    /// during Init is ignored here, because the state handler shows the hearts then.
    /// </summary>
    private void Follow(int lives)
    {
        // Losing the last life has already ended the game.
        if (_events.CurrentState is not (GameState.Started or GameState.GameOver) || lives >= Number == _isShown)
            return;

        if (_isShown)
            Vanish();
        else
            Appear(0);
    }

    private void Appear(float delay)
    {
        Object.SetActive(_isShown = true);
        _scaleAnimator.Kill();
        _scaleAnimator.Animate(delay: delay);
    }

    private void Vanish()
    {
        _isShown = false;
        _scaleAnimator.Kill();
        _scaleAnimator.ReverseAnimate(() => Object.SetActive(false));
    }
}
