namespace Tools;

/// <summary>Runs routines for things that are no components.</summary>
[AssetPath("Singletons/CoroutineRunner")]
public sealed class CoroutineRunner : SingletonFromAsset<CoroutineRunner>
{
    public Routine RunCoroutine(IEnumerator<Wait> routine) => StartRoutine(routine);
}
