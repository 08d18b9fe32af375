namespace Engine2D;

/// <summary>Sets the opacity, interactability and pointer blocking of its object and all descendants.</summary>
public sealed class CanvasGroup : Component
{
    [Authored] private float _alpha = 1;
    [Authored] private bool _interactable = true;
    [Authored] private bool _blocksPointer = true;

    /// <summary>From 0, invisible, to 1. Invisible graphics still receive pointer events.</summary>
    public float Alpha
    {
        get => _alpha;
        set => _alpha = value;
    }

    /// <summary>False to disable all widgets in the group.</summary>
    public bool Interactable
    {
        get => _interactable;
        set => _interactable = value;
    }

    /// <summary>False to let the pointer through to what lies behind the group.</summary>
    public bool BlocksPointer
    {
        get => _blocksPointer;
        set => _blocksPointer = value;
    }
}
