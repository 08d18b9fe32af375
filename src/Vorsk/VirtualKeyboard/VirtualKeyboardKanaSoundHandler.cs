/*
 * Turns key presses into kana sounds by reading the typed text rather than the key. A press must
 * pass the filters on the option, the kind of key and running voices before SpeakLastKana plays
 * the end of the text. OnCreated finds the input data and audio source that the subscriptions of
 * OnStarted use.
 */
using Audio;
using InputSystemTools;
using Japanese;
using Japanese.VirtualKeyboards;

/// <summary>Plays each kana as it is typed on the keyboard on its object, except while a word or sentence is spoken.</summary>
public sealed class VirtualKeyboardKanaSoundHandler : Component
{
    /// <summary>Speaks は and へ as particles where the question has them as such.</summary>
    [Authored] private bool _allowExceptionKanaSound;

    private VirtualKeyboardInputData _keyboardInputData = null!;
    private AudioSource _source = null!;
    /// <summary>
    /// Stays null when the exceptions are not allowed or nothing above provides them; は and へ then
    /// keep their usual sounds.
    /// </summary>
    private IExceptionInKanaPronunciation? _kanaExceptionContainer;

    protected override void OnCreated()
    {
        _keyboardInputData = this.GetAbove<VirtualKeyboardInputData>()!;
        _source = this.GetAbove<AudioSource>()!;
        if (_allowExceptionKanaSound)
            _kanaExceptionContainer = this.GetAbove<IExceptionInKanaPronunciation>();
    }

    protected override void OnStarted()
    {
        this.Get<VirtualKeyboard>()!.KeyPressed
            .Where(static key => key.Exists())
            .QuietFrames(2)
            .Where(static key => GameOptions.Instance.KanaSoundKeyboardEnable.Value && WritesKana(key))
            .Where(static _ => AudioEvents.Instance.CurrentVoicesRunningCount == 0)
            .Subscribe(_ => SpeakLastKana())
            .AddTo(this);
        // The voice count above only keeps a kana from starting; this cuts off one already playing
        // when a voice begins.
        AudioEvents.Instance.OnVoiceStarted.Subscribe(_ => _source.Stop()).AddTo(this);
    }

    /// <summary>
    /// A dakuten key counts because it changes the last kana, as か into が, which is then spoken
    /// anew.
    /// </summary>
    private static bool WritesKana(KeyboardKey key) =>
        key is KeyboardKanaKey or KeyboardMultiKanaKey or KeyboardDakutenKey
        || (key is KeyboardCharKey character && character.Value.IsKana());

    private void SpeakLastKana()
    {
        // After きゃ, ゃ is passed on with き as the kana before it; a lone kana gets '\0' instead.
        var text = _keyboardInputData.Value;
        if (text.Length > 0)
            KanaAudioUtils.PlayKanaSound(AsSpoken(text[^1]), text.Length > 1 ? text[^2] : '\0', _source);
    }

    private char AsSpoken(char kana) => kana switch
    {
        'は' when _kanaExceptionContainer?.IsHaException() == true => 'わ',
        'へ' when _kanaExceptionContainer?.IsHeException() == true => 'え',
        _ => kana,
    };
}
