using Tools;

/// <summary>Holds the question for the views on its object and its children.</summary>
public sealed class TestQuestionDataContainer : ReactivePropertyDataContainer<TestQuestion?>;
