/*
 * Shows the scene loader's progress on the progress bar that sits on the same object.
 */
using Tools;

namespace SceneTools;

public sealed class SceneLoadingProgressBarView : Component
{
    private IProgressBar _progressBar = null!;

    protected override void OnCreated()
    {
        _progressBar = this.Get<IProgressBar>()!;
        SceneLoader.Instance.LoadingProgress.Subscribe(_progressBar.SetValue).AddTo(this);
    }
}
