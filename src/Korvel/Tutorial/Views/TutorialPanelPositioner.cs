using UITools;

namespace Tutorial;

/// <summary>Moves the panel to the step's position, so that it doesn't cover the highlighted element.</summary>
public sealed class TutorialPanelPositioner : Component
{
    /// <summary>How far it stays from the edge of the screen.</summary>
    [Authored] private float _padding;
    [Authored] private BasicReversedAnimator[] _animators = [];

    private TutorialStep.Position? _position;

    protected override void OnStarted() =>
        TutorialManager.Instance?.CurrentTutorialStep.Where(static step => step != null).Subscribe(step => MoveTo(step!.BoxPosition)).AddTo(this);

    private void MoveTo(TutorialStep.Position position)
    {
        if (position == _position)
            return;

        _position = position;
        foreach (var animator in _animators)
            animator.Animate();
        Log.Info($"ChangePanelPosition: {position}");

        var (height, distance) = position switch
        {
            TutorialStep.Position.Top => (1f, -_padding),
            TutorialStep.Position.Bottom => (0f, _padding),
            _ => (0.5f, 0f),
        };
        Rect.AnchorMin = Rect.AnchorMin with { Y = height };
        Rect.AnchorMax = Rect.AnchorMax with { Y = height };
        Rect.Pivot = Rect.Pivot with { Y = height };
        Rect.AnchoredPosition = new Vector2(0, distance);
    }
}
