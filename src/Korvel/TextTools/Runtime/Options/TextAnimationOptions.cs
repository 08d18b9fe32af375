using Tools;

namespace TextTools;

public sealed class TextAnimationOptions : LazySingleton<TextAnimationOptions>
{
    /// <summary>True to disable text animations, including the typing animation.</summary>
    public readonly BoolOption TextAnimationDisabled = new("textAnimationDisabled", false);
}
