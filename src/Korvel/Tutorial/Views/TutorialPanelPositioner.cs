using UITools;

namespace Tutorial;

/// <summary>Moves the panel to the step's position, so that it doesn't cover the highlighted element.</summary>
public sealed class TutorialPanelPositioner : Component
{
    /// <summary>How far it stays from the edge of the screen.</summary>
    [Authored] private float _padding;

    /// <summary>How far from the centre of the screen it stands in the middle position.</summary>
    [Authored] private Vector2 _middleOffset;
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

        var (height, offset) = position switch
        {
            TutorialStep.Position.Top => (1f, new Vector2(0, -_padding)),
            TutorialStep.Position.Bottom => (0f, new Vector2(0, _padding)),
            _ => (0.5f, _middleOffset),
        };
        Rect.AnchorMin = Rect.AnchorMin with { Y = height };
        Rect.AnchorMax = Rect.AnchorMax with { Y = height };
        Rect.Pivot = Rect.Pivot with { Y = height };
        Rect.AnchoredPosition = offset;
    }
}
