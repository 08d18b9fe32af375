/*
 * Holds the shared option that ObjectSwitcherAccordingToSurveyDisplayOption and
 * ShowSurveyButtonOptionToggle both use.
 */
using Tools;

namespace Survey;

public sealed class SurveyOptions : LazySingleton<SurveyOptions>
{
    public readonly BoolOption ShowSurveyButton = new("showSurveyButton", true);
}
