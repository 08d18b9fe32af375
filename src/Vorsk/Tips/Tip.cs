using Tools;

/// <summary>A loading-screen tip, for players who have reached its prefecture and group.</summary>
public sealed record Tip(string Key, string Text, int Prefecture, int Group, bool OnlyInPrefecture, Sprite? Image, Color ImageColor) : IGameText
{
    public AudioClip? Audio => null;

    public bool HasAudio() => false;

    public string GetText() => Text;

    public override string ToString() => Text;
}
