using Tools;
using UIFlow;

// How the result of a test gets from the test's screen to the summary's.

public sealed class LanguageTestResultVariable : ReactiveVariable<LanguageTestResult?>;
