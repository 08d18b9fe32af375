/// <summary>
/// Sets how many choices the generated multiple-choice questions are built with.
/// </summary>
public static class TestConstants
{
    public const int MultipleAnswerChoices = 4;
}
