using System.Text.Json.Serialization;
using Tools;

/// <summary>The words that were chosen for today, from this local time on. New words are always due, so they are not part of it.</summary>
public sealed record WordsToReviewToday(DateTime Time, string[] Keys)
{
    public bool IsFull => Keys.Length >= GameOptions.Instance.NumberOfReviewPerDay.Value;

    /// <summary>This list with as many due words as it has room for, the difficult ones first, then the most overdue ones.</summary>
    public WordsToReviewToday Fill(IEnumerable<WordToLearn> words)
    {
        string[] joining =
        [
            .. words
                .Where(word => word.IsElligibleToReview && !word.IsNew() && !Keys.Contains(word.Key))
                .OrderByDescending(static word => word.IsDifficultWord())
                .ThenBy(static word => word.GetLastDueDate())
                .Take(GameOptions.Instance.NumberOfReviewPerDay.Value - Keys.Length)
                .Select(static word => word.Key),
        ];
        return joining.Length == 0 ? this : this with { Keys = [.. Keys, .. joining] };
    }

    public SerializableDailyCheckData ToSerializableData() => new() { T = Time.ToSeconds(), K = Keys };

    public static WordsToReviewToday? FromSerializableData(SerializableDailyCheckData? data) =>
        data == null ? null : new WordsToReviewToday(DateTimeUtils.CreateFromSeconds(data.T), [.. (data.K ?? []).OfType<string>()]);
}

/// <summary>The contents of the slot's daily file.</summary>
public sealed class SerializableDailyCheckData
{
    public long T;
    public string?[]? K;
    /// <summary>The player has been advised to rest on that day.</summary>
    public bool W;
    /// <summary>When the slot was first loaded with words that have impossible dates, if it has any.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] public long? M;

    public DateTime? GetDateOfMisdated() => M is { } seconds ? DateTimeUtils.CreateFromSeconds(seconds) : null;
}
