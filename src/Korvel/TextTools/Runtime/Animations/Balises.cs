namespace TextTools;

/// <summary>The tags that labels do not know and that are taken out before a text is shown.</summary>
public static class Balises
{
    public const string AnimationTag = "anim";
    public const string Pause = "<pause>";
}
