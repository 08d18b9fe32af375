namespace SpeechBubbles;

/// <summary>An object that can show speech bubbles.</summary>
public interface IBubbleSpeaker
{
    void Speak(BubbleDialogue bubbleDialogue);
}
