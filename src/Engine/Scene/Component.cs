namespace Engine2D;

/// <summary>
/// One behaviour of a scene object. Fields are initialised by the constructor; the engine calls the steps declared here in
/// authored order, and an exception in one never stops the others.
/// </summary>
public abstract class Component
{
    [Authored] private bool _enabled = true;
    private List<IDisposable>? _untilDestroyed;
    private List<IDisposable>? _untilDisabled;

    /// <summary>The object that carries this component.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public Transform Transform => Object.Transform;

    /// <summary>The <see cref="RectTransform"/> of an interface object. Throws on a world object.</summary>
    public RectTransform Rect => Object.Rect;

    public bool IsDestroyed { get; internal set; }

    /// <summary>True while the component is enabled on an object that is active in the hierarchy.</summary>
    public bool IsRunning { get; private set; }

    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;

            _enabled = value;
            RefreshRunning();
            Steps.OrderChanged(Object);
        }
    }

    internal bool HasRoutines { get; set; }
    internal bool WasCreated { get; private set; }
    internal bool WasStarted { get; private set; }
    internal StepKinds Kinds { get; }

    protected Component() => Kinds = Steps.KindsOf(GetType());

    /// <summary>Once, when the object is first active in the hierarchy, before any component is enabled.</summary>
    protected virtual void OnCreated() { }

    protected virtual void OnEnabled() { }

    /// <summary>Once, before the first physics or frame step.</summary>
    protected virtual void OnStarted() { }

    /// <summary>Every fixed step of <see cref="Time.PhysicsStep"/> seconds, before bodies move.</summary>
    protected virtual void OnPhysicsUpdate() { }

    protected virtual void OnUpdate() { }

    /// <summary>After tweens and routines of the frame.</summary>
    protected virtual void OnLateUpdate() { }

    protected virtual void OnDisabled() { }

    protected virtual void OnDestroyed() { }

    /// <summary>Called when a collider of this object's body starts touching another, even on disabled components.</summary>
    protected virtual void OnContactEntered(Contact contact) { }

    /// <summary>Every physics step while two colliders touch.</summary>
    protected virtual void OnContactStayed(Contact contact) { }

    protected virtual void OnContactExited(Contact contact) { }

    /// <summary>Starts a coroutine. It ends when the object is deactivated or destroyed.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => Routine.Start(steps, this);

    public void StopRoutines() => Routine.StopAll(this);

    /// <summary>Removes the component at the end of the frame.</summary>
    public void Destroy() => Steps.MarkDestroyed(this);

    /// <summary>Destroys the component immediately.</summary>
    public void DestroyNow()
    {
        if (IsDestroyed)
            return;

        Object.Detach(this);
        StopRunning();
        RunDestroyed();
    }

    /// <summary>Disposes the subscription with this component.</summary>
    internal void KeepUntilDestroyed(IDisposable subscription) => Keep(ref _untilDestroyed, subscription, !IsDestroyed);

    /// <summary>Disposes the subscription when this component stops running.</summary>
    internal void KeepUntilDisabled(IDisposable subscription) => Keep(ref _untilDisabled, subscription, !IsDestroyed && IsRunning);

    internal void RunCreated()
    {
        if (WasCreated || IsDestroyed)
            return;

        WasCreated = true;
        Steps.Guard(this, static component => component.OnCreated());
    }

    internal void RefreshRunning()
    {
        if (!_enabled || !Object.ActiveInHierarchy)
            StopRunning();
        else if (!IsRunning && !IsDestroyed && WasCreated)
        {
            IsRunning = true;
            Steps.Guard(this, static component => component.OnEnabled());
        }
    }

    internal void StopRunning()
    {
        if (!IsRunning)
            return;

        IsRunning = false;
        Steps.Guard(this, static component => component.OnDisabled());
        DisposeAll(ref _untilDisabled);
    }

    internal void RunStarted()
    {
        if (WasStarted || !IsRunning)
            return;

        WasStarted = true;
        Steps.Guard(this, static component => component.OnStarted());
    }

    internal void RunDestroyed()
    {
        if (IsDestroyed)
            return;

        IsDestroyed = true;
        // The end of another component may have switched this one on again.
        StopRunning();
        Routine.StopAll(this);
        if (WasCreated)
            Steps.Guard(this, static component => component.OnDestroyed());
        DisposeAll(ref _untilDestroyed);
    }

    internal void RunPhysicsUpdate() => OnPhysicsUpdate();
    internal void RunUpdate() => OnUpdate();
    internal void RunLateUpdate() => OnLateUpdate();
    internal void RunContactEntered(Contact contact) => OnContactEntered(contact);
    internal void RunContactStayed(Contact contact) => OnContactStayed(contact);
    internal void RunContactExited(Contact contact) => OnContactExited(contact);

    private static void Keep(ref List<IDisposable>? kept, IDisposable subscription, bool alive)
    {
        if (alive)
            (kept ??= []).Add(subscription);
        else
            subscription.Dispose();
    }

    private static void DisposeAll(ref List<IDisposable>? kept)
    {
        var ended = kept;
        kept = null;
        for (var i = 0; ended != null && i < ended.Count; i++)
            ended[i].Dispose();
    }
}
