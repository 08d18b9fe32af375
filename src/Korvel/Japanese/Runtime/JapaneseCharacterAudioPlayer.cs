namespace Japanese;

/// <summary>Plays the audio of its object's kana whenever that changes. Kanji play nothing.</summary>
public sealed class JapaneseCharacterAudioPlayer : Component
{
    private AudioSource _source = null!;
    private JapaneseCharacterDataContainer _data = null!;

    protected override void OnCreated()
    {
        _source = this.Get<AudioSource>()!;
        _data = this.GetAbove<JapaneseCharacterDataContainer>()!;
    }

    protected override void OnStarted() => _data.Property
        .Where(character => character != null)
        .QuietFrames(1)
        .OfType<JapaneseCharacter?, Kana>()
        .Subscribe(kana => KanaAudioUtils.PlayKanaSound(kana, _source))
        .AddTo(this);
}
