using Tools;

// The answers of the running test. They become reviews at its end, or when the slot loads after the game was killed.
public sealed partial class LearningWordsSaveDataHolder
{
    private const string RunningTestFile = "wrt.data";

    private (string Key, bool IsSuccess)[] _answers = [];
    private DateTime _lastAnswerDate;

    /// <summary>Replaces and saves the answers given so far, one for each word.</summary>
    public void NoteAnswers((string Key, bool IsSuccess)[] answers)
    {
        (_answers, _lastAnswerDate) = (answers, Time.UtcNow);
        WriteNow(GetRunningTestFile(GetCurrentSaveDirectory()), GetAnswerData());
    }

    /// <summary>Turns the noted answers into reviews, made when the last one was given: a test may stay open overnight.</summary>
    public void RecordNotedAnswers()
    {
        // A word that is only added now can't have been reviewed earlier.
        foreach (var (key, isSuccess) in _answers)
            NotifySuccess(key, isSuccess, save: false, IsUnlocked(key) ? _lastAnswerDate : null);
        (_answers, _lastAnswerDate) = ([], default);
        Save();
    }

    private static string GetRunningTestFile(string saveFolder) => $"{saveFolder}/{RunningTestFile}";

    private void RecordAnswersOfKilledTest(string saveFolder)
    {
        var noted = Read(
            GetRunningTestFile(saveFolder), static (SerializableRunningTestData data) => (Answers: data.GetAnswers(), Date: DateTimeUtils.CreateFromSeconds(data.T)));
        if (noted.Answers is not { Length: > 0 })
            return;

        (_answers, _lastAnswerDate) = noted;
        RecordNotedAnswers();
    }

    private SerializableRunningTestData GetAnswerData() => new()
    {
        T = _lastAnswerDate.ToSeconds(),
        F = [.. _answers.Where(static answer => !answer.IsSuccess).Select(static answer => answer.Key)],
        S = [.. _answers.Where(static answer => answer.IsSuccess).Select(static answer => answer.Key)],
    };
}

/// <summary>The words answered in the running test: when the last one was, which failed, and which succeeded.</summary>
public sealed class SerializableRunningTestData
{
    public long T;
    public string?[]? F;
    public string?[]? S;

    public (string Key, bool IsSuccess)[] GetAnswers() =>
        [.. (F ?? []).OfType<string>().Select(static key => (key, false)), .. (S ?? []).OfType<string>().Select(static key => (key, true))];
}
