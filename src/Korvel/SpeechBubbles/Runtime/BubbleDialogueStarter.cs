using Tools;

namespace SpeechBubbles;

/// <summary>Makes a speaker show a fixed line when triggered.</summary>
public sealed class BubbleDialogueStarter : Component, ITriggerable
{
    [Authored] private BubbleDialogue _dialogue = null!;
    /// <summary>If unset, the nearest parent speaker is used.</summary>
    [Authored] private Optional<BubbleSpeaker?> _bubbleSpeaker;

    private IBubbleSpeaker? _speaker;

    public void Trigger(SceneObject? source = null) => (_speaker ??= FindSpeaker())?.Speak(_dialogue);

    protected override void OnCreated() => _speaker = FindSpeaker();

    private IBubbleSpeaker? FindSpeaker() => _bubbleSpeaker.Or(null) is { IsDestroyed: false } speaker ? speaker : this.GetAbove<IBubbleSpeaker>();
}
