using System.Globalization;
using SaveSystem;
using Tools;

/// <summary>
/// The review records of all words, and today's selection. Each file of the slot holds fifty consecutive words, so that a review writes
/// little.
/// </summary>
public sealed partial class LearningWordsSaveDataHolder : BasicSaveData
{
    public const int MaxWordsPerFile = 50;
    public const string WordsFolder = "D";
    public const string FileNamePrefix = "d_";
    public const string FileNameExtension = ".data";
    public const string DailyTrackingFile = "wdt.data";

    /// <summary>A longer history can only come from a damaged date.</summary>
    private const int MostYearsOfProgress = 50;

    [Authored] private SRSData _srsData = null!;
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;
    /// <summary>The files hold the Base64 text of their JSON.</summary>
    [Authored] private bool _isEncrypted = true;
    [Authored] private int _loadPriority;

    private readonly OrderedDictionary<string, WordToLearn> _words = [];
    /// <summary>The records of words that this version of the game doesn't have. They stay in their files for the version that has them.</summary>
    private readonly List<SerializableWordWithDueDate> _unknownWords = [];
    /// <summary>The numbers of the files whose words have changed since the slot was loaded.</summary>
    private readonly List<int> _dirtyFiles = [];
    private readonly Subject<string> _onDueDateChanged = new();
    private readonly Subject<Unit> _initDone = new();
    private readonly ReactiveValue<ReviewsNow> _toReviewNow = new();
    private WordsToReviewToday? _wordsToReviewToday;
    private bool _advicePopupShownToday;
    /// <summary>What counts as the date of reviews that have an impossible one: when the slot was first loaded with such dates.</summary>
    private DateTime _dateOfMisdated;

    /// <summary>The key of each word that is added or reviewed.</summary>
    public Observable<string> OnDueDateChanged => _onDueDateChanged;

    /// <summary>Emits after each load of a slot.</summary>
    public Observable<Unit> InitDone => _initDone;

    /// <summary>Follows every change of the words, and the clock through <see cref="RefreshWordsToReviewTodayIfNeeded"/>.</summary>
    public ReadOnlyReactiveValue<ReviewsNow> ToReviewNow => _toReviewNow;

    public override int LoadPriority => _loadPriority;

    public int Count => _words.Count;

    /// <summary>How many words of the game can be reviewed at all.</summary>
    public int TotalLearnableWords => _wordDictionary.Keys.Count(IsImpactedByDueDate);

    public IReadOnlyCollection<WordToLearn> GetAll() => _words.Values;

    public HashSet<string> GetWordLearnedKeys() => [.. _words.Keys];

    public WordToLearn? Get(string key) => _words.GetValueOrDefault(key);

    public bool IsUnlocked(string key) => _words.ContainsKey(key);

    public bool IsUnlocked(DictionaryEntry entry) => IsUnlocked(entry.Key);

    /// <summary>Whether words with such a key are reviewed.</summary>
    public bool IsImpactedByDueDate(string wordKey) => GetIndex(wordKey) >= 0;

    public LearningStatus GetLearningStatus(string wordKey) => Get(wordKey)?.GetLearntStatus() ?? LearningStatus.NotDiscovered;

    /// <summary>The level now, or before the last review.</summary>
    public int GetMasteryLevel(string wordKey, bool isPrevious) => Get(wordKey)?.GetMaxedMasteryPoints(isPrevious) ?? 0;

    public int GetTotalMasteryPoints() => _words.Values.Sum(static word => word.GetMaxedMasteryPoints(isPrevious: false));

    /// <summary>Without overlap, each word counts only for its highest-priority status.</summary>
    public int GetElementsCount(LearningStatus learningStatus, bool allowOverlap) => _words.Values.Count(word => allowOverlap
        ? word.GetLearntStatus().HasFlag(learningStatus)
        : word.GetHighestPriorityLearnStatus() == learningStatus);

    public int GetNewWordsLearntTodayCount() => _words.Values.Count(static word => word.DiscoveredDate.ToLocalTimeZone().IsToday());

    /// <summary>The order in which tests ask for words.</summary>
    public WordToLearn[] GetWordsByReviewDeadline() =>
    [
        .. _words.Values
            .OrderByDescending(static word => word.IsElligibleToReviewToday)
            .ThenByDescending(static word => word.IsNew())
            .ThenByDescending(static word => word.IsDifficultWord())
            .ThenBy(static word => word.GetLastDueDate()),
    ];

    /// <summary>The total mastery of all words over time; null arrays before the first review.</summary>
    public (DateTime[]? Dates, double[]? Values) GetTotalMasteryProgress()
    {
        if (_words.Values.All(static word => word.IsNew()))
            return (null, null);

        var (first, last) = (_words.Values.Min(static word => word.DiscoveredDate), _words.Values.Max(static word => word.LastReviewedDate));
        var earliest = last.AddYears(-MostYearsOfProgress);
        var dates = GenerateDatesArray(first > earliest ? first : earliest, last);
        var values = new double[dates.Length];
        foreach (var word in _words.Values)
        {
            var reviews = 0;
            for (var i = 1; i < dates.Length; i++)
            {
                while (word.GetDailyRecord(reviews) is { } next && next.Date <= dates[i])
                    reviews++;
                if (reviews > 0)
                    values[i] += MathF.Min(word.GetDailyRecord(reviews - 1)!.FloatMasteryLevel, _srsData.MaxMasteryLevel);
            }
        }

        return (dates, values);
    }

    /// <summary>Dates from shortly before the first one to the last one or later, in steps that suit the time between them.</summary>
    public static DateTime[] GenerateDatesArray(DateTime minDate, DateTime maxDate) => (maxDate - minDate) switch
    {
        { TotalDays: > 365 } => DateTimeUtils.GenerateMonthlyDateArray(minDate.AddMonths(-1), maxDate),
        { TotalDays: > 70 } => DateTimeUtils.GenerateWeeklyDateArray(minDate.AddDays(-7), maxDate),
        { TotalDays: >= 2 } => DateTimeUtils.GenerateDailyDateArray(minDate.AddDays(-1), maxDate, dayInterval: 1),
        { TotalHours: >= 2 } => DateTimeUtils.GenerateHourlyDateArray(minDate.AddHours(-1), maxDate),
        { TotalMinutes: >= 2 } => DateTimeUtils.GenerateMinutlyDateArray(minDate.AddMinutes(-1), maxDate),
        _ => DateTimeUtils.GenerateSecondlyDateArray(minDate.AddSeconds(-1), maxDate),
    };

    /// <summary>The advice to rest is shown at most once a day.</summary>
    public bool CanShowRestAdvicePopup()
    {
        RefreshWordsToReviewTodayIfNeeded();
        return !_advicePopupShownToday;
    }

    public void MarkAdvicePopupAsShown()
    {
        RefreshWordsToReviewTodayIfNeeded();
        _advicePopupShownToday = true;
        WriteDailyFile();
    }

    public void AddNewWord(string key, bool save)
    {
        if (IsUnlocked(key) || !IsImpactedByDueDate(key))
            return;

        _words.Add(key, new WordToLearn(key, _srsData));
        MarkAsDirty(key);
        RefreshWordsToReviewTodayIfNeeded();
        if (save)
            Save();
        _onDueDateChanged.OnNext(key);
    }

    public void RemoveWord(string key, bool save)
    {
        if (!_words.Remove(key))
            return;

        MarkAsDirty(key);
        RefreshWordsToReviewTodayIfNeeded();
        if (save)
            Save();
    }

    /// <summary>Records an answer. It counts as a review when the word is due; a word without a record is added.</summary>
    /// <param name="date">When it was given, if not now.</param>
    public void NotifySuccess(string key, bool isSuccess, bool save, DateTime? date = null)
    {
        AddNewWord(key, save: false);
        if (Get(key) is not { } word)
            return;

        MarkAsDirty(key);
        if (!word.AddReview(isSuccess, date))
            return;

        RefreshWordsToReviewTodayIfNeeded();
        _onDueDateChanged.OnNext(key);
        if (save)
            Save();
    }

    /// <summary>Begins a new list each day. Due words join it until it has as many as the player wants to review in a day.</summary>
    public void RefreshWordsToReviewTodayIfNeeded()
    {
        if (!IsInitialized())
            return;

        for (var i = 0; i < _words.Count; i++)
            if (_words.GetAt(i).Value.WithPossibleDates() is { } corrected)
                _words.SetAt(i, corrected);
        if (_wordsToReviewToday?.Time.IsToday() != true)
            _advicePopupShownToday = false;
        var today = _wordsToReviewToday is { } list && !IsOver(list) ? list : new WordsToReviewToday(Time.LocalNow, []);
        today = today.Fill(_words.Values);
        if (today != _wordsToReviewToday)
        {
            _wordsToReviewToday = today;
            WriteDailyFile();
        }

        foreach (var word in _words.Values)
            word.IsInTodaysList = today.Keys.Contains(word.Key);
        _toReviewNow.Value = ReviewsNow.Of(_words.Values, today.IsFull);
    }

    /// <summary>Reads the word files of any slot, without touching the loaded one; null when the slot has no word folder.</summary>
    public Dictionary<string, SerializableWordsWithDueDate?>? ReadData(string saveFolder) =>
        FileUtils.GetFilesInFolderWithExtension(GetWordsFolder(saveFolder), FileNameExtension[1..])?.ToDictionary(
            Files.Normalise, Read<SerializableWordsWithDueDate>);

    public void WriteData(string fileFullPath, object data)
    {
        Directory.CreateDirectory(FileUtils.GetDirectory(fileFullPath));
        JsonFileHelper.WriteJson(data, fileFullPath, _isEncrypted, useEngineSerialization: false, enableLog: true);
    }

    public override string ReadSaveFileContent(string saveFolder) => ReadData(saveFolder) is { } files
        ? string.Concat(files.Select(static file => $"{file.Key}\n{JsonFileHelper.Serialize(file.Value, useEngineSerialization: false)}\n"))
        : "null";

    public override bool SaveFileExists(string saveFolder) => Directory.Exists(GetWordsFolder(saveFolder));

    public override bool CanDisplaySavefeedback() => true;

    public override void LoadDefaultData() => ClearContent();

    protected override void ClearContent()
    {
        (_answers, _lastAnswerDate) = ([], default);
        _words.Clear();
        _unknownWords.Clear();
        _dirtyFiles.Clear();
        _toReviewNow.Value = default;
    }

    /// <summary>An unreadable file loses only its own words. The word folder must exist for later saves.</summary>
    protected override void LoadProcess(string saveFolder)
    {
        (_wordsToReviewToday, _advicePopupShownToday, var dateOfMisdated) = Read(
            GetDailyFile(saveFolder), static (SerializableDailyCheckData data) => (WordsToReviewToday.FromSerializableData(data), data.W, data.GetDateOfMisdated()));
        _dateOfMisdated = dateOfMisdated < Time.UtcNow ? dateOfMisdated.Value : Time.UtcNow;
        foreach (var file in FindFiles(GetWordsFolder(saveFolder)))
            foreach (var (record, word) in Read(file, (SerializableWordsWithDueDate data) => ToWords(data)) ?? [])
                if (!_wordDictionary.Contains(record.K))
                    _unknownWords.Add(record);
                else
                    _words[word.Key] = word;

        RecordAnswersOfKilledTest(saveFolder);
        RefreshWordsToReviewTodayIfNeeded();
        _initDone.OnNext(default);
    }

    protected override void SaveProcess(string saveFolder)
    {
        foreach (var index in _dirtyFiles)
            WriteIfChanged($"{GetWordsFolder(saveFolder)}/{FileNamePrefix}{index}{FileNameExtension}", new SerializableWordsWithDueDate
            {
                W = [.. _words.Values.Select(static word => word.ToSerializableData()).Concat(_unknownWords).Where(word => GetIndex(word.K) == index)],
            });
        WriteIfChanged(GetDailyFile(saveFolder), GetDailyData());
        WriteIfChanged(GetRunningTestFile(saveFolder), GetAnswerData());
    }

    private static string GetWordsFolder(string saveFolder) => $"{saveFolder}/{WordsFolder}";

    private static string GetDailyFile(string saveFolder) => $"{saveFolder}/{DailyTrackingFile}";

    /// <summary>The number of the file that holds the word; negative for words that are not reviewed.</summary>
    private static int GetIndex(string key) =>
        int.TryParse(key.Replace("K", ""), NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number / MaxWordsPerFile : -1;

    private void MarkAsDirty(string key)
    {
        var index = GetIndex(key);
        if (!_dirtyFiles.Contains(index))
            _dirtyFiles.Add(index);
    }

    private bool IsOver(WordsToReviewToday list) =>
        !list.Time.IsToday() || _srsData.IsDevMode() && (Time.LocalNow - list.Time).TotalSeconds * _srsData.Multiplier > TimeSpan.SecondsPerDay;

    private string[] FindFiles(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return FileUtils.GetFilesInFolderWithExtension(folder, FileNameExtension[1..])!;
        }
        catch
        {
            SetSaveFolder("");
            throw;
        }
    }

    private (SerializableWordWithDueDate Record, WordToLearn Word)[] ToWords(SerializableWordsWithDueDate data) =>
        [.. (data.W ?? []).OfType<SerializableWordWithDueDate>().Where(entry => IsImpactedByDueDate(entry.K)).Select(entry => (entry, WordToLearn.FromSerializableData(entry, _srsData, _dateOfMisdated)))];

    private T? Read<T>(string path) where T : class => Read(path, static (T data) => data);

    private TResult? Read<T, TResult>(string path, Func<T, TResult> convert) where T : class
    {
        try
        {
            if (JsonFileHelper.Load<T>(path, _isEncrypted, useEngineSerialization: false) is { } data)
                return convert(data);

            return JsonFileHelper.ReadJson(path, _isEncrypted) != null ? default : throw new InvalidDataException($"{path} holds no Base64 text.");
        }
        catch (Exception exception)
        {
            UnreadableFiles.Add(path);
            PublishLoadFailure(exception);
            return default;
        }
    }

    private SerializableDailyCheckData GetDailyData()
    {
        var data = _wordsToReviewToday?.ToSerializableData() ?? new SerializableDailyCheckData();
        data.W = _advicePopupShownToday;
        data.M = _words.Values.Any(static word => word.IsMisdated) ? _dateOfMisdated.ToSeconds() : null;
        return data;
    }

    private void WriteDailyFile() => WriteNow(GetDailyFile(GetCurrentSaveDirectory()), GetDailyData());

    /// <summary>Writes one file at once. A failure is published, not thrown.</summary>
    private void WriteNow(string path, object data)
    {
        if (!IsInitialized())
            return;

        try
        {
            WriteData(path, data);
        }
        catch (Exception exception)
        {
            PublishSaveFailure(exception);
        }
    }

    private void WriteIfChanged(string path, object data)
    {
        if (JsonFileHelper.ReadJson(path, _isEncrypted) != JsonFileHelper.Serialize(data, useEngineSerialization: false))
            WriteData(path, data);
    }
}

/// <summary>The words in one file of the slot, in the order in which they were discovered.</summary>
public sealed class SerializableWordsWithDueDate
{
    public SerializableWordWithDueDate?[]? W = [];
}
