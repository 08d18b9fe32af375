/*
 * Plays a set of animators when a selection notifies. The generic base does the subscribing while
 * it is enabled, and the subclasses name the holder to watch.
 */
using UITools;

/// <summary>Runs animators whenever the selection of the map changes.</summary>
public abstract class SelectionAnimationTrigger<T> : Component
{
    [Authored] private BasicAnimator[] _animators = [];
    /// <summary>
    /// The holder repeats its current value to a new subscriber. Skipping that one keeps enabling
    /// alone from playing the animation; otherwise it plays on each enabling.
    /// </summary>
    [Authored] private bool _skipLastValueOnSubscribe;

    /// <summary>
    /// Has to deliver its current value on subscribing, or the skip would swallow the first real
    /// change.
    /// </summary>
    protected abstract Observable<T> Selection { get; }

    protected override void OnEnabled() => Selection
        .Skip(_skipLastValueOnSubscribe ? 1 : 0)
        .Subscribe(_ => Array.ForEach(_animators, static animator => animator.Animate()))
        .AddToEnabled(this);
}

public sealed class AnimationTriggerOnSelectedLocationChanged : SelectionAnimationTrigger<LocationData?>
{
    [Authored] private LocationDataReactiveDataHolder _selectedLocation = null!;

    protected override Observable<LocationData?> Selection => _selectedLocation.Property;
}

public sealed class AnimationTriggerOnSelectedPrefectureChanged : SelectionAnimationTrigger<PrefectureData?>
{
    [Authored] private PrefectureDataReactiveDataHolder _selectedPrefecture = null!;

    protected override Observable<PrefectureData?> Selection => _selectedPrefecture.Property;
}
