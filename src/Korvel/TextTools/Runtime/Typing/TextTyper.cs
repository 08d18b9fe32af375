namespace TextTools;

/// <summary>
/// Types a text on its label, page by page and character by character, at the speed in the options. A press reveals the rest of
/// the page, and the next press turns it. Texts with pause or animation tags also need a <see cref="TextAnimator"/> on the same
/// object to strip them.
/// </summary>
public sealed class TextTyper : Component, ITextApplier, IPointerDown
{
    [Authored] private bool _instantTyping;
    [Authored] private float _deltaBewteenTwoCharactersInSec = 0.05f;
    [Authored] private TextTyperAnimation? _animation;
    [Authored] private bool _preventGoToNextPageIfActionIsInTextArea;

    private readonly Subject<string> _onStartTyping = new();
    private readonly Subject<int> _onPageTyped = new();
    private readonly Subject<Unit> _onFullTextTyped = new();
    private readonly ReactiveValue<string> _textProperty = new("");
    private readonly ReactiveValue<bool> _isTypingProperty = new();
    private readonly ReactiveValue<bool> _isTypingPaused = new();

    /// <summary>The character count of each page when it was last typed, because pause indices run across all pages.</summary>
    private readonly List<int> _visibleCharactersPerPage = [];
    private ITextTyperAnimation _currentTyperAnimation = new DefaultTextTyperAnimation();
    private float _currentSpeed = 1;
    private long _meshUpdatedInFrame = -1;
    private Label? _text;

    public Label Text => _text ??= this.Get<Label>()!;

    /// <summary>The most recently set text, with all its tags.</summary>
    public ReadOnlyReactiveValue<string> TextProperty => _textProperty;

    /// <summary>Emits the whole text each time one of its pages starts.</summary>
    public Observable<string> OnStartTyping => _onStartTyping;

    /// <summary>Emits the page number, starting at 1, when a page is fully visible.</summary>
    public Observable<int> OnPageTyped => _onPageTyped;

    public Observable<Unit> OnFullTextTyped => _onFullTextTyped;

    public ReadOnlyReactiveValue<bool> IsTypingProperty => _isTypingProperty;

    public ReadOnlyReactiveValue<bool> IsTypingPaused => _isTypingPaused;

    public bool IsTyping => _isTypingProperty.Value;

    /// <summary>True once the last page has been fully visible since the text was set.</summary>
    public bool IsFullyTyped { get; private set; }

    public bool IsFirstPage => Text.IsFirstPage();

    public bool IsLastPage => Text.IsLastPage();

    /// <summary>True if the vertices were reset to their laid-out state in this frame.</summary>
    public bool IsMeshUpdated => _meshUpdatedInFrame == Time.Frame;

    public void Type(string? text, bool skipAnimation = false, bool startFromLastPage = false, float speedMultiplier = 1, float delaySec = 0)
    {
        _currentTyperAnimation = _animation == null || TextAnimationOptions.Instance.TextAnimationDisabled.Value
            ? new DefaultTextTyperAnimation()
            : _animation;
        _currentSpeed = TextSpeedOptions.Instance.TextSpeedMultiplier * speedMultiplier;
        Text.Text = text ?? "";
        Text.Page = 1;
        _textProperty.SetValue(text ?? "", forceNotify: true);

        if (string.IsNullOrEmpty(text))
            FinishPageTyping();
        else if (Object.ActiveInHierarchy)
            StartTypeRoutine(skipAnimation, startFromLastPage, delaySec);
    }

    public void TypeCurrentText() => Type(Text.Text);

    public void ResetContent()
    {
        Text.Text = "";
        _textProperty.Value = "";
        Text.Page = 1;
        IsFullyTyped = false;
    }

    public void FinishType() => FinishPageTyping();

    public void FinishTypeOrGoToNextPage()
    {
        if (IsFullyTyped)
            return;

        if (IsTyping || IsLastPage)
        {
            FinishPageTyping();
            return;
        }

        Text.Page++;
        StartTypeRoutine();
    }

    /// <summary>Returns false on the first page.</summary>
    public bool ReturnToPreviousPage(bool withTyping)
    {
        if (IsFirstPage)
            return false;

        Text.Page--;
        if (withTyping)
        {
            StartTypeRoutine();
            return true;
        }

        IsFullyTyped = false;
        _onStartTyping.OnNext(_textProperty.Value);
        FinishPageTyping();
        return true;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (IsTyping || !_preventGoToNextPageIfActionIsInTextArea)
            FinishTypeOrGoToNextPage();
    }

    /// <summary>Restarts a page whose typing was interrupted by disabling the object.</summary>
    protected override void OnEnabled()
    {
        if (IsTyping)
            StartTypeRoutine();
    }

    private void StartTypeRoutine(bool skipAnimation = false, bool startFromLastPage = false, float delaySec = 0)
    {
        IsFullyTyped = false;
        _onStartTyping.OnNext(_textProperty.Value);
        StopRoutines();
        StartRoutine(TypePage(skipAnimation || _instantTyping, startFromLastPage, delaySec));
    }

    private IEnumerator<Wait> TypePage(bool skipAnimation, bool startFromLastPage, float delaySec)
    {
        _isTypingProperty.Value = true;
        Text.VisibleCharacters = 0;
        yield return Wait.Frame;

        if (startFromLastPage)
        {
            Text.Page = Text.TotalPages();
            yield return Wait.Frame;
        }

        if (skipAnimation)
        {
            FinishPageTyping();
            yield break;
        }

        if (delaySec > 0)
            yield return Wait.Seconds(delaySec);

        ShowWholePage();
        var page = StartPage();
        while (!page.IsOver)
        {
            RestoreMesh();
            page.TakePauses();
            _isTypingPaused.Value = page.IsPaused;
            page.Draw();
            yield return Wait.Frame;
            page.Reveal();
        }

        FinishPageTyping();
    }

    private TypedPage StartPage()
    {
        var (page, count, before) = (Text.CurrentPageIndex(), Text.GetVisibleCharacterCount(), 0);
        while (_visibleCharactersPerPage.Count <= page)
            _visibleCharactersPerPage.Add(0);
        _visibleCharactersPerPage[page] = count;
        for (var i = 0; i < page; i++)
            before += _visibleCharactersPerPage[i];

        var pauses = TextAnimationUtils.GetPausePositionsIndexes(_textProperty.Value, -before);
        return new TypedPage(Text, _currentTyperAnimation, _deltaBewteenTwoCharactersInSec / _currentSpeed, count, pauses);
    }

    private void FinishPageTyping()
    {
        _isTypingPaused.Value = false;
        _isTypingProperty.Value = false;
        StopRoutines();
        ShowWholePage();
        _onPageTyped.OnNext(Text.CurrentPage());
        if (!IsLastPage)
            return;

        IsFullyTyped = true;
        _onFullTextTyped.OnNext(Unit.Default);
    }

    private void ShowWholePage()
    {
        Text.VisibleCharacters = int.MaxValue;
        RestoreMesh();
    }

    private void RestoreMesh()
    {
        Text.Restore();
        _meshUpdatedInFrame = Time.Frame;
    }
}
