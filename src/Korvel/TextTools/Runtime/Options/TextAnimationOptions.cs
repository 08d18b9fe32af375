using Tools;

namespace TextTools;

public sealed class TextAnimationOptions : LazySingleton<TextAnimationOptions>
{
    /// <summary>True when letters are to stand still, also while they are typed.</summary>
    public readonly BoolOption TextAnimationDisabled = new("textAnimationDisabled", false);
}
