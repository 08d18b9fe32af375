using System.Diagnostics.CodeAnalysis;
using Japanese;

/// <summary>Makes typed answers ready to be judged.</summary>
public static class TestInputValidationUtils
{
    /// <summary>The answer without what exceeds the limit, 0 for none; an n that was left at its end becomes ん or ン.</summary>
    [return: NotNullIfNotNull(nameof(input))]
    public static string? InputSafePostProcess(string? input, int charLimit)
    {
        if (charLimit > 0 && input?.Length > charLimit)
            input = input[..charLimit];
        return input is [.., 'n' or 'N'] ? input[..^1] + (input[0].IsHiragana() ? 'ん' : 'ン') : input;
    }
}
