/*
 * Runs a bird's flight from a single clock, the seconds since take-off, which is null while the
 * bird is on the ground. OnUpdate measures how far the player is from the bird's home, then either
 * advances the flight or starts one. Fly derives position, wing sprite and facing from the clock
 * alone, and Land switches everything that differs between ground and air. Without a player or
 * wing sprites the bird stays put.
 */
using Tools;

/// <summary>Flies away from a player who comes too near, and returns when they have left.</summary>
public sealed class ShyBird : Component
{
    /// <summary>Units.</summary>
    private const float TooNear = 1.4f, FarEnough = 4;

    /// <summary>Seconds, units a second, sprites a second.</summary>
    private const float Flight = 2.5f, Speed = 5, Beats = 10;

    [Authored] private GameSound? _takeOff;
    [Authored] private SceneObject _look = null!;
    [Authored] private SceneObject _shadow = null!;

    private Sprite[] _wings = [];
    private Transform? _player;
    private Vector2 _home;
    private Vector2 _way;

    /// <summary>Seconds since take-off; null on the ground.</summary>
    private float? _flown;

    public void SetWings(Sprite[] wings) => _wings = wings;

    protected override void OnStarted()
    {
        _home = Transform.Position;
        _player = Scenes.FindTagged("Player")?.Transform;
    }

    protected override void OnUpdate()
    {
        if (_player == null || _wings.Length == 0)
            return;

        // Measured from home, since the bird's own distance grows as it flies. Between 1.4 and 4
        // units nothing starts and no return is allowed, so a player at the border causes no
        // flutter.
        var distance = Vector2.Distance(_player.Position, _home);
        if (_flown is { } flown)
            Fly(flown, isWelcome: distance > FarEnough);
        else if (distance < TooNear)
            TakeOff();
    }

    private void TakeOff()
    {
        var side = Transform.Position.X < _player!.Position.X ? -1 : 1;
        _way = Vector2.Normalize(new Vector2(side, Chance.Between(0.6f, 1.2f))) * Speed;
        this.Get<AudioSource>()?.PlayGameSound(_takeOff, stopCurrent: false);
        Land(false);
        _flown = 0;
    }

    /// <summary>Flies out, waits at the far end until <paramref name="isWelcome"/> is true, then returns along the same path.</summary>
    private void Fly(float flown, bool isWelcome)
    {
        // From 2.5 seconds on, the clock runs only while the player is far enough away. If they
        // come back during the return, the bird stops in mid-air until they leave.
        flown += flown < Flight || isWelcome ? Time.Delta : 0;
        _flown = flown;
        if (flown >= 2 * Flight)
        {
            Transform.Position = _home;
            Land(true);
            _flown = null;
            return;
        }

        var returns = flown > Flight;
        // On the way back the time is mirrored: at 4 seconds, 5 - 4 = 1, so the bird is where it
        // was one second after take-off, 5 units from home.
        Transform.Position = _home + _way * (returns ? 2 * Flight - flown : flown);
        var renderer = _look.Get<SpriteRenderer>()!;
        renderer.Sprite = _wings[(int)(flown * Beats) % _wings.Length];
        renderer.FlipX = returns ? _way.X > 0 : _way.X < 0;
    }

    private void Land(bool isOnGround)
    {
        _shadow.SetActive(isOnGround);
        this.Get<BoxCollider>()!.Enabled = isOnGround;
        // RestingAnimal writes to the same renderer, so left enabled it would replace the wing
        // sprites during flight.
        _look.Get<RestingAnimal>()!.Enabled = isOnGround;
        _look.Get<SpriteRenderer>()!.Layer = isOnGround ? SortingLayer.World : SortingLayer.Above;
    }
}
