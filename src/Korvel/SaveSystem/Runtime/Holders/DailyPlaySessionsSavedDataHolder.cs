using System.Globalization;

namespace SaveSystem;

public sealed class SerializableDailyPlaySessionSavedData
{
    public SerializableSessionData[]? D = [];
}

public sealed class SerializableSessionData
{
    /// <summary>The local day, such as "20310401".</summary>
    public string D = "";
    /// <summary>Seconds.</summary>
    public long S;
}

/// <summary>How long the slot was played on each day, and on how many days in a row.</summary>
public sealed class DailyPlaySessionsSavedDataHolder : JsonBasedSaveData<SerializableDailyPlaySessionSavedData>
{
    private const string DayFormat = "yyyyMMdd";

    private readonly Dictionary<string, long> _dailySessions = [];
    private (DateTime Date, string? Key) _today;

    public void IncrementGameDuration(long deltaInSec, bool save)
    {
        var date = Time.LocalNow.Date;
        if (_today.Key == null || _today.Date != date)
            _today = (date, date.ToString(DayFormat, CultureInfo.InvariantCulture));
        _dailySessions[_today.Key] = _dailySessions.GetValueOrDefault(_today.Key) + deltaInSec;
        if (save)
            Save();
    }

    /// <summary>The days in a row up to the last one played, which need not be today.</summary>
    public int GetCurrentConsecutiveDaysPlayed() => CountDaysInARow()[^1];

    public int GetMaxConsecutiveDaysPlayed() => CountDaysInARow().Max();

    protected override void ClearContent() => _dailySessions.Clear();

    protected override void Load(SerializableDailyPlaySessionSavedData data)
    {
        foreach (var session in data.D ?? [])
            _dailySessions[session.D] = session.S;
    }

    protected override SerializableDailyPlaySessionSavedData ToSerializableData() =>
        new() { D = [.. _dailySessions.Select(session => new SerializableSessionData { D = session.Key, S = session.Value })] };

    /// <summary>
    /// The lengths of all streaks of consecutive days, the latest last; a single 1 if there are none. Keys that are not dates are
    /// ignored.
    /// </summary>
    private List<int> CountDaysInARow()
    {
        var days = new List<DateTime>();
        foreach (var key in _dailySessions.Keys)
            if (DateTime.TryParseExact(key, DayFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day))
                days.Add(day);
        days.Sort();

        var runs = new List<int> { 1 };
        for (var i = 1; i < days.Count; i++)
            if (days[i] == days[i - 1].AddDays(1))
                runs[^1]++;
            else
                runs.Add(1);
        return runs;
    }
}
