namespace JapaneseCalligraphy;

/// <summary>Steps once through the parent's word, shortly after each character is drawn, unless the player navigates manually.</summary>
public sealed class WordCalligraphyAutoAdvancer : Component
{
    [Authored] private StrokeImageView _view = null!;
    [Authored] private float _pauseSec = 0.8f;

    private WordCalligraphyDataContainer _data = null!;
    private int _expectedIndex;
    private double _turnsAt = double.PositiveInfinity;

    protected override void OnEnabled()
    {
        var drawer = JapaneseCharacterDrawer.Instance;
        _data = this.GetAbove<WordCalligraphyDataContainer>()!;
        _data.JapaneseCharacters.ReactiveCount.Subscribe(_ => _expectedIndex = 0).AddToEnabled(this);
        _data.Index.Where(index => index != _expectedIndex).Subscribe(_ => _expectedIndex = -1).AddToEnabled(this);
        drawer.AnimateObservable
            .Subscribe(run => _turnsAt = run.Index == drawer.Displayers.Count && _view.IsFront ? Time.Unscaled + _pauseSec : double.PositiveInfinity)
            .AddToEnabled(this);
    }

    protected override void OnUpdate()
    {
        if (Time.Unscaled < _turnsAt || _expectedIndex < 0 || _expectedIndex >= _data.JapaneseCharacters.Count - 1)
            return;

        _expectedIndex++;
        _data.GoToNextCharacter();
    }
}
