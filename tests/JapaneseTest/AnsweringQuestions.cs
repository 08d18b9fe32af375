using InputSystemTools;
using Japanese;
using Tools;
using UITools;

namespace Tests.JapaneseTestTests;

/// <summary>The player answers one question of each kind, with whatever is at hand.</summary>
public sealed class AnsweringQuestions : GameTest
{
    private readonly TestDataContainer _test;

    public AnsweringQuestions()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Test");
        Seconds(0.5);
        _test = Scenes.Find<TestDataContainer>()!;
    }

    private TestQuestion Question => _test.CurrentQuestion.Value!;

    private static TestAnswerAudioPlayer Voice => Scenes.Find<TestAnswerAudioPlayer>()!;

    private static AudioSource Effects => Scenes.Find<TestAnswerSoundEffectHandler>()!.Get<AudioSource>()!;

    private static AnswerByBlocksDataContainer Sentence => Scenes.Find<AnswerByBlocksDataContainer>()!;

    [Theory]
    [InlineData("mouse", true)]
    [InlineData("mouse", false)]
    [InlineData("keyboard", true)]
    [InlineData("keyboard", false)]
    [InlineData("gamepad", true)]
    [InlineData("gamepad", false)]
    public void Every_kind_is_answered(string device, bool isRight)
    {
        var player = HandsWith(device);
        for (var i = 1; i <= 19; i++)
        {
            var (question, about) = (Question, $"{Question.GetType().Name} by {device}");
            Answer(question, player, isRight);
            Assert.True(question.IsAlreadyAnswered, about);
            Assert.Equal((isRight, true), (_test.LastAnswer.Value!.IsCorrect, _test.LastAnswer.Value.DisplayResult));

            Assert.True(Effects.IsPlaying, about);
            Seconds(0.25);
            Assert.True(question.Answer is ISentenceAnswer || Voice.IsPlayingAudio, about);
            player.GoOn();
            for (var frames = 0; frames < 40 && Question == question && _test.IsTestRunning; frames++)
                Frames();
            Assert.True(i == 19 ? !_test.IsTestRunning : Question != question, about);
            Assert.True(i == 19 || Question.Statement is not IAudio || Voice.IsPlayingAudio, $"{Question.GetType().Name} after {about}");
            Seconds(0.2);
        }
    }

    private void Answer(TestQuestion question, Hands player, bool isRight)
    {
        switch (question.Answer)
        {
            case MultipleChoiceAnswer:
                player.Choose(Scenes.FindAll<QuestionMultipleAnswerButton>().First(choice => choice.HasCorrectAnswer == isRight));
                break;
            case OpenQuestionAnswer answer:
                player.Write(isRight ? answer.GetFirstAnswer() : Misspell(answer.GetFirstAnswer()));
                break;
            default:
                PutInOrder(player, isRight);
                break;
        }
    }

    private static string Misspell(string answer)
    {
        var other = Scenes.Find<VirtualKeyboard>()!.GetKeys().OfType<KeyboardCharKey>().First(key => key.Value.IsHiragana() && key.Value != answer[^1]);
        return answer[..^1] + other.Value;
    }

    private static void PutInOrder(Hands player, bool isRight)
    {
        var free = Sentence.BlocksInResult.Where(static place => place.Value < 0).Select(static place => place.Key).Order().ToList();
        if (!isRight)
            free.Reverse();
        foreach (var place in free)
        {
            player.Press(Scenes.FindAll<AnswerByBlockElementDataContainer>()
                .First(element => !element.IsResult && element.Block.Value!.Position == place).Get<Button>()!);
            Frames(3);
        }
    }
}
