using Tools;
using UITools;

namespace Tutorial;

/// <summary>Advances the tutorial when the current step waits for this button. The button's own action is handled by other components.</summary>
public sealed class TutorialNextStepButton : BasicButton, ITutorialNextStep
{
    [Authored] private StringDataHolder _key = null!;
    /// <summary>True for the panel's own button, which also advances a step whose button is not on the screen.</summary>
    [Authored] private bool _standsInForOthers;

    public string Key => _key.Value;

    /// <summary>True when what the key names is on the screen.</summary>
    public static bool IsThere(string? key) => Scenes.FindAll<ITutorialNextStep>().Exists(awaited => awaited.Key == key);

    public override void ClickAction()
    {
        if (TutorialManager.Instance is { CurrentTutorialStep.Value: { } step } manager && (step.ButtonKey == Key || _standsInForOthers && !IsThere(step.ButtonKey)))
            manager.GoToNextStep();
    }
}
