namespace Engine2D;

/// <summary>A device that points at a place on the screen.</summary>
public abstract class PointingDevice : InputDevice
{
    protected PointingDevice()
    {
        Position = Add("position", ControlKind.Place);
        Scroll = Add("scroll", ControlKind.Place);
    }

    /// <summary>In pixels of the window, from its bottom left corner.</summary>
    public InputControl Position { get; }

    /// <summary>Notches of the wheel in this frame, positive upwards and to the right.</summary>
    public InputControl Scroll { get; }

    /// <summary>The left button or the first finger.</summary>
    public abstract InputControl Primary { get; }

    /// <summary>The right button; never pressed on a touch screen.</summary>
    public abstract InputControl Secondary { get; }
}
