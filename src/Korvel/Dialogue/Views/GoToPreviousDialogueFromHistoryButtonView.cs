using UIFlow;

namespace Dialogue.Views;

/// <summary>Shows the back button. On the first page that button exits the dialogue, so it may look different or be hidden there.</summary>
public sealed class GoToPreviousDialogueFromHistoryButtonView : Component
{
    [Authored] private SceneObject _content = null!;
    [Authored] private bool _showForFirstDialogue;
    [Authored] private SceneObject? _previousIconImageContainer;
    [Authored] private SceneObject? _exitDialogueImageContainer;

    protected override void OnCreated()
    {
        _content.SetActive(false);
        this.GetAbove<UIScreenDisplayer>()!.Screen.IsVisible
            .Where(static isVisible => isVisible)
            .Subscribe(_ => _content.SetActive(false))
            .AddTo(this);
        this.GetAbove<DialogueHistoryHandler>()!.IsFirstTextProperty.Skip(1).Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(bool isFirst)
    {
        _content.SetActive(_showForFirstDialogue || !isFirst);
        _previousIconImageContainer?.SetActive(!isFirst);
        _exitDialogueImageContainer?.SetActive(isFirst);
    }
}
