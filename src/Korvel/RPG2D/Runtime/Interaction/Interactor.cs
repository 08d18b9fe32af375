using Tools2D;

namespace RPG2D;

/// <summary>
/// Tracks the interactables in the player's reach, selects one as the target and starts interactions with it. The reach is the
/// trigger collider on its body.
/// </summary>
public sealed class Interactor : Component
{
    private readonly ReactiveValue<IInteractable?> _target = new();
    private readonly ReactiveValue<bool> _enabled = new(true);
    private readonly Subject<IInteractable> _onInteractionStarted = new();
    private readonly SerialDisposable _interactionDisposable = new();

    /// <summary>In the order of entering. An interactable with two colliders in reach is listed twice.</summary>
    private readonly List<IInteractable> _targetCandidates = [];
    private DirectionDataContainer? _directionDataContainer;
    private IInteractable? _currentInteractable;
    private IInteractable? _preferred;

    /// <summary>
    /// Whom the player has spoken to, until the player moves. Whom a task names then comes before the partner, and the partner before whom
    /// they face.
    /// </summary>
    private IInteractable? _partner;

    public ReadOnlyReactiveValue<IInteractable?> Target => _target;

    public Observable<IInteractable> OnInteractionStarted => _onInteractionStarted;

    public new ReadOnlyReactiveValue<bool> Enabled => _enabled;

    /// <summary>The trigger collider that defines the reach.</summary>
    public Collider? Reach { get; private set; }

    /// <summary>Whom the player has walked up to by a click: the target while in reach, until the next interaction.</summary>
    public IInteractable? Preferred
    {
        get => _preferred;
        set
        {
            _preferred = value;
            RefreshTarget();
        }
    }

    public void Enable(bool enable) => _enabled.Value = enable;

    public void Interact() => Interact(_target.Value);

    public void Interact(IInteractable? interactable)
    {
        if (interactable == null || !_enabled.Value)
            return;

        (_preferred, _partner) = (null, interactable as NPCInteractable);
        _target.Value = interactable;
        _onInteractionStarted.OnNext(interactable);
        _currentInteractable = interactable;
        interactable.PreInteractionAction(this);
        _interactionDisposable.Disposable = GetInteractionAction(interactable)
            .Take(1)
            .Subscribe(static _ => { }, _ => Finish(interactable));

        if (interactable.IsImpactingInteractorDirection && _directionDataContainer is { } facing)
        {
            facing.SetIsSpinning(false);
            facing.SetDirection(interactable.Transform.Position - Transform.Position);
        }
    }

    public void StopCurrentInteraction() => _currentInteractable?.CancelInteraction();

    public bool IsPartOfTargetCandidate(IInteractable interactable) => _targetCandidates.Contains(interactable);

    public void AddCandidate(IInteractable interactable)
    {
        _targetCandidates.Add(interactable);
        RefreshTarget();
    }

    public void RemoveCandidate(IInteractable interactable)
    {
        _targetCandidates.Remove(interactable);
        RefreshTarget();
    }

    /// <summary>Chooses by the player's preference, then what the player faces, then priority, then what is nearest.</summary>
    public void RefreshTarget()
    {
        IInteractable? best = null;
        foreach (var candidate in _targetCandidates)
            if (best == null || IsBetter(candidate, best))
                best = candidate;
        _target.Value = best;
    }

    public Observable<Unit> GetInteractionAction(IInteractable interactable)
    {
        if (interactable.Transform.Object.Get<IInteractionAnimator>() is not { } animator)
            return interactable.InteractionAction(this);

        return animator.Animate(this).TakeLast(1).Select(_ => interactable.InteractionAction(this)).Switch();
    }

    protected override void OnCreated()
    {
        _interactionDisposable.AddTo(this);
        Reach = this.GetAllBelow<Collider>(includeInactive: true).Find(static collider => collider.IsTrigger);
        _directionDataContainer = this.Get<DirectionDataContainer>();
        _directionDataContainer?.MovementProperty.Subscribe(_ => RefreshTarget()).AddTo(this);
    }

    /// <summary>The best candidate can change without any entering or leaving: somebody walks, or a new task raises a priority.</summary>
    protected override void OnPhysicsUpdate()
    {
        if (_directionDataContainer is { IsMoving.Value: true })
            _partner = null;
        if (_targetCandidates.Count > 1 && _enabled.Value)
            RefreshTarget();
    }

    protected override void OnContactEntered(Contact contact)
    {
        if (contact.Own != Reach || contact.Other.Get<IInteractable>() is not { } interactable)
            return;

        if (interactable is AutoInteractor)
        {
            Interact(interactable);
            return;
        }

        AddCandidate(interactable);
    }

    protected override void OnContactExited(Contact contact)
    {
        if (contact.Own != Reach || contact.Other.Get<IInteractable>() is not { } interactable)
            return;

        // An automatic interactable was never a candidate, but is still the target.
        RemoveCandidate(interactable);
    }

    private bool IsBetter(IInteractable one, IInteractable other)
    {
        if (one == _preferred || other == _preferred)
            return one == _preferred;
        if (_partner != null && one.Priority != other.Priority)
            return one.Priority > other.Priority;
        if (one == _partner || other == _partner)
            return one == _partner;

        var isFaced = IsFaced(one);
        if (isFaced != IsFaced(other))
            return isFaced;

        return one.Priority != other.Priority ? one.Priority > other.Priority : DistanceTo(one) < DistanceTo(other);
    }

    private bool IsFaced(IInteractable interactable) =>
        _directionDataContainer?.CurrentDirection.IsFacing(Transform.Position, interactable.Transform.Position) ?? false;

    private float DistanceTo(IInteractable interactable) => Vector2.Distance(Transform.Position, interactable.Transform.Position);

    private void Finish(IInteractable interactable)
    {
        if (_currentInteractable == interactable)
            _currentInteractable = null;
    }
}
