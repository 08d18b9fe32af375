using System.Collections.Immutable;

namespace Engine2D;

public sealed class Touchscreen : PointingDevice
{
    public Touchscreen()
    {
        Secondary = Add("none");
        Fingers = [.. Enumerable.Range(0, 10).Select(index => new Finger(
            index == 0 ? Position : Add($"finger{index}/position", ControlKind.Place),
            Add(index == 0 ? "press" : $"finger{index}/press")))];
    }

    /// <summary>All fingers that the screen can tell apart, touching or not; the first one is the pointer.</summary>
    public ImmutableArray<Finger> Fingers { get; }

    public override InputControl Primary => Fingers[0].Press;

    public override InputControl Secondary { get; }

    public override string Scheme => InputScheme.Touch;
}

/// <summary>One finger on a touch screen.</summary>
public sealed class Finger(InputControl position, InputControl press)
{
    /// <summary>The value of a press that the system cancelled, as when a call comes in.</summary>
    public const float Taken = -0.1f;

    public InputControl Position => position;

    public InputControl Press => press;

    public TouchPhase Phase =>
        press.PressedThisFrame ? TouchPhase.Began
        : press.IsPressed ? TouchPhase.Held
        : !press.ReleasedThisFrame ? TouchPhase.None
        : press.Value.X < 0 ? TouchPhase.Cancelled
        : TouchPhase.Ended;
}

public enum TouchPhase
{
    None,
    Began,
    Held,
    Ended,
    Cancelled,
}
