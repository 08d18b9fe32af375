using System.Diagnostics;

namespace Tools.Benchmark;

/// <summary>Goes through a test with every kind of question on its screen, without the time that drawing it takes.</summary>
internal static class NextQuestions
{
    private const int FramesOfArrival = 10, FramesOfAnswer = 40;

    /// <summary>Prints the milliseconds of the longest frame in which a question arrives.</summary>
    public static void Measure()
    {
        Chance.Seed(1);
        SampleScenes.Open("Test");
        Run(FramesOfAnswer);
        var (test, longest) = (Scenes.Find<TestDataContainer>()!, 0.0);
        while (test.IsTestRunning)
        {
            test.AnswerCurrentQuestion(test.CurrentQuestion.Value!.Answer.GetFirstAnswer(), waitBeforeGoingToNextQuestion: true);
            Run(FramesOfAnswer);
            var began = Stopwatch.GetTimestamp();
            test.GoToNextQuestion();
            for (var i = 0; i < FramesOfArrival && test.IsTestRunning; i++)
            {
                Run(1);
                Canvas.LayOut();
                longest = Math.Max(longest, Stopwatch.GetElapsedTime(began).TotalMilliseconds);
                began = Stopwatch.GetTimestamp();
            }
        }

        Console.Write($"{longest:0.00}");
    }

    private static void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            Engine.Advance(1 / 60.0);
    }
}
