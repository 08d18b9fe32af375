using System.Globalization;
using Tools;

namespace DevConsole;

/// <summary>Moves the first object with a tag, such as the player, to another place of the scene.</summary>
public sealed class TeleportEntityWithTagCommand : ConsoleCommand
{
    [Authored, TagSelector] private string _tag = "";

    public override string Help => CommandWord + " X Y will teleport at the (X,Y) position of the world";

    public override int Process(string[] args)
    {
        if (args.Length < 2)
            return ErrorCodes.MissingArgument;
        if (!TryParse(args[0], out var x) || !TryParse(args[1], out var y))
            return ErrorCodes.WrongArgument;
        if (Scenes.FindTagged(_tag) is not { } entity)
            return ErrorCodes.Error;

        entity.Transform.Position = new Vector2(x, y);
        return ErrorCodes.OK;
    }

    /// <summary>Parses in the device's culture.</summary>
    private static bool TryParse(string text, out float number) =>
        float.TryParse(text, NumberStyles.Float, Culture.Device, out number) && float.IsFinite(number);
}
