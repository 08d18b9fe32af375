namespace Tools;

/// <summary>Fills placeholders of a text.</summary>
public static class ToolsExtensions
{
    public static string Replace(this IGameText gameText, string parameter, string? value) => gameText.GetText().Replace(parameter, value);

    /// <summary>Replaces the pairs in order, so a later pair also applies to text inserted by an earlier one.</summary>
    public static string WithParameters(this IGameText gameText, params (string, string)[] values) => gameText.GetText().Replace(values);

    internal static string Format(this TextFormatter?[] formatters, string text)
    {
        foreach (var formatter in formatters)
            if (formatter != null)
                text = formatter.ProcessString(text);

        return text;
    }
}
