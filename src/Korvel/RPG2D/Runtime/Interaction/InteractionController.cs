using InputSystemTools;
using RPG2D.Views;
using SceneTools;

namespace RPG2D;

/// <summary>Begins interactions when the player presses the key for it, or taps on something in reach.</summary>
public sealed class InteractionController : Component, IControlMapper
{
    /// <summary>Frames to ignore, so that the press that closed a screen doesn't start an interaction.</summary>
    private const int FrameDelayBuffer = 2;

    [Authored] private InputAction _interactionActionRef = null!;

    private readonly SerialDisposable _disposable = new();
    private readonly SerialDisposable _listening = new();
    private readonly List<RayHit> _hits = [];
    private Interactor _interactor = null!;
    private bool _isListeningToInput;

    public InputAction ActionRef => _interactionActionRef;

    public void Interact()
    {
        if (CanInteract())
            _interactor.Interact();
    }

    public void Interact(IInteractable interactable)
    {
        if (CanInteract())
            _interactor.Interact(interactable);
    }

    public bool CanInteract() => _interactor.Enabled.Value && _isListeningToInput && !SceneLoader.Instance.IsBusy;

    /// <summary>True if the pointer is on an interactable in reach.</summary>
    public bool CanTouchInteract(Vector2 interactorPosition, out IInteractable? interactable)
    {
        interactable = null;
        if (IsInteractingWithUI() || Camera.Main is not { } camera)
            return false;

        PhysicsWorld.Raycast(camera.ToWorld(Pointer.Position), Vector2.Zero, 0, LayerMask.Everything, _hits);
        if (GetInteractableFromRaycastInfo(interactorPosition, _hits) is not { } found || !_interactor.IsPartOfTargetCandidate(found))
            return false;

        interactable = found;
        return true;
    }

    /// <summary>Picks the current target if its indicator was tapped, otherwise the tapped interactable with the highest priority.</summary>
    public IInteractable? GetInteractableFromRaycastInfo(Vector2 interactorPosition, IReadOnlyList<RayHit> hits)
    {
        IInteractable? best = null;
        var bestPriority = -1;
        for (var i = 0; i < hits.Count; i++)
        {
            // The reach area is a collider of the player, but a tap on it is a tap on the ground.
            var collider = hits[i].Collider;
            if (collider == _interactor.Reach)
                continue;

            if (Find<IInteractable>(collider) is { } interactable && interactable.Priority > bestPriority)
                (best, bestPriority) = (interactable, interactable.Priority);
            if (Find<CurrentInteractionTargetIndicatorView>(collider) is { } indicator)
                return indicator.Interactable;
        }

        return best;
    }

    public bool IsInteractingWithUI() => InputUtils.IsPointerOverUIGameObject();

    protected override void OnCreated()
    {
        _interactor = this.Get<Interactor>()!;
        _disposable.AddTo(this);
        _listening.AddTo(this);
    }

    protected override void OnEnabled() =>
        _disposable.Disposable = _interactor.Enabled.QuietFrames(FrameDelayBuffer).Subscribe(Listen);

    protected override void OnDisabled()
    {
        _disposable.Disposable = null;
        Listen(false);
    }

    protected override void OnUpdate()
    {
        if (CanInteract() && InputUtils.IsTouchDown() && CanTouchInteract(Transform.Position, out var interactable))
            _interactor.Interact(interactable);
    }

    /// <summary>A press just after a screen has closed was meant for that screen.</summary>
    private void InteractByKey(ActionEvent press)
    {
        if (Focus.IsReading || !CanInteract() || _interactor.Target.Value == null)
            return;

        press.UseUp();
        _interactor.Interact();
    }

    private static T? Find<T>(Collider collider) where T : class => collider.GetBelow<T>() ?? collider.GetAbove<T>();

    private void Listen(bool listen)
    {
        if (listen == _isListeningToInput)
            return;

        _isListeningToInput = listen;
        if (listen)
        {
            _interactionActionRef.Enable();
            _listening.Disposable = _interactionActionRef.Performed.Subscribe(InteractByKey);
        }
        else
        {
            _interactionActionRef.Disable();
            _listening.Disposable = null;
        }
    }
}
