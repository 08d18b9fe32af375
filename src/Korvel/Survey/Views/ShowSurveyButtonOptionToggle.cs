/*
 * Ties a toggle to the shared option that shows the feedback button.
 */
using UITools;

namespace Survey;

public sealed class ShowSurveyButtonOptionToggle() : OptionToggle(SurveyOptions.Instance.ShowSurveyButton);
