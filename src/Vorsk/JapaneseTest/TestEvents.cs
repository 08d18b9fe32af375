using Tools;

/// <summary>Global events for tests on any screen.</summary>
public sealed class TestEvents : LazySingleton<TestEvents>
{
    private readonly Subject<LanguageTest?> _onTestFinished = new();

    public Observable<LanguageTest?> OnTestFinished => _onTestFinished;

    public void FinishTest(LanguageTest? test) => _onTestFinished.OnNext(test);
}
