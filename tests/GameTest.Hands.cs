using InputSystemTools;
using UITools;

namespace Tests;

/// <summary>Players who do everything with one device.</summary>
public abstract partial class GameTest
{
    /// <param name="device">"mouse", "keyboard" or "gamepad".</param>
    protected static Hands HandsWith(string device) =>
        device switch { "mouse" => new MouseHands(), "keyboard" => new KeyboardHands(), _ => new GamepadHands() };

    protected abstract class Hands
    {
        public abstract void Press(Button button);

        public virtual void Choose(QuestionMultipleAnswerButton choice) => Press(choice.Button);

        public virtual void Write(string text)
        {
            var keys = Scenes.Find<VirtualKeyboard>()!.GetKeys();
            foreach (var kana in text)
                Press(keys.OfType<KeyboardCharKey>().First(key => key.Value == kana).Button);
            Press(keys.OfType<KeyboardValidateKey>().First().Button);
        }

        public virtual void GoOn() =>
            Press(((BasicButton?)Scenes.FindAll<NextQuestionButton>().FirstOrDefault() ?? Scenes.Find<PutSentenceInCorrectOrderContinueButton>())!.Button);
    }

    protected sealed class MouseHands : Hands
    {
        public override void Press(Button button)
        {
            var place = button.Rect.ToWorld(button.Rect.Area.Center);
            Click(place.X, place.Y);
        }
    }

    /// <summary>Goes from widget to widget.</summary>
    protected abstract class SteppingHands : Hands
    {
        public override void Press(Button button)
        {
            for (var steps = 0; Focus.Highlighted != button; steps++)
            {
                Assert.True(steps < 60, $"There is no way to \"{button.Object.Path()}\" from \"{Focus.Highlighted?.Object.Path()}\".");
                Step(Direction(button, steps));
            }

            Confirm();
        }

        protected abstract void Step(Vector2 direction);

        protected abstract void Confirm();

        private static Vector2 Direction(Button button, int steps)
        {
            if (Focus.Highlighted is not { } from)
                return new Vector2(0, -1);

            var way = button.Rect.ToWorld(button.Rect.Area.Center) - from.Rect.ToWorld(from.Rect.Area.Center);
            return Math.Abs(way.X) > Math.Abs(way.Y) != (steps % 5 == 4) ? new Vector2(Math.Sign(way.X), 0) : new Vector2(0, Math.Sign(way.Y));
        }
    }

    protected sealed class GamepadHands : SteppingHands
    {
        private readonly Gamepad _gamepad = PlugInGamepad();

        protected override void Step(Vector2 direction)
        {
            Push(_gamepad.Cross, direction.X, direction.Y);
            Push(_gamepad.Cross, 0, 0);
        }

        protected override void Confirm() => Tap(_gamepad.South);
    }

    protected sealed class KeyboardHands : SteppingHands
    {
        public override void Choose(QuestionMultipleAnswerButton choice) =>
            Tap(Key.Digit1 + choice.Object.Parent!.GetAllBelow<QuestionMultipleAnswerButton>().IndexOf(choice));

        public override void Write(string text)
        {
            foreach (var character in text)
                Type(character.ToString());
            Tap(Key.Enter);
        }

        public override void GoOn() => Tap(Key.Enter);

        protected override void Step(Vector2 direction) =>
            Tap(direction.X > 0 ? Key.Right : direction.X < 0 ? Key.Left : direction.Y > 0 ? Key.Up : Key.Down);

        protected override void Confirm() => Tap(Key.Enter);
    }
}
