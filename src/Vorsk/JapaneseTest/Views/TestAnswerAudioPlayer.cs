/*
 * Plays the statement's audio when the current question changes and, after an answer whose result
 * is shown, a word's audio following a short delay. Both paths share one audio source and stop the
 * pending routine first, so a word still waiting is dropped when a new question comes. Questions
 * with a sentence answer get no word audio.
 */
using Japanese;
using Tools;

/// <summary>Plays a question's audio, and its word once the result is shown.</summary>
public sealed class TestAnswerAudioPlayer : Component, IAudioPlayer
{
    private const float DelaySec = 0.2f;

    private TestDataContainer _data = null!;
    private AudioSource _audioSource = null!;

    public bool IsPlayingAudio => _audioSource.IsPlaying;

    protected override void OnCreated()
    {
        _data = this.GetAbove<TestDataContainer>()!;
        _audioSource = this.Get<AudioSource>()!;
    }

    protected override void OnStarted()
    {
        _data.CurrentQuestion.Subscribe(SpeakStatement).AddTo(this);
        // The first value is what LastAnswer holds on subscribing, not a new answer.
        _data.LastAnswer.Skip(1).Where(static answer => answer is { DisplayResult: true }).Subscribe(_ => SpeakWordSoon()).AddTo(this);
    }

    protected override void OnDisabled() => _audioSource.Stop();

    private void SpeakStatement(TestQuestion? question)
    {
        if (question == null)
            return;

        StopRoutines();
        _audioSource.Stop();
        if (question.Statement is IAudio statement)
            _audioSource.PlayIfPossible(statement.Audio, 1, stopCurrent: true);
    }

    private void SpeakWordSoon()
    {
        StopRoutines();
        if (_data.CurrentTestedWord != null && _data.CurrentQuestion.Value is { Answer: not ISentenceAnswer })
            StartRoutine(SpeakWord());
    }

    private IEnumerator<Wait> SpeakWord()
    {
        yield return Wait.Seconds(DelaySec);
        // Lets a statement that is still playing finish, since stopCurrent would cut it off.
        while (_audioSource.IsPlaying)
            yield return Wait.Frame;
        _audioSource.PlayIfPossible(FindAudio(), 1, stopCurrent: true);
    }

    /// <summary>
    /// Runs only after the wait, so it reads the word and the question afresh. A question tied to a
    /// Japanese word takes that word's audio before the tested word's.
    /// </summary>
    private AudioClip? FindAudio() => (_data.CurrentTestedWord, _data.CurrentQuestion.Value) switch
    {
        (null, _) or (_, null or { Answer: ISentenceAnswer }) => null,
        (_, IJapaneseWordRelated question) => question.JapaneseWord.Audio,
        var (word, _) => word.Audio,
    };
}
