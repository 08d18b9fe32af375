using SpeechBubbles;
using Tools;

/// <summary>Lets somebody of a crowd say one of the crowd's lines, but not the one that another has just said.</summary>
public sealed class ChatterLines : Component, ITriggerable
{
    private static BubbleDialogue? _latest;

    [Authored] private BubbleDialogue[] _lines = [];

    public void Trigger(SceneObject? source = null)
    {
        _latest = _lines.Where(static line => line != _latest).PickOneRandomElement() ?? _lines[0];
        this.Get<BubbleSpeaker>()!.Speak(_latest);
    }
}
