using System.Diagnostics.CodeAnalysis;
using Japanese;

/// <summary>Normalizes typed answers before they are checked.</summary>
public static class TestInputValidationUtils
{
    /// <summary>Cuts the input to the limit (0 for no limit) and turns a trailing n into ん or ン.</summary>
    [return: NotNullIfNotNull(nameof(input))]
    public static string? InputSafePostProcess(string? input, int charLimit)
    {
        if (charLimit > 0 && input?.Length > charLimit)
            input = input[..charLimit];
        return input is [.., 'n' or 'N'] ? input[..^1] + (input[0].IsHiragana() ? 'ん' : 'ン') : input;
    }
}
