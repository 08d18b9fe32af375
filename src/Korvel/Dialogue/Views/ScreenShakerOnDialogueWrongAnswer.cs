/*
 * Starts the shaking animator above this object for each dialogue answer whose status is Wrong.
 * The subscription is made in OnEnabled and uses the two parents that OnCreated looks up, so these
 * must be found first.
 */
using UITools;

namespace Dialogue.Views;

/// <summary>Shakes the screen at a wrong answer.</summary>
public sealed class ScreenShakerOnDialogueWrongAnswer : Component
{
    private ShakingAnimator _shaker = null!;
    private DialogueDataContainer _dialogueData = null!;

    protected override void OnCreated()
    {
        _shaker = this.GetAbove<ShakingAnimator>()!;
        _dialogueData = this.GetAbove<DialogueDataContainer>()!;
    }

    protected override void OnEnabled() => _dialogueData.OnDialogueAnswer
        .Where(static given => given.Status == DialogueAnswerStatus.Wrong)
        .Subscribe(_ => _shaker.Animate())
        .AddToEnabled(this);
}
