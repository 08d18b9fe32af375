using InputSystemTools;
using Japanese;

/// <summary>Shows a key's romaji while its kana is new in the current lesson.</summary>
public sealed class KeyNewKanaRomajiView : Component
{
    private KeyboardCharKey _key = null!;
    private Label _label = null!;
    private List<Kana>? _newKana;
    private char _shown;

    protected override void OnStarted()
    {
        _key = this.GetAbove<KeyboardCharKey>()!;
        _label = this.Get<Label>()!;
        this.GetAbove<LessonNewKanaDataContainer>()?.NewKanaProperty.Subscribe(kana =>
        {
            _newKana = kana;
            Show(_key.Value);
        }).AddTo(this);
    }

    protected override void OnLateUpdate()
    {
        if (_key.Value != _shown)
            Show(_key.Value);
    }

    private void Show(char character)
    {
        _shown = character;
        _label.Text = _newKana?.Find(kana => kana.Value is [var only] && only == character)?.GetRomanjiText() ?? "";
    }
}
