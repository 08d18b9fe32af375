using SpeechBubbles;
using Tools;

/// <summary>Lets somebody of a crowd say one of the crowd's lines, but none of those that others have just said.</summary>
public sealed class ChatterLines : Component, ITriggerable
{
    private static readonly List<BubbleDialogue> Latest = [];

    [Authored] private BubbleDialogue[] _lines = [];

    static ChatterLines() => Engine.OnReset(Latest.Clear);

    public void Trigger(SceneObject? source = null)
    {
        var line = _lines.OrderBy(Latest.IndexOf).Take((_lines.Length + 1) / 2).PickOneRandomElement()!;
        Latest.Remove(line);
        Latest.Add(line);
        this.Get<BubbleSpeaker>()!.Speak(line);
    }
}
