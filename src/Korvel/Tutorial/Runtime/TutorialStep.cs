/*
 * Holds the authored data of one tutorial step and exposes it read-only to the views. Optional
 * settings are resolved here, so callers never see the wrapper: a disabled index becomes -1, a
 * disabled highlight key becomes null and a disabled arrow side becomes Center. The arrow and
 * highlighter views test for exactly these values, so change both sides together.
 */
using Tools;

namespace Tutorial;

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
    /// <summary>The delay in seconds between the previous step and this one.</summary>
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

    /// <summary>The index among several buttons with the key; -1 for any.</summary>
    public int ButtonIndexArrow => _buttonIndexArrow.Enabled ? _buttonIndexArrow.Value : -1;

    /// <summary>
    /// Null when the step highlights nothing, which makes TutorialHighlighterView hide its panels.
    /// </summary>
    public string? HighlightedElementKey => HiglightedElementAsset?.Value;

    public StringDataHolder? HiglightedElementAsset => _highlightedElementKey.Enabled ? _highlightedElementKey.Value : null;

    /// <summary>
    /// With -1 the highlighter takes the first element it finds with the key; with 2 it takes one
    /// whose GetIndex is 2.
    /// </summary>
    public int HighlightedElementIndex => _hilightedElementIndex.Enabled ? _hilightedElementIndex.Value : -1;

    public HorizontalPosition ArrowHorizontalPositon => _arrowHorizontalPosition.Enabled ? _arrowHorizontalPosition.Value : HorizontalPosition.Center;

    public float StartDelaySec => _delaySec;
}
