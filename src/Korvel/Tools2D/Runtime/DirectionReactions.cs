/*
 * Connects objects to the facing and movement state that a DirectionDataContainer holds. Some
 * components subscribe to its properties in OnCreated or OnStarted and change an object,
 * particles, a sprite or a material when a value arrives; AddTo ties those subscriptions to the
 * component. The teleporter and the switcher write to the container through SetDirection, so their
 * changes reach the same subscribers. The collision sound subscribes to nothing and reads the
 * current values when a contact begins. RandomSpeedSetter uses no container, only a fixed
 * direction.
 */
using Tools;

namespace Tools2D;

/// <summary>Shows an object while the character looks one way.</summary>
public sealed class DirectionalObjectActivator : Component
{
    [Authored] private Direction2D _direction;
    [Authored] private SceneObject _content = null!;

    /// <summary>
    /// A state set by an outside caller lasts only until the next direction value arrives, which
    /// sets it again.
    /// </summary>
    public void Activate(bool active) => _content.SetActive(active);

    protected override void OnCreated() =>
        this.GetAbove<DirectionDataContainer>()!.DirectionProperty.Subscribe(direction => Activate(direction == _direction)).AddTo(this);
}

/// <summary>Takes a character to another place, where it looks another way.</summary>
public sealed class DirectionalObjectTeleporter : Component, ITriggerable, ITeleporter
{
    [Authored] private Transform _newPosition = null!;
    [Authored] private Direction2D _newDirection;
    [Authored] private float _triggerDelaySec;
    [Authored] private Optional<DirectionDataContainer> _directionalObject;

    /// <summary>
    /// Holds at most one delayed teleport, because assigning a new subscription disposes the one
    /// before.
    /// </summary>
    private readonly SerialDisposable _pending = new();
    private DirectionDataContainer _directionData = null!;

    /// <summary>
    /// Triggering again during the delay restarts it: with a delay of 2 seconds and triggers at 0
    /// and 1, the character moves once, at 3. The source is ignored; the character is the one
    /// chosen in OnCreated.
    /// </summary>
    public void Trigger(SceneObject? source = null) => _pending.Disposable = After.Seconds(_triggerDelaySec).Subscribe(_ => Teleport());

    public void Cancel() => _pending.Disposable = null;

    /// <summary>
    /// Compares with the container's own object, so a child object of the character doesn't match.
    /// </summary>
    public bool CanBeTeleported(SceneObject target) => target == _directionData.Object;

    /// <summary>
    /// Goes through Trigger, so the delay applies here too and the character hasn't necessarily
    /// moved when this returns.
    /// </summary>
    public void Teleport(SceneObject target)
    {
        if (CanBeTeleported(target))
            Trigger();
    }

    /// <summary>
    /// Acts at once, without the delay. The position is set before the direction, so whatever
    /// reacts to the new direction finds the character already in its new place.
    /// </summary>
    public void Teleport()
    {
        _directionData.Transform.Position = _newPosition.Position;
        _directionData.SetDirection(_newDirection);
    }

    protected override void OnCreated()
    {
        _pending.AddTo(this);
        // An enabled option names the character explicitly, so the teleporter can stand apart from
        // it; otherwise a container must be found by GetAbove.
        _directionData = _directionalObject.Enabled ? _directionalObject.Value : this.GetAbove<DirectionDataContainer>()!;
    }
}

/// <summary>Has a character look another way.</summary>
public sealed class DirectionSwitcher : Component, ITriggerable
{
    [Authored] private DirectionDataContainer? _directionData;
    [Authored] private Direction2D _newDirection;

    /// <summary>
    /// Without an assigned container this does nothing.
    /// </summary>
    public void Trigger(SceneObject? source = null) => _directionData?.SetDirection(_newDirection);

    public bool HasNoEffect() => !_directionData.Exists();
}

/// <summary>Plays the particles of its object while the character moves.</summary>
public sealed class ParticleStarterIfMoving : Component
{
    protected override void OnStarted()
    {
        var particles = this.Get<ParticleSystem>()!;
        this.GetAbove<DirectionDataContainer>()!.IsMoving.Subscribe(isMoving =>
        {
            if (isMoving)
                particles.Play();
            else
                particles.Stop();
        }).AddTo(this);
    }
}

/// <summary>Sends its body off in one direction, at another speed each time.</summary>
public sealed class RandomSpeedSetter : Component
{
    [Authored] private float _speedMin = 3;
    [Authored] private float _speedMax = 6;
    [Authored] private Direction2D _direction = Direction2D.Right;

    private Body _rb = null!;

    protected override void OnCreated() => _rb = this.Get<Body>()!;

    /// <summary>
    /// Draws a new speed each time the component is enabled, so an object that is disabled and
    /// enabled again starts afresh. The velocity is set once and not maintained afterwards.
    /// </summary>
    protected override void OnEnabled() => _rb.Velocity = _direction.ToVector2() * Chance.Between(_speedMin, _speedMax);
}

/// <summary>Is heard when a character walks into something, not when it walks along it.</summary>
public sealed class SoundOnDirectionerCollision : Component
{
    [Authored] private GameSound _collisionSound = null!;

    private DirectionDataContainer _directionData = null!;
    private AudioSource _audioSource = null!;
    /// <summary>
    /// Read once at creation; a later change of the collider's offset isn't followed.
    /// </summary>
    private Vector2 _colliderOffset;

    protected override void OnCreated()
    {
        _directionData = this.GetAbove<DirectionDataContainer>()!;
        _audioSource = this.GetAbove<AudioSource>()!;
        _colliderOffset = this.Get<Collider>()!.Offset;
    }

    protected override void OnContactEntered(Contact contact)
    {
        // A sound already playing on this source, whichever it is, keeps a new contact silent, so
        // touching several colliders in quick succession doesn't restart it.
        if (contact.IsTrigger || _audioSource.IsPlaying || !_directionData.IsMoving.Value)
            return;
        // Measured from the collider's offset position, not the object's. Facing right, a contact
        // at (0.5, 0.1) from there counts as right and is heard; one at (0.1, -0.5) counts as down
        // and is not.
        if (_directionData.CurrentDirection.IsFacing(Transform.Position + _colliderOffset, contact.Point))
            _audioSource.PlayGameSound(_collisionSound, stopCurrent: true);
    }
}

/// <summary>Turns a sprite that is drawn for one direction to wherever the character looks.</summary>
public sealed class SpriteFliperAccordingToDirection : Component
{
    [Authored] private Direction2D _defaultDirection = Direction2D.Right;
    [Authored] private bool _allowRotate = true;

    private SpriteRenderer _renderer = null!;

    /// <summary>Degrees, counter-clockwise; none for the opposite direction, for which the sprite is mirrored.</summary>
    public float GetRotation(Direction2D direction) =>
        _allowRotate ? 90 * Math.Sign(Vector2.Dot(_defaultDirection.ToVector2().GetOrthogonal(), direction.ToVector2())) : 0;

    protected override void OnCreated()
    {
        _renderer = this.Get<SpriteRenderer>()!;
        this.GetAbove<DirectionDataContainer>()!.DirectionProperty.Subscribe(Turn).AddTo(this);
    }

    /// <summary>
    /// Sets both flips and the rotation on each call, so nothing remains from the previous
    /// direction.
    /// </summary>
    private void Turn(Direction2D direction)
    {
        // With Right as the default, Left flips X; with Up as the default, Down flips Y. Both get
        // rotation 0, since the dot product in GetRotation is zero for opposite directions.
        var isOpposite = direction == _defaultDirection.GetOpposite();
        var isSideways = direction is Direction2D.Left or Direction2D.Right;
        (_renderer.FlipX, _renderer.FlipY) = (isOpposite && isSideways, isOpposite && !isSideways);
        Transform.LocalRotation = GetRotation(direction);
    }
}

/// <summary>Marks a graphic of the interface while the character looks one way.</summary>
public sealed class MaterialSwitcherAccordingToDirection : Component
{
    [Authored] private Direction2D _direction;
    [Authored] private Material? _selectedMaterial;
    [Authored] private bool _onlyIfMoving;

    private Graphic _graphic = null!;
    private Material? _defaultMaterial;

    protected override void OnCreated()
    {
        _graphic = this.Get<Graphic>()!;
        // Taken before OnStarted subscribes, so it can't be a material that the subscription has
        // set.
        _defaultMaterial = _graphic.Material;
    }

    protected override void OnStarted()
    {
        var data = this.GetAbove<DirectionDataContainer>()!;
        // Combines both properties, so a change of either one updates the material. With
        // _onlyIfMoving set, stopping brings back the default material even though the direction
        // stays the same.
        data.IsMoving
            .Derive(data.DirectionProperty, (isMoving, direction) => direction == _direction && (isMoving || !_onlyIfMoving))
            .Subscribe(isSelected => _graphic.Material = isSelected ? _selectedMaterial : _defaultMaterial)
            .AddTo(this);
    }
}
