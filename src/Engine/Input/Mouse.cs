/*
 * Adds three buttons to the position and scroll controls, which the base constructor has already
 * created when this one runs.
 */
namespace Engine2D;

public sealed class Mouse : PointingDevice
{
    public Mouse()
    {
        Primary = Add("leftButton");
        Secondary = Add("rightButton");
        Middle = Add("middleButton");
    }

    public override InputControl Primary { get; }

    public override InputControl Secondary { get; }

    public InputControl Middle { get; }

    public override string Scheme => InputScheme.KeyboardAndMouse;
}
