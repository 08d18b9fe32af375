using Tools;

/// <summary>The question that the views at and below its object show.</summary>
public sealed class TestQuestionDataContainer : ReactivePropertyDataContainer<TestQuestion?>;
