/*
 * Plays a sample test from start to end with a given input device, answering nineteen questions
 * either right or wrong. The constructor opens the scene and finds the running test. The theory
 * then loops: answer, check the stored result and the sounds, go on, and wait for the question to
 * change. Question reads the live test, so the loop keeps the old question in a local to compare
 * with. One Ears listens through the whole loop and gives its verdict at the end.
 */
using Tools;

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

    [Theory]
    [InlineData("mouse", true)]
    [InlineData("mouse", false)]
    [InlineData("slow mouse", true)]
    [InlineData("keyboard", true)]
    [InlineData("keyboard", false)]
    [InlineData("mouse and keyboard", true)]
    [InlineData("mouse and keyboard", false)]
    [InlineData("gamepad", true)]
    [InlineData("gamepad", false)]
    public void Every_kind_is_answered(string device, bool isRight)
    {
        var player = HandsWith(device);
        using var ears = new Ears();
        for (var i = 1; i <= 19; i++)
        {
            var (question, about) = (Question, $"{Question.GetType().Name} by {device}");
            player.Answer(question, isRight);
            Assert.True(question.IsAlreadyAnswered, about);
            Assert.Equal((isRight, true), (_test.LastAnswer.Value!.IsCorrect, _test.LastAnswer.Value.DisplayResult));

            Assert.True(Effects.IsPlaying, about);
            Seconds(0.25);
            // An ISentenceAnswer is excused here; after other answers the voice must still be
            // heard 0.25 seconds later.
            Assert.True(question.Answer is ISentenceAnswer || Voice.IsPlayingAudio, about);
            player.GoOn();
            // Gives the change at most 40 frames, and stops early once the question differs or the
            // test has ended.
            for (var frames = 0; frames < 40 && Question == question && _test.IsTestRunning; frames++)
                Frames();
            Assert.True(i == 19 ? !_test.IsTestRunning : Question != question, about);
            Assert.True(i == 19 || Question.Statement is not IAudio || Voice.IsPlayingAudio, $"{Question.GetType().Name} after {about}");
            Seconds(0.2);
        }

        ears.AssertOneVoiceAtATime();
    }
}
