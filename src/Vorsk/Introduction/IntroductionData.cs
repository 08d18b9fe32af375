using SceneTools;
using Tools;

/// <summary>What a step of the introduction shows beside what Pombel says. The numbers are part of the content format.</summary>
public enum IntroductionScreenType
{
    Pombel = 0,
    Sentence = 1,
    SentenceExplained = 2,
    Hiragana = 3,
    Katakana = 5,
    Kanji = 7,
    KanjiExample = 8,
    PlayerName = 9,
    PlayerSkin = 10,
}

/// <summary>The steps of the introduction and the scene that follows it.</summary>
public sealed class IntroductionData : DataAsset
{
    [Authored] private SceneReferenceHolder _introductionScene = null!;
    [Authored] private SceneReferenceHolder _nextScene = null!;
    [Authored] private int _spawnPointIndex;
    [Authored] private List<Step> _steps = [];

    public string IntroductionScenePath => _introductionScene.Path;

    public SceneReferenceHolder NextScene => _nextScene;

    public string NextScenePath => _nextScene.Path;

    /// <summary>Where the player arrives in the next scene.</summary>
    public int SpawnPoint => _spawnPointIndex;

    public int TotalSteps => _steps.Count;

    public Step GetStep(int index) => _steps[index];

    public IReadOnlyList<Step> GetSteps() => _steps;

    public int GetFirstStepIndex(bool isReplay) => isReplay ? _steps.FindIndex(static step => !step.SkipInReplay) : 0;

    public int GetLastStepIndex(bool isReplay) => isReplay ? _steps.FindLastIndex(static step => !step.SkipInReplay) : _steps.Count - 1;

    public bool IsFirstStep(int index, bool isReplay) => index == GetFirstStepIndex(isReplay);

    public bool IsLastStep(int index, bool isReplay) => index == GetLastStepIndex(isReplay);

    public sealed class Step
    {
        [Authored] public GameText Text = new();
        [Authored] public IntroductionScreenType ScreenType;

        /// <summary>True when the next button advances this step; false when the step's own widgets do.</summary>
        [Authored] public bool AutoNextStep = true;
        [Authored] public bool CanGoBack = true;
        [Authored] public bool SkipInReplay;
        [Authored] public AudioClip? VoiceClip;
    }
}
