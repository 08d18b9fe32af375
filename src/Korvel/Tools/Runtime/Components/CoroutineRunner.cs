namespace Tools;

/// <summary>Runs routines for code that is not a component.</summary>
[AssetPath("Singletons/CoroutineRunner")]
public sealed class CoroutineRunner : SingletonFromAsset<CoroutineRunner>
{
    public Routine RunCoroutine(IEnumerator<Wait> routine) => StartRoutine(routine);
}
