/*
 * Forwards gameplay events to the analytics platform as named events, some with details such as a
 * key or a label. Apart from the click handler, the components subscribe once when created or
 * started and tie the subscription to themselves with AddTo(this). They share no state, and they
 * look up the current platform at each event instead of keeping it.
 */
using Analytics;
using CutScenes;
using SaveSystem;

// Each reports one kind of event of the player's journey to analytics.

public sealed class BattleFinishedLogger : Component
{
    /// <summary>
    /// The event carries only the result, so the battle's key comes from LastBattle, which must
    /// already be set when the event fires.
    /// </summary>
    protected override void OnCreated() => BattleEvents.Instance.OnBattleFinished
        .Subscribe(static won => AnalyticsManager.CurrentPlatform.LogEvent("Battle", BattleEvents.Instance.LastBattle.Value!.Battle.Key, won))
        .AddTo(this);
}

public sealed class LessonCompletionLogger : Component
{
    [Authored] private LessonsSavedDataHolder _lessonsSavedData = null!;

    protected override void OnCreated() => _lessonsSavedData.LessonCompletedObservable
        .Subscribe(static lesson => AnalyticsManager.CurrentPlatform.LogEvent("LessonCompletion", lesson.Key))
        .AddTo(this);
}

public sealed class SmartTestLogger : Component
{
    [Authored] private SmartTestSavedDataHolder _smartTestSavedDAta = null!;

    protected override void OnStarted() =>
        _smartTestSavedDAta.OnSmartTestDone.Subscribe(static _ => AnalyticsManager.CurrentPlatform.LogEvent("SmartTest")).AddTo(this);
}

public sealed class WordsMistakesLogger : Component
{
    protected override void OnStarted() => this.Get<TestDataContainer>()!.LastAnswer.Subscribe(static answer =>
    {
        // The pattern also drops a null answer and mistakes on topics that are not dictionary
        // entries.
        if (answer is { IsCorrect: false, Topic: DictionaryEntry entry })
            AnalyticsManager.CurrentPlatform.LogEvent("WordMistake", entry.Word.Word);
    }).AddTo(this);
}

public sealed class JapaneseDictionaryLogger : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer)
    {
        // A click is ignored while there is no container or it holds no entry.
        if (this.Get<DictionaryEntryDataContainer>()?.Value is { } entry)
            AnalyticsManager.CurrentPlatform.LogEvent("Dictionary", entry.Key);
    }
}

public sealed class PombelIntroductionLogger : Component
{
    protected override void OnCreated()
    {
        var data = this.Get<IntroductionDataContainer>()!;
        // Checked once, before subscribing, so a replay reports none of its steps.
        if (data.GetIsReplay())
            return;

        // Step labels read the index when the change arrives: index 2 gives "step_2".
        Observable
            .Merge(
                data.OnIntroductionStarted.Select(static _ => "start"),
                data.OnIntroductionFinished.Select(static _ => "finish"),
                data.OnStepChanged.Select(_ => $"step_{data.CurrentStepIndex}"))
            .Subscribe(static value => AnalyticsManager.CurrentPlatform.LogEvent("PombelIntro", value))
            .AddTo(this);
    }
}

public sealed class GameCompletionLogger : Component
{
    /// <summary>
    /// Upper bounds in hours. They must ascend, because the first match wins and the bound before
    /// it becomes the label's lower end: 12 hours matches 15 and gives "10h-15h". Above the last
    /// bound nothing matches, so "+50h" must agree with it.
    /// </summary>
    private static readonly int[] HourBounds = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 15, 20, 30, 40, 50];

    /// <summary>Loaded only when a cut-scene has been seen, so that its music does not delay the start.</summary>
    [Authored] private Lazy<CutSceneData> _endGameCutScene = null!;
    [Authored] private CutSceneSavedDataHolder _cutSceneSavedData = null!;
    [Authored] private GameDurationSavedDataHolder _gameDuration = null!;

    /// <summary>The label of the range that contains the play time; upper bounds are inclusive.</summary>
    public static string GetBucket(TimeSpan playTime) => Array.FindIndex(HourBounds, bound => playTime.TotalHours <= bound) switch
    {
        0 => playTime.TotalMinutes <= 30 ? "-30min" : "30min-1h",
        > 0 and var index => $"{HourBounds[index - 1]}h-{HourBounds[index]}h",
        _ => "+50h",
    };

    /// <summary>
    /// The duration is read when the end scene is seen, so the range reflects the play time at that
    /// moment.
    /// </summary>
    protected override void OnStarted() => _cutSceneSavedData.OnCutSceneSeen
        .Where(tag => tag == _endGameCutScene.Value.Tag)
        .Subscribe(_ => AnalyticsManager.CurrentPlatform.LogEvent(AnalyticsStandardEvents.GameCompletion, GetBucket(_gameDuration.Duration)))
        .AddTo(this);
}
