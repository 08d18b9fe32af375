namespace JapaneseCalligraphy;

/// <summary>
/// Goes through the characters of the word above it, each time a moment after one is drawn. It stops at the last character, or as
/// soon as the player chooses another one.
/// </summary>
public sealed class WordCalligraphyAutoAdvancer : Component
{
    [Authored] private StrokeImageView _view = null!;
    [Authored] private float _pauseSec = 0.8f;

    private WordCalligraphyDataContainer _data = null!;

    /// <summary>How far this component has come in the word.</summary>
    private int _index;
    private bool _hasPlayerChosen;

    /// <summary>When the next character is due; infinity while one is being drawn.</summary>
    private double _nextCharacterAt = double.PositiveInfinity;

    private bool IsAtLastCharacter => _index >= _data.JapaneseCharacters.Count - 1;

    protected override void OnEnabled()
    {
        var drawer = JapaneseCharacterDrawer.Instance;
        _data = this.GetAbove<WordCalligraphyDataContainer>()!;
        _data.JapaneseCharacters.ReactiveCount.Subscribe(_ => (_index, _hasPlayerChosen) = (0, false)).AddToEnabled(this);
        _data.Index.Subscribe(index => _hasPlayerChosen |= index != _index).AddToEnabled(this);
        drawer.AnimateObservable.Subscribe(run =>
        {
            var isDrawn = run.Index == drawer.Displayers.Count;
            _nextCharacterAt = isDrawn && _view.IsFront ? Time.Unscaled + _pauseSec : double.PositiveInfinity;
        }).AddToEnabled(this);
    }

    protected override void OnUpdate()
    {
        if (Time.Unscaled < _nextCharacterAt || _hasPlayerChosen || IsAtLastCharacter)
            return;

        _index++;
        _data.GoToNextCharacter();
    }
}
