using Tools;

// Passes a test's result from the test screen to the summary screen.

public sealed class LanguageTestResultVariable : ReactiveVariable<LanguageTestResult?>;
