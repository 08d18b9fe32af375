namespace SpeechBubbles;

/// <summary>Forwards lines to a speaker on another object.</summary>
public sealed class BubbleSpeakerContainer : Component
{
    [Authored] private BubbleSpeaker _bubbleSpeaker = null!;

    public void Speak(BubbleDialogue bubbleDialogue) => _bubbleSpeaker.Speak(bubbleDialogue);
}
