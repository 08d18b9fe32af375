/*
 * Takes tagged text from an applier on the same object, or else from the label, expands its
 * styles, records the animated spans and gives the label the stripped text. Each late update then
 * animates the vertices of those spans and drops a span once its duration has passed since its end
 * was revealed. RefreshAnimations rebuilds the spans and clears their start times, and it needs
 * the label that OnCreated finds.
 */
namespace TextTools;

/// <summary>Strips the animation and pause tags from its label's text, and animates the characters that they enclosed.</summary>
public sealed class TextAnimator : Component
{
    [Authored] private TextAnimationLibrary _animationLibrary = null!;
    [Authored] private bool _disableAnimation;

    private readonly List<TextAnimationPositionInfo> _currentAnimations = [];

    /// <summary>For each span with a limited duration, the time at which its last character became visible.</summary>
    private readonly Dictionary<TextAnimationPositionInfo, float> _animationStartTimeDict = [];
    private Label _text = null!;
    private ITextApplier? _textApplier;
    private TextTyper? _textTyper;
    private string _taggedText = "";
    private string _shownText = "";
    private float _endTypingTime;
    private float _setTextTime;

    public void OnPageTyped() => _endTypingTime = (float)Time.Now;

    public void RefreshAnimations(string text)
    {
        _currentAnimations.Clear();
        _animationStartTimeDict.Clear();
        // Empty text only drops the spans; the label and both stored texts stay as they were.
        if (string.IsNullOrEmpty(text))
            return;

        // Styles are expanded first, since a style can bring in tags that the parsing below must
        // see and count.
        _taggedText = text.ReplaceStyles(_text.StyleSheet);
        _shownText = TextAnimationUtils.RemoveAnimationBalises(_taggedText);
        _currentAnimations.AddRange(TextAnimationUtils.GetAnimationInfo(_taggedText, _animationLibrary));
        _animationStartTimeDict.EnsureCapacity(_currentAnimations.Count);
        _text.Text = _shownText;
        _setTextTime = (float)Time.Now;
    }

    protected override void OnCreated()
    {
        _text = this.Get<Label>()!;
        _textApplier = this.Get<ITextApplier>();
        _textTyper = _textApplier as TextTyper;
    }

    protected override void OnStarted() => _textTyper?.OnPageTyped.Subscribe(_ => OnPageTyped()).AddTo(this);

    protected override void OnEnabled()
    {
        // Without an applier, a label that still holds the stripped text is parsed again from the
        // stored tagged text, because its own text no longer has the tags.
        if (_textApplier != null)
            _textApplier.TextProperty.Subscribe(RefreshAnimations).AddToEnabled(this);
        else
            RefreshAnimations(_text.Text == _shownText ? _taggedText : _text.Text);
    }

    protected override void OnLateUpdate()
    {
        if (_disableAnimation || _currentAnimations.Count == 0 || TextAnimationOptions.Instance.TextAnimationDisabled.Property.Value)
            return;

        // Animate works on the current vertices, so without this step the movement of one frame
        // would add to that of the last.
        if (_textTyper is not { IsMeshUpdated: true })
            _text.Restore();

        var now = (float)Time.Now;
        // With a duration of 2 and an end revealed at 10, the span goes in the first frame after
        // 12. Its entry stays, so later removals find nothing.
        foreach (var (part, start) in _animationStartTimeDict)
            if (part.Animation.DurationSec < now - start)
                _currentAnimations.Remove(part);

        foreach (var part in _currentAnimations)
        {
            if (!ShouldAnimationBePaused(part.Animation))
                _text.Animate(part.Animation, part.FirstCharIndex, part.LastCharIndex);
            if (part.Animation.DurationSec > 0 && IsEndRevealed(part))
                _animationStartTimeDict.TryAdd(part, now);
        }
    }

    /// <summary>
    /// The last character may be a space, which is not drawn, so the one before it counts too.
    /// </summary>
    private bool IsEndRevealed(TextAnimationPositionInfo part) =>
        _text.IsCharacterMeshVisible(part.LastCharIndex)
        || part.LastCharIndex > 0 && _text.IsCharacterMeshVisible(part.LastCharIndex - 1);

    private bool ShouldAnimationBePaused(TextAnimationData animation)
    {
        // A duration of zero or less means that the animation never pauses.
        if (animation.DurationSec <= 0)
            return false;

        var stillSince = _textTyper == null ? _setTextTime : _endTypingTime;
        return _textTyper is not { IsTyping: true } && animation.DurationSec < (float)Time.Now - stillSince;
    }
}
