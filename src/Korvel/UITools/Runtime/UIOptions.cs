/*
 * Gives the interface one shared scroll sensitivity option, created with 0.5.
 */
using Tools;

namespace UITools;

public sealed class UIOptions : LazySingleton<UIOptions>
{
    public readonly FloatOption ScrollSensitivity = new("scrollSensitivity", 0.5f);
}
