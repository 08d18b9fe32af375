/// <summary>An answer that the player gave, and how the screen reacts.</summary>
/// <param name="DisplayResult">True to show the result until the player continues; otherwise the next question starts
/// automatically.</param>
/// <param name="DisplayNextButton">False for ordered sentences, which have their own continue button.</param>
public sealed record TestAnswer(bool IsCorrect, string? Answer, bool DisplayResult, bool DisplayNextButton, ITestTopic? Topic);
