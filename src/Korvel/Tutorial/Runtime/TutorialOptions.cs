/*
 * Holds the switch, on by default, that TutorialStarter checks before it starts a tutorial.
 */
using Tools;

namespace Tutorial;

public sealed class TutorialOptions : LazySingleton<TutorialOptions>
{
    public readonly BoolOption Enable = new("tutoEnable", true);
}
