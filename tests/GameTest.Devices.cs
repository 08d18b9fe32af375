namespace Tests;

/// <summary>Input helpers. Each runs as many frames as the game needs to see the input.</summary>
public abstract partial class GameTest
{
    /// <summary>Presses and releases, over two frames.</summary>
    protected static void Tap(InputControl button)
    {
        Hold(button);
        Release(button);
    }

    protected static void Tap(Key key) => Tap(Input.Keyboard[key]);

    protected static void Hold(Key key) => Hold(Input.Keyboard[key]);

    protected static void Release(Key key) => Release(Input.Keyboard[key]);

    protected static void Hold(InputControl button)
    {
        Input.Feed(InputEvent.Press(button));
        Frames();
    }

    protected static void Release(InputControl button)
    {
        Input.Feed(InputEvent.Release(button));
        Frames();
    }

    /// <summary>Pushes a stick or the d-pad of a gamepad; zero releases it.</summary>
    protected static void Push(InputControl stick, float x, float y)
    {
        Input.Feed(InputEvent.Move(stick, new Vector2(x, y)));
        Frames();
    }

    /// <summary>Types as on a real keyboard: a key goes down, writes its character and comes up as the next one goes down.</summary>
    protected static void Type(string text)
    {
        InputControl? held = null;
        foreach (var character in text)
        {
            var key = KeyOf(character) is var typed and not Key.None ? Input.Keyboard[typed] : null;
            LetGo();
            if (key == held)
                Frames();
            if (key != null)
                Input.Feed(InputEvent.Press(key));
            Input.Feed(InputEvent.Type(character));
            Frames();
            held = key;
        }

        LetGo();
        Frames();

        void LetGo()
        {
            if (held != null)
                Input.Feed(InputEvent.Release(held));
        }
    }

    /// <summary>The key of an English keyboard that writes a character; none for kana and other letters.</summary>
    private static Key KeyOf(char character) => char.ToUpperInvariant(character) switch
    {
        >= 'A' and <= 'Z' or >= '0' and <= '9' or ' ' => (Key)char.ToUpperInvariant(character),
        '-' => Key.Minus,
        '.' => Key.Period,
        ',' => Key.Comma,
        '\'' => Key.Quote,
        _ => Key.None,
    };

    /// <summary>Moves the mouse to a place in pixels from the bottom left corner of the window.</summary>
    protected static void MovePointer(float x, float y)
    {
        Input.Feed(InputEvent.Move(Input.Mouse.Position, new Vector2(x, y)));
        Frames();
    }

    protected static void Click(float x, float y, int framesHeld = 1)
    {
        MovePointer(x, y);
        Hold(Input.Mouse.Primary);
        Frames(framesHeld - 1);
        Release(Input.Mouse.Primary);
    }

    /// <summary>Steers the virtual mouse to a place with the right stick.</summary>
    protected static void PointWithGamepad(Gamepad gamepad, Vector2 place)
    {
        var mouse = Scenes.Find<VirtualMouse>()!;
        for (var frames = 0; Vector2.Distance(mouse.Position, place) > 6; frames++)
        {
            Assert.True(frames < 600, $"The cursor stays at {mouse.Position}.");
            var way = place - mouse.Position;
            var push = Vector2.Normalize(way) * (way.Length() > 40 ? 1 : 0.55f);
            Push(gamepad.RightStick, push.X, push.Y);
        }

        Push(gamepad.RightStick, 0, 0);
    }

    protected static void Drag(Vector2 from, Vector2 to)
    {
        MovePointer(from.X, from.Y);
        Hold(Input.Mouse.Primary);
        MovePointer(from.X + 30, from.Y);
        MovePointer(to.X, to.Y);
        Release(Input.Mouse.Primary);
    }

    protected static Gamepad PlugInGamepad(GamepadFamily family = GamepadFamily.Other)
    {
        var gamepad = new Gamepad(family);
        Input.Connect(gamepad);
        return gamepad;
    }
}
