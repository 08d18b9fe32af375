/*
 * Holds the option that stops GameResumerScreenTrigger from showing its screen; false by default.
 */
namespace Tools;

public sealed class GameResumerScreenOptions : LazySingleton<GameResumerScreenOptions>
{
    public readonly BoolOption Disabled = new("gameResumerScreenDisabled2", false);
}
