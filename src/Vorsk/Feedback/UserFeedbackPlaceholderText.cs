using Localization;
using Survey;
using TextTools;

/// <summary>Tells how long the answer to the question above may be.</summary>
public sealed class UserFeedbackPlaceholderText : BasicText
{
    public const string TranslationKey = "Survey/SimpleFeedback/Placeholder";

    protected override void OnEnabled() =>
        SetText(new LocalizedString(TranslationKey).Replace("#VALUE", $"{this.GetAbove<SurveyQuestionDataContainer>()!.Question.LimitChar}"));
}
