/// <summary>Makes its object pulse when the flying words reach it.</summary>
public sealed class WordsUnlockedTargetAnimationView : Component, IWordUnlockFeedback
{
    [Authored] private float _delaySec = 2;
    [Authored] private float _duration = 2;
    [Authored] private int _vibrato = 10;
    [Authored] private float _elasticity = 5;
    [Authored] private float _maxScale = 1.5f;

    private Tween? _pulse;

    public void StartFeedback(List<DictionaryEntry> wordList, List<char> kanjiList) => After.Seconds(_delaySec).Subscribe(_ => Pulse()).AddTo(this);

    /// <summary>A second pulse during the first would take the enlarged scale as its base.</summary>
    private void Pulse()
    {
        if (_pulse is not { IsRunning: true })
            _pulse = Rect.PunchScale(_maxScale, _duration, _vibrato, _elasticity);
    }
}
