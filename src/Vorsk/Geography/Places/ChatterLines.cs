using ActionSequence;
using SpeechBubbles;
using Tools;

/// <summary>Makes a crowd member say one of the crowd's lines, avoiding those said recently. The crowd is silent during the story's sequences.</summary>
public sealed class ChatterLines : Component, ITriggerable
{
    private static readonly List<BubbleDialogue> Latest = [];

    [Authored] private BubbleDialogue[] _lines = [];

    static ChatterLines() => Engine.OnReset(Latest.Clear);

    public void Trigger(SceneObject? source = null)
    {
        if (ActionSequenceEvents.Instance.ShouldHideUI)
            return;

        var line = _lines.OrderBy(Latest.IndexOf).Take((_lines.Length + 1) / 2).PickOneRandomElement()!;
        Latest.Remove(line);
        Latest.Add(line);
        this.Get<BubbleSpeaker>()!.Speak(line);
    }

    protected override void OnStarted() => ActionSequenceEvents.Instance.OnActionSequenceStarted
        .Where(static sequence => sequence.HideUI)
        .Subscribe(_ => this.Get<BubbleSpeaker>()!.Cancel())
        .AddTo(this);
}
