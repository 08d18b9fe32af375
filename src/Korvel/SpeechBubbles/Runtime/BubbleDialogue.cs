using Tools;

namespace SpeechBubbles;

/// <summary>A short line shown in a speech bubble.</summary>
public abstract class BubbleDialogue : DataAsset
{
    [Authored] private float _durationSec = 2.5f;
    [Authored] private Optional<GameSound?> _sound;

    /// <summary>How long the bubble stays.</summary>
    public float DurationSec => _durationSec;

    public GameSound? Sound => _sound.Or(null);
}

/// <summary>A line that is the same in all languages.</summary>
public sealed class TextBubbleDialogue : BubbleDialogue, IHasText
{
    [Authored] private string _text = "";

    public string GetText() => _text;
}

public sealed class GameTextBasedBubbleDialogue : BubbleDialogue, IHasText
{
    [Authored] private GameText _gameText = new();

    public GameText GetGameText() => _gameText;

    public string GetText() => _gameText;
}

/// <summary>A line made of sprites.</summary>
public sealed class ImagesBubbleDialogue : BubbleDialogue
{
    [Authored] private SpriteWithColor[] _images = [];

    public SpriteWithColor[] GetImages() => _images;
}

/// <summary>Holds the line shown by the views on its object and its children.</summary>
public sealed class BubbleDialogueDataContainer : ReactivePropertyDataContainer<BubbleDialogue?>;
