using Tools;

/// <summary>A kind of focus test, with the questions that it may ask.</summary>
public sealed class FocusTestType : DataAsset
{
    [Authored] private GameText _displayName = new();
    [Authored] private int _displayOrder;
    [Authored] private TestQuestionType _allowedQuestions;

    public string DisplayName => _displayName;

    public int DisplayOrder => _displayOrder;

    public TestQuestionType[] AllowedQuestions => _allowedQuestions.ToArray();
}

public sealed class FocusTestTypeArrayDataHolder : StaticDataHolder<FocusTestType[]>;
