/*
 * Lets one test be played with different devices. Hands knows what a player does, such as
 * answering a question, filling in a sentence or going on, and reduces it to Press, which each
 * device carries out in its own way. MouseHands clicks on the button's place, while SteppingHands
 * walks the focus there and confirms. HandsWith picks the class by the device's name, and any name
 * it does not list gives a gamepad.
 */
using InputSystemTools;
using Japanese;
using Japanese.VirtualKeyboards;
using UITools;

namespace Tests;

/// <summary>Helpers that operate the interface as players with different devices do.</summary>
public abstract partial class GameTest
{
    /// <param name="device">"mouse", "slow mouse", "keyboard", "mouse and keyboard" or "gamepad".</param>
    protected static Hands HandsWith(string device) => device switch
    {
        "mouse" => new MouseHands(),
        "slow mouse" => new MouseHands(framesHeld: 6),
        "keyboard" => new KeyboardHands(),
        "mouse and keyboard" => new BothHands(),
        _ => new GamepadHands(),
    };

    protected abstract class Hands
    {
        public abstract void Press(Selectable button);

        public virtual void Choose(QuestionMultipleAnswerButton choice) => Press(choice.Button);

        public virtual void Write(string text)
        {
            // Without a keyboard, text is written on the virtual one: a kana with a key of its own
            // is pressed directly, any other as its base kana followed by the dakuten key. The
            // validate key then hands the answer in.
            var keys = Scenes.Find<VirtualKeyboard>()!.GetKeys();
            foreach (var kana in text)
                if (FindKey(kana) is { } key)
                    Press(key.Button);
                else
                {
                    Press(FindKey(JapaneseConstants.GetBaseKana(kana, isFirstDakuten: true))!.Button);
                    Press(keys.OfType<KeyboardDakutenKey>().First().Button);
                }

            Press(keys.OfType<KeyboardValidateKey>().First().Button);

            KeyboardCharKey? FindKey(char kana) => keys.OfType<KeyboardCharKey>().FirstOrDefault(key => key.Value == kana);
        }

        public void Answer(TestQuestion question, bool isRight = true)
        {
            switch (question.Answer)
            {
                case MultipleChoiceAnswer:
                    // Takes the first choice whose correctness equals isRight, so false picks a
                    // wrong one.
                    Choose(Scenes.FindAll<QuestionMultipleAnswerButton>().First(choice => choice.HasCorrectAnswer == isRight));
                    break;
                case OpenQuestionAnswer answer:
                    Write(isRight ? answer.GetFirstAnswer() : Misspell(answer.GetFirstAnswer()));
                    break;
                // Every other kind of answer is treated as a sentence to be put in order.
                default:
                    PutInOrder(isRight);
                    break;
            }
        }

        /// <summary>Answers, and waits until the next question can be answered.</summary>
        public void AnswerAndGoOn(TestQuestion question, bool isRight = true)
        {
            Answer(question, isRight);
            Seconds(0.3);
            // Not each answer is followed by a button to go on, and GoOn needs one to press, so it
            // is called only when one is there.
            if (Scenes.Find<NextQuestionButton>() != null || Scenes.Find<PutSentenceInCorrectOrderContinueButton>() != null)
                GoOn();
            Seconds(1);
        }

        public void PutInOrder(bool isRight = true)
        {
            var sentence = Scenes.Find<AnswerByBlocksDataContainer>()!;
            // A negative value marks a place that is still empty. The places are sorted, so a
            // right answer fills them from first to last.
            var free = sentence.BlocksInResult.Where(static place => place.Value < 0).Select(static place => place.Key).Order().ToList();
            // Choosing the blocks in reverse makes the answer wrong: for the places 0, 1 and 2 the
            // blocks 2, 1 and 0 are pressed.
            if (!isRight)
                free.Reverse();
            foreach (var place in free)
            {
                // The elements are looked up anew for each place. Those already in the result are
                // passed over, so the block is pressed where it can still be chosen.
                Press(Scenes.FindAll<AnswerByBlockElementDataContainer>()
                    .First(element => !element.IsResult && element.Block.Value!.Position == place).Get<Button>()!);
                Frames(3);
            }
        }

        public virtual void GoOn() =>
            Press(((BasicButton?)Scenes.Find<NextQuestionButton>() ?? (BasicButton?)Scenes.Find<PutSentenceInCorrectOrderContinueButton>() ?? Scenes.Find<LessonContinueButton>())!.Button);

        private static string Misspell(string answer)
        {
            // Only the last character is exchanged, for the first hiragana key that differs from
            // it. The wrong answer thus keeps its length and can be typed on the same keyboard.
            // The answer must not be empty.
            var other = Scenes.Find<VirtualKeyboard>()!.GetKeys().OfType<KeyboardCharKey>().First(key => key.Value.IsHiragana() && key.Value != answer[^1]);
            return answer[..^1] + other.Value;
        }
    }

    /// <summary>Clicks for a frame or, as people do, for longer.</summary>
    protected sealed class MouseHands(int framesHeld = 1) : Hands
    {
        public override void Press(Selectable button)
        {
            var place = button.Rect.ToWorld(button.Rect.Area.Center);
            Click(place.X, place.Y, framesHeld);
        }
    }

    /// <summary>Clicks on what it chooses, types its answers, and goes on by turns with Enter and with a click.</summary>
    protected sealed class BothHands : Hands
    {
        private readonly KeyboardHands _keyboard = new();
        /// <summary>
        /// Starts as false, so the first GoOn uses Enter, the second a click, and so on.
        /// </summary>
        private bool _clicks;

        public override void Press(Selectable button) => new MouseHands().Press(button);

        public override void Write(string text) => _keyboard.Write(text);

        public override void GoOn()
        {
            if (_clicks)
                base.GoOn();
            else
                _keyboard.GoOn();
            _clicks = !_clicks;
        }
    }

    /// <summary>Moves the focus from widget to widget.</summary>
    protected abstract class SteppingHands : Hands
    {
        public override void Press(Selectable button)
        {
            // Remembers which directions were tried from which widget. The widget may be null, for
            // when nothing has the focus.
            var taken = new HashSet<(Selectable?, Vector2)>();
            for (var steps = 0; Focus.Highlighted != button; steps++)
            {
                Assert.True(steps < 120, $"There is no way to \"{button.Object.Path()}\" from \"{Focus.Highlighted?.Object.Path()}\".");
                // If the direct steps go round in circles, other directions are tried.
                var straight = Direction(button, steps);
                // From the 31st step on, the first way not yet tried from this widget is taken:
                // the straight one, then right, down, left and up. Add returns true only for a new
                // pair, so asking also marks the way as tried. When all are used up, the straight
                // one is taken again.
                Vector2[] ways = [straight, Vector2.UnitX, -Vector2.UnitY, -Vector2.UnitX, Vector2.UnitY];
                Step(steps < 30 ? straight : ways.FirstOrDefault(way => taken.Add((Focus.Highlighted, way)), straight));
            }

            Confirm();
        }

        protected abstract void Step(Vector2 direction);

        public abstract void Confirm();

        private static Vector2 Direction(Selectable button, int steps)
        {
            // With nothing focused there is no place to measure from, so a step down is made to
            // get a focus.
            if (Focus.Highlighted is not { } from)
                return new Vector2(0, -1);

            var way = button.Rect.ToWorld(button.Rect.Area.Center) - from.Rect.ToWorld(from.Rect.Area.Center);
            // Now and then a step goes along the other axis, to get round corners; later more rarely, so that long rows are crossed.
            var turnsAside = steps % (steps < 25 ? 5 : 10) == 4;
            // Goes along the longer axis, or along the other when turning aside, which happens at
            // steps 4, 9, 14, 19 and 24 and then at 29, 39 and so on. For a way of (200, -50) the
            // step is (1, 0), and (0, -1) when turning aside.
            return Math.Abs(way.X) > Math.Abs(way.Y) != turnsAside ? new Vector2(Math.Sign(way.X), 0) : new Vector2(0, Math.Sign(way.Y));
        }
    }

    protected sealed class GamepadHands : SteppingHands
    {
        private readonly Gamepad _gamepad = PlugInGamepad();

        protected override void Step(Vector2 direction)
        {
            Push(_gamepad.Cross, direction.X, direction.Y);
            // Released after each push, so one Step moves the focus once.
            Push(_gamepad.Cross, 0, 0);
        }

        public override void Confirm()
        {
            Read();
            Tap(_gamepad.South);
        }
    }

    protected sealed class KeyboardHands : SteppingHands
    {
        /// <summary>
        /// Answers by number key without moving the focus: the first choice below the common parent
        /// has index 0 and gets Digit1, the second Digit2.
        /// </summary>
        public override void Choose(QuestionMultipleAnswerButton choice) =>
            Tap(Key.Digit1 + choice.Object.Parent!.GetAllBelow<QuestionMultipleAnswerButton>().IndexOf(choice));

        public override void Write(string text)
        {
            // Each character is a Type call of its own, so its key is up again before the next
            // goes down. Typing the whole text at once would let them overlap.
            foreach (var character in text)
                Type(character.ToString());
            Confirm();
        }

        public override void GoOn() => Confirm();

        /// <summary>
        /// The horizontal part is looked at first. A direction of zero ends up as Down.
        /// </summary>
        protected override void Step(Vector2 direction) =>
            Tap(direction.X > 0 ? Key.Right : direction.X < 0 ? Key.Left : direction.Y > 0 ? Key.Up : Key.Down);

        public override void Confirm()
        {
            Read();
            Tap(Key.Enter);
        }
    }
}
