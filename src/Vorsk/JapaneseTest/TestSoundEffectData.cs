/// <summary>The sounds of right and wrong answers.</summary>
public sealed class TestSoundEffectData : DataAsset
{
    [Authored] private AudioClip? _correctAnswer;
    [Authored] private AudioClip? _wrongAnswer;

    public AudioClip? GetAnswerSound(bool isCorrect) => isCorrect ? _correctAnswer : _wrongAnswer;
}
