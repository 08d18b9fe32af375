namespace TextTools;

/// <summary>Custom markup tags that labels don't support, and that are stripped before a text is shown.</summary>
public static class Balises
{
    public const string AnimationTag = "anim";
    public const string Pause = "<pause>";
}
