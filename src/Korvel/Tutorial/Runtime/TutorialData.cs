using Tools;

namespace Tutorial;

/// <summary>A short guided tour of a screen, one step after the other.</summary>
public sealed class TutorialData : DataAsset
{
    [Authored] private string _key = "";
    [Authored] private bool _screenStackShouldBeClosed;
    [Authored] private TutorialStep[] _steps = [];

    public string Key => _key;

    /// <summary>True when it begins without any open screen.</summary>
    public bool ScreenStackShouldBeClosed => _screenStackShouldBeClosed;

    public TutorialStep[] Steps => _steps;

    public int NSteps => _steps.Length;

    public TutorialStep GetStep(int index) => _steps[index];
}

/// <summary>Who speaks a step.</summary>
public abstract class TutorialCharacter : DataAsset;

public sealed class SpriteBasedTutorialCharacter : TutorialCharacter
{
    [Authored] private Sprite _image = null!;

    public Sprite Image => _image;
}

/// <summary>What one step says, and the button that leads to the next one.</summary>
public sealed class TutorialStep
{
    [Authored] private GameText? _text;
    [Authored] private TutorialCharacter? _character;
    [Authored] private Position _dialogueBoxPosition;
    [Authored] private StringDataHolder _buttonKey = null!;
    [Authored] private Optional<int> _buttonIndexArrow;
    [Authored] private Optional<StringDataHolder> _highlightedElementKey;
    [Authored] private Optional<int> _hilightedElementIndex;
    [Authored] private Optional<HorizontalPosition> _arrowHorizontalPosition;
    /// <summary>Seconds before the step is shown after the one before it.</summary>
    [Authored] private float _delaySec;

    public enum Position
    {
        Top = 0,
        Bottom = 1,
        Middle = 2,
    }

    public enum HorizontalPosition
    {
        Center = 0,
        Left = 1,
        Right = 2,
    }

    public GameText? Text => _text;

    public TutorialCharacter? Character => _character;

    public Position BoxPosition => _dialogueBoxPosition;

    public string ButtonKey => _buttonKey.Value;

    public StringDataHolder ButtonAsset => _buttonKey;

    /// <summary>Which of several buttons with the key is meant, -1 for any.</summary>
    public int ButtonIndexArrow => _buttonIndexArrow.Enabled ? _buttonIndexArrow.Value : -1;

    public string? HighlightedElementKey => HiglightedElementAsset?.Value;

    public StringDataHolder? HiglightedElementAsset => _highlightedElementKey.Enabled ? _highlightedElementKey.Value : null;

    public int HighlightedElementIndex => _hilightedElementIndex.Enabled ? _hilightedElementIndex.Value : -1;

    public HorizontalPosition ArrowHorizontalPositon => _arrowHorizontalPosition.Enabled ? _arrowHorizontalPosition.Value : HorizontalPosition.Center;

    public float StartDelaySec => _delaySec;
}
