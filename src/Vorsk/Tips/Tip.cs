using Tools;

/// <summary>A piece of advice to read on the way, for players who have come so far.</summary>
public sealed record Tip(string Key, string Text, int Prefecture, int Group, bool OnlyInPrefecture, Sprite? Image, Color ImageColor) : IGameText
{
    public AudioClip? Audio => null;

    public bool HasAudio() => false;

    public string GetText() => Text;

    public override string ToString() => Text;
}
