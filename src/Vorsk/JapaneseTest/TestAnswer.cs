/// <summary>An answer that the player gave, and what the screen does about it.</summary>
/// <param name="DisplayResult">The result stays until the player goes on; otherwise the next question comes by itself.</param>
/// <param name="DisplayNextButton">Rebuilt sentences have a way of their own to go on.</param>
public sealed record TestAnswer(bool IsCorrect, string? Answer, bool DisplayResult, bool DisplayNextButton, ITestTopic? Topic);
