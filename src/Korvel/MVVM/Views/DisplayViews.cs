/*
 * Binds display interfaces to base classes that listen to the nearest model and switch objects on
 * or off. The first four views pass on a flag of the model, so false and a missing interface both
 * hide the object. The last three ask only whether there is a model of the required type.
 */
using Tools;

namespace MVVM;

// Each shows its object, or one of two, depending on the nearest model.

public sealed class DisplayBackgroundView : BaseReactiveDisplayerView<IDisplayBackground>
{
    protected override bool ShouldDisplay(IDisplayBackground model) => model.DisplayBackground;
}

public sealed class DisplayDeleteButtonView : BaseReactiveDisplayerView<IDisplayDeleteButton>
{
    protected override bool ShouldDisplay(IDisplayDeleteButton model) => model.DisplayDeleteButton;
}

public sealed class DisplayIndicatorView : BaseReactiveDisplayerView<IDisplayIndicator>
{
    protected override bool ShouldDisplay(IDisplayIndicator model) => model.DisplayIndicator;
}

public sealed class DisplaySecondaryIndicatorView : BaseReactiveDisplayerView<IDisplaySecondaryIndicator>
{
    protected override bool ShouldDisplay(IDisplaySecondaryIndicator model) => model.DisplaySecondaryIndicator;
}

/// <summary>
/// A model without the interface counts as false, so the second object is shown.
/// </summary>
public sealed class LockRelatedSwitcherView : BaseReactiveSwitcherView<IDisplayLock>
{
    protected override bool ShouldDisplay(IDisplayLock model) => model.DisplayLock;
}

/// <summary>
/// The interface alone decides here; whether the model has a clip to play is not asked.
/// </summary>
public sealed class AudioDisplayer : BaseInterfaceRelatedDisplayerView<IAudio>;

public sealed class HintDisplayer : BaseInterfaceRelatedDisplayerView<IHint>;

/// <summary>Shows its object while there is any model.</summary>
public sealed class DisplayView : BaseInterfaceRelatedDisplayerView<object>;
