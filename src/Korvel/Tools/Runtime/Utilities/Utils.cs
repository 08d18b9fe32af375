using System.Globalization;

namespace Tools;

public static partial class Utils
{
    private const string Alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_.@=";

    private static string TimeDigits => Time.UtcNow.ToString("yyyyMMddHHmmssfff", CultureInfo.InvariantCulture);

    /// <summary>A unique id of 53 characters.</summary>
    public static string GenerateUniqueId() => $"{Guid.NewGuid()}{TimeDigits}".Shuffle();

    /// <summary>Random characters followed by a timestamp in milliseconds, truncated to <paramref name="n"/> characters.</summary>
    public static string GenerateUniqueId(int n)
    {
        var time = TimeDigits;
        var id = GenerateRandomAlphanumeric(n - time.Length) + time;
        return id[..Math.Clamp(n, 0, id.Length)];
    }

    public static string GenerateRandomAlphanumeric(int length)
    {
        var characters = new char[Math.Max(length, 0)];
        for (var i = 0; i < characters.Length; i++)
            characters[i] = Alphabet[Chance.Source.Next(Alphabet.Length)];
        return new string(characters);
    }

    /// <summary>The numbers from 0 to n - 1 in random order.</summary>
    public static List<int> GenerateShuffledNumberList(int n) =>
        n > 0 ? GenerateListOfRandomIndex(n) : throw new ArgumentException("n must be greater than 0", nameof(n));

    /// <summary>The numbers from 0 to n - 1 in random order; empty if n is not positive.</summary>
    public static List<int> GenerateListOfRandomIndex(int n)
    {
        var numbers = Enumerable.Range(0, Math.Max(n, 0)).ToList();
        numbers.Shuffle();
        return numbers;
    }

    /// <summary>True with a probability from 0 to 1.</summary>
    public static bool RandomTirage(float probability) => Chance.Source.NextSingle() <= probability;

    /// <summary>Such as "yuk***o@mail.jp"; short names and invalid addresses are returned unchanged.</summary>
    public static string? PartiallyHideEmail(string? email) =>
        email?.Split('@') is [{ Length: > 4 } name, var host] ? $"{name[..3]}***{name[^1]}@{host}" : email;

    /// <summary>Opens a new message in the device's mail program.</summary>
    /// <param name="onFailure">Called when there is none.</param>
    public static void SendEmail(string destination, string subject, string body, Action? onFailure = null) =>
        Links.Open($"mailto:{destination}?subject={subject.ToEscapeURL()}&body={body.ToEscapeURL()}", onFailure);

    public static void CopyText(string text) => Clipboard.Text = text;

    /// <summary>Lines that are neither blank nor only a comment.</summary>
    public static int CountLinesOfCode(string filePath) => File.ReadLines(filePath)
        .Select(line => line.Trim())
        .Count(line => line.Length > 0 && !line.StartsWith("//", StringComparison.Ordinal) && !line.StartsWith("/*", StringComparison.Ordinal));

    public static int CountLinesOfCodeInFolder(string folderPath, string extension) =>
        Directory.EnumerateFiles(folderPath, $"*.{extension}", SearchOption.AllDirectories).Sum(CountLinesOfCode);
}
